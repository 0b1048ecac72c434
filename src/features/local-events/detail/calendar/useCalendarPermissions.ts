import { useIntl } from 'react-intl';
import { PermissionsDialogueName } from '@/analytics/LDAnalyticsPermissions';
import { handleOpenSettings } from '@/domain/permissions/handleOpenSettings';
import { showPrompt } from '@/domain/permissions/showPrompt';
import { LDCalendarIcon } from '@/kit/native/icons/LDCalendarIcon';
import { type CalendarEntry, openCalendarEditor } from '@/platform/other-apps/calendar';
import { CheckResult, LDPermission, PermissionProvider } from '@/platform/permissions/permissions';
import { calendarMessages as messages } from './calendar.messages';

export function useCalendarPermissions() {
  const { formatMessage } = useIntl();
  return {
    /** Answers whether the entry was saved. Who has refused the calendar is shown the way to the settings. */
    async handleCalendarPermissions(entry: CalendarEntry): Promise<boolean> {
      const access = await PermissionProvider.requestPermission(LDPermission.Calendar);
      if (access === CheckResult.GRANTED) return openCalendarEditor(entry);
      showPrompt({
        screenName: PermissionsDialogueName.Calendar,
        title: formatMessage(messages.goToSettings),
        localSVGSource: LDCalendarIcon,
        affirmText: formatMessage(messages.confirmGoToSettings),
        onGranted: () => handleOpenSettings(LDPermission.Calendar),
      });
      return false;
    },
  };
}
