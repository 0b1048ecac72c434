import { middleSquare } from '@/domain/photos/full-screen-camera/overlayWindow';
import { withSquare } from '@/domain/photos/full-screen-camera/photoTools';
import type { CameraRollPhoto } from '@/domain/photos/useCameraRoll';
import { SELECTED_PHOTO_PATH } from './UserProfilePictureProvider';

/** The square in the photo's middle is a file of its own, and outlives the photo's. */
export const convertPhotoToSelectedPhoto = ({ id, uri, width, height }: Omit<CameraRollPhoto, 'isStored'>) =>
  withSquare({ id, path: uri, width, height }, middleSquare({ width, height }), SELECTED_PHOTO_PATH);
