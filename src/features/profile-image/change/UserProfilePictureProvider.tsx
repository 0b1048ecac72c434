import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';
import type { CameraPhoto } from '@/domain/photos/full-screen-camera/CameraPhoto';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { logError } from '@/platform/debugLog';

/** The folder for the chosen photo. That of the camera is emptied after each shot. */
export const SELECTED_PHOTO_PATH = 'selected-profile-image';

interface UserProfilePicture {
  /** Photo on show: the selected one, else the one that people see now. */
  userProfilePhoto?: string | null;
  selectedPhoto?: CameraPhoto;
  setSelectedPhoto: (photo: CameraPhoto | undefined) => void;
}

const UserProfilePictureContext = createContext<UserProfilePicture>({ setSelectedPhoto: () => {} });

export const useUserProfilePicture = () => use(UserProfilePictureContext);

/** Camera and library hand the photo over here. It is forgotten with the flow. */
export function UserProfilePictureProvider({ children }: PropsWithChildren) {
  const { user } = useCurrentUser();
  const [selectedPhoto, setSelectedPhoto] = useState<CameraPhoto>();

  useEffect(
    () => () => {
      LDCameraRoll.deletePhotosAt(SELECTED_PHOTO_PATH).catch((error) => logError(error, 'Profile photo'));
    },
    [],
  );

  const userProfilePhoto = selectedPhoto?.square.path ?? user?.profile?.avatars?.xlImage;
  return (
    <UserProfilePictureContext value={{ userProfilePhoto, selectedPhoto, setSelectedPhoto }}>
      {children}
    </UserProfilePictureContext>
  );
}
