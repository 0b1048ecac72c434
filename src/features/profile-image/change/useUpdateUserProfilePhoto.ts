import { useState } from 'react';
import type { CameraPhoto } from '@/domain/photos/full-screen-camera/CameraPhoto';
import { useAuthUserId } from '@/state/session/session';
import { useSetProfilePhoto } from '../useSetProfilePhoto';

/** Makes the square of a photo that of the signed-in person. */
export function useUpdateUserProfilePhoto() {
  const userId = useAuthUserId();
  const setProfilePhoto = useSetProfilePhoto();
  const [updating, setUpdating] = useState(false);

  async function updateUserProfilePhoto(selectedPhoto: CameraPhoto | undefined) {
    if (!selectedPhoto || !userId) throw new Error('Missing photo or user ID');
    setUpdating(true);
    try {
      await setProfilePhoto(selectedPhoto.square.path, userId);
    } finally {
      setUpdating(false);
    }
  }

  return { updateUserProfilePhoto, updating };
}
