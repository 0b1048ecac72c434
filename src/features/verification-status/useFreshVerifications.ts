import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useSetStatusModal } from '@/kit/native/status/useSetStatusModal';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useAppStateActive } from '@/platform/device/appState';
import { verificationStatusMessages as messages } from './verificationStatus.messages';

/** Verifications also end elsewhere, as in a mail: looks again whenever people come back to the screen. */
export function useFreshVerifications() {
  const { formatMessage } = useIntl();
  const { refetchUser } = useCurrentUser();
  const openStatusModal = useSetStatusModal();
  const navigation = useNavigation();

  const refetch = () => refetchUser(AccountRefreshSource.ACCOUNT_VERIFICATION_SCREEN);

  useAppStateActive(async () => {
    // Who enters a code in a screen above goes on undisturbed.
    if (!navigation.isFocused()) return;
    const { resetStatusModal } = openStatusModal(formatMessage(messages.verifying));
    await refetch();
    resetStatusModal();
  });

  useOnFocus(refetch);
}
