import { useIntl } from 'react-intl';
import { AccountSettingsScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { useAccountVerificationActions } from '@/domain/account/useAccountVerificationActions';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { WarningOutlined } from '@/kit/core/icons/WarningOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { accountSettingsMessages as messages } from './accountSettings.messages';

/** Verifies the place of the profile and tells how it went. */
export function useVerifyProfileLocation(onVerified: () => void) {
  const { formatMessage } = useIntl();
  const { verifyLocation } = useAccountVerificationActions();
  const { refetchUser } = useCurrentUser();
  const { showToast } = useProvideToast();
  const { alwaysLight } = useTheme().palette.common;

  const { run } = useSingleAction(async () => {
    LDAccountAnalyticsController.trackMyAccountSettingsUIEventClick(
      AccountSettingsScreenElement.VerifyLocation,
    );
    try {
      await verifyLocation();
    } catch {
      showToast({
        icon: <WarningOutlined htmlColor={alwaysLight} />,
        title: formatMessage(messages.profileLocationError),
      });
      return;
    }
    onVerified();
    showToast({
      icon: <CheckOutlined htmlColor={alwaysLight} />,
      title: formatMessage(messages.profileLocationVerified),
      callback: () => refetchUser(AccountRefreshSource.VERIFY_LOCATION).catch(() => undefined),
    });
  });
  return run;
}
