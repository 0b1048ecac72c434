import { useIntl } from 'react-intl';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { UnblockOutlined } from '@/kit/core/icons/UnblockOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { useRentalsNavigation } from '@/navigation/useRentalsNavigation';
import { saveMessages as messages } from './save.messages';

export function useSaveRentalToast() {
  const { formatMessage } = useIntl();
  const { showToast } = useProvideToast();
  const { alwaysLight } = useTheme().palette.common;
  const { navigateToSavedRentals } = useRentalsNavigation();
  return {
    showRentalSavedToast: () =>
      showToast({
        icon: <CheckOutlined htmlColor={alwaysLight} />,
        title: formatMessage(messages.saved),
        buttonText: formatMessage(messages.manage),
        onButtonPress: navigateToSavedRentals,
      }),
    showRentalRemovedToast: () =>
      showToast({
        icon: <UnblockOutlined htmlColor={alwaysLight} />,
        title: formatMessage(messages.removed),
      }),
  };
}
