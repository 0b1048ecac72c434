import { type MessageDescriptor, useIntl } from 'react-intl';
import type { AccountSettingsScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { AccountSettingsItem } from '@/kit/features/account/AccountSettingsItem';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useHasScreen } from '@/navigation/useHasScreen';

interface SettingsRowProps {
  /** The current value, or the name of what the row leads to. */
  label: MessageDescriptor | string;
  /** What a press does, in a word; else the row only points on. */
  action?: MessageDescriptor;
  route: string;
  params?: object;
  /** How events name the row; some log none. */
  element?: AccountSettingsScreenElement;
  testId: string;
}

/** A row that leads to the screen where something is changed. */
export function SettingsRow({ label, action, route, params = {}, element, testId }: SettingsRowProps) {
  const { formatMessage } = useIntl();
  if (!useHasScreen(route)) return null;
  return (
    <AccountSettingsItem
      divider
      label={typeof label === 'string' ? label : formatMessage(label)}
      action={action ? formatMessage(action) : <ChevronRightOutlined color="secondary" />}
      onClick={() => {
        if (element) LDAccountAnalyticsController.trackMyAccountSettingsUIEventClick(element);
        LDNavigation.navigateToRoute(route, params);
      }}
      testId={`settings-screen.${testId}`}
    />
  );
}
