import { useIntl } from 'react-intl';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { UnblockOutlined } from '@/kit/core/icons/UnblockOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { blockUnblockToastMessages as messages } from './blockUnblockToast.messages';

/** Toasts that confirm that two people have been kept apart, or brought together again. */
export function useBlockUnblockToast() {
  const { formatMessage } = useIntl();
  const { showToast } = useProvideToast();
  const { white } = useTheme().palette.common;

  return {
    /** Blocking toast, with a way to all who are blocked, except where they are in sight. */
    showUserBlockToast: (showManage: boolean) =>
      showToast({
        icon: <UnblockOutlined htmlColor={white} />,
        title: formatMessage(messages.userBlocked),
        buttonText: showManage ? formatMessage(messages.manage) : undefined,
        onButtonPress: () => LDNavigation.navigateToRoute(AccountSettingsRoute.BlockedUsers),
      }),
    showUserUnblockToast: () =>
      showToast({
        icon: <CheckOutlined htmlColor={white} />,
        title: formatMessage(messages.userUnblocked),
      }),
  };
}
