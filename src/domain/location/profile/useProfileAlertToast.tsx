import { useIntl } from 'react-intl';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { LoadSyncError } from '@/kit/core/icons/LoadSyncError';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { profileAlertMessages as messages } from './profileLocation.messages';

const { AccountSettings } = AccountSettingsRoute;

/** Toast that tells how changing the profile has ended. */
export function useProfileAlertToast() {
  const { formatMessage } = useIntl();
  const { showToast } = useProvideToast();
  const { alwaysLight } = useTheme().palette.common;

  return {
    showProfileAlertToast() {
      const hasSettings = navigationRef.getRootState()?.routeNames.includes(AccountSettings);
      showToast({
        icon: <CheckOutlined htmlColor={alwaysLight} />,
        title: formatMessage(messages.updated),
        buttonText: hasSettings ? formatMessage(messages.view) : undefined,
        onButtonPress: () => LDNavigation.navigateToRoute(AccountSettings),
      });
    },
    showProfileErrorToast() {
      showToast({
        icon: <LoadSyncError htmlColor={alwaysLight} />,
        title: formatMessage(messages.failed),
      });
    },
  };
}
