import { useAccountVerificationData } from '@/domain/account/useAccountVerificationData';
import { useAccountVerificationNavigation } from '@/domain/account/useAccountVerificationNavigation';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useAction } from '@/frame/useAction';
import { AccountVerificationRoute } from '@/navigation/routes/account';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useHasScreen } from '@/navigation/useHasScreen';
import { useSetProfilePhoto } from './useSetProfilePhoto';

/** Makes a photo that of the signed-in person, and tells those who still verify their account how far they are. */
export function useSaveProfileImage() {
  const closeScreen = useCloseScreen();
  const { user } = useCurrentUser();
  const setProfilePhoto = useSetProfilePhoto();
  const { isAccountVerificationComplete } = useAccountVerificationData();
  const { navigateToAccountVerificationStatus } = useAccountVerificationNavigation();
  const hasStatusScreen = useHasScreen(AccountVerificationRoute.AccountVerificationStatus);

  return useAction(async (uri: string) => {
    await setProfilePhoto(uri, String(user?.id));
    closeScreen(() => {
      if (isAccountVerificationComplete || !hasStatusScreen) return;
      navigateToAccountVerificationStatus({ verificationType: { type: 'photo', status: 'verified' } });
    });
  });
}
