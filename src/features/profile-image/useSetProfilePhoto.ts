import { useContext } from 'react';
import { LDPhotoUploadContext } from '@/domain/photos/LDPhotoUploadProvider';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useUpdateUserProfileImageMutation } from '@/graphql/generated/account';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { useHasLeft } from '@/navigation/useHasLeft';

/** Makes a photo that of the signed-in person. Who leaves the screen meanwhile keeps the old one. */
export function useSetProfilePhoto() {
  const hasLeft = useHasLeft();
  const { refetchUser } = useCurrentUser();
  const { uploadPhotos } = useContext(LDPhotoUploadContext);
  const [updateProfileImage] = useUpdateUserProfileImageMutation();

  return async (uri: string, userId: string) => {
    try {
      const [photoUuid = ''] = await uploadPhotos([uri]);
      if (hasLeft()) return;
      await updateProfileImage({ variables: { userId, photoUuid } });
    } catch (error) {
      if (hasLeft()) return;
      throw error;
    }
    void refetchUser(AccountRefreshSource.PROFILE_IMAGE);
  };
}
