import { useContext } from 'react';
import { useAccountVerificationData } from '@/domain/account/useAccountVerificationData';
import { useAccountVerificationNavigation } from '@/domain/account/useAccountVerificationNavigation';
import { LDPhotoUploadContext } from '@/domain/photos/LDPhotoUploadProvider';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useAction } from '@/frame/useAction';
import { useUpdateUserProfileImageMutation } from '@/graphql/generated/account';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { AccountVerificationRoute } from '@/navigation/routes/account';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useHasScreen } from '@/navigation/useHasScreen';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/** Makes a photo that of the signed-in person, and tells those who still verify their account how far they are. */
export function useSaveProfileImage() {
  const navigation = useStackNavigation();
  const closeScreen = useCloseScreen();
  const { user, refetchUser } = useCurrentUser();
  const { uploadPhotos } = useContext(LDPhotoUploadContext);
  const [updateProfileImage] = useUpdateUserProfileImageMutation();
  const { isAccountVerificationComplete } = useAccountVerificationData();
  const { navigateToAccountVerificationStatus } = useAccountVerificationNavigation();
  const hasStatusScreen = useHasScreen(AccountVerificationRoute.AccountVerificationStatus);

  return useAction(async (uri: string) => {
    try {
      const [photoUuid = ''] = await uploadPhotos([uri]);
      // Cancelled meanwhile.
      if (!navigation.isFocused()) return;
      await updateProfileImage({ variables: { userId: String(user?.id), photoUuid } });
    } catch (error) {
      if (!navigation.isFocused()) return;
      throw error;
    }
    refetchUser(AccountRefreshSource.PROFILE_IMAGE);
    closeScreen(() => {
      if (isAccountVerificationComplete || !hasStatusScreen) return;
      navigateToAccountVerificationStatus({ verificationType: { type: 'photo', status: 'verified' } });
    });
  });
}
