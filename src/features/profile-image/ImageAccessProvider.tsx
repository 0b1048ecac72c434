import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import { logError } from '@/platform/debugLog';
import { PROFILE_IMAGE_STORE_PATH } from './PROFILE_IMAGE_STORE_PATH';

interface ChosenPhoto {
  uri: string;
}

interface ImageAccess {
  selectedPhotos: readonly ChosenPhoto[];
  setSelectedPhotos: (photos: readonly ChosenPhoto[]) => void;
}

const ImageAccessContext = createContext<ImageAccess>({ selectedPhotos: [], setSelectedPhotos: () => {} });

export const useImageAccess = () => useContext(ImageAccessContext);

/** Camera and library hand the photo over here. Its file is deleted with the flow: a failed save can be repeated. */
export function ImageAccessProvider({ children }: PropsWithChildren) {
  const [selectedPhotos, setSelectedPhotos] = useState<readonly ChosenPhoto[]>([]);
  useEffect(
    () => () => {
      LDCameraRoll.deletePhotosAt(PROFILE_IMAGE_STORE_PATH).catch((error) =>
        logError(error, 'Profile photo'),
      );
    },
    [],
  );
  return <ImageAccessContext value={{ selectedPhotos, setSelectedPhotos }}>{children}</ImageAccessContext>;
}
