import type { Ref } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import type { AccountScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import {
  AccountSettingsItem,
  type AccountSettingsItemProps,
} from '@/kit/features/account/AccountSettingsItem';

interface AccountRowProps extends Pick<AccountSettingsItemProps, 'attention'> {
  label: MessageDescriptor;
  /** How events name the row; some log none. */
  element?: AccountScreenElement;
  onClick: () => void;
  /** Shown at the end of the row, in place of the arrow. */
  action?: AccountSettingsItemProps['action'];
  ref?: Ref<ViewInstance>;
}

/** A row of the account tab, which leads to a screen of its own. */
export function AccountRow({
  label,
  element,
  onClick,
  action = <ChevronRightOutlined color="secondary" />,
  ...props
}: AccountRowProps) {
  const { formatMessage } = useIntl();
  return (
    <AccountSettingsItem
      {...props}
      divider
      label={formatMessage(label)}
      action={action}
      onClick={() => {
        if (element) LDAccountAnalyticsController.trackMyAccountUIEventClick(element);
        onClick();
      }}
    />
  );
}
