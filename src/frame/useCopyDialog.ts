import { useIntl } from 'react-intl';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { logError } from '@/platform/debugLog';
import { clipboard } from '@/platform/other-apps/clipboard';
import { callPhoneNumberMessages as messages } from './callPhoneNumber.messages';

/** Shows a number or an address that no app of the device takes, to be copied. */
export function useCopyDialog() {
  const { formatMessage } = useIntl();
  const showCopyDialog = (title: string, text: string) =>
    LDNavigation.performWhenAvailable(() => {
      LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
        title,
        body: text,
        affirmText: formatMessage(messages.ok),
        rejectText: formatMessage(messages.copy),
        onReject: () => clipboard.setText(text).catch((error) => logError(error, 'Copying')),
      });
    });
  return { showCopyDialog };
}
