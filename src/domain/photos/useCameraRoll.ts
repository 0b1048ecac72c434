import { LDCameraRoll } from './LDCameraRoll';

/** A photo that was chosen or taken. */
export interface CameraRollPhoto {
  id: string;
  uri: string;
  width: number;
  height: number;
  /** Stored photos are known to the phone's library by their id; one just taken has only its file. */
  isStored: boolean;
}

const stored = (photo: Omit<CameraRollPhoto, 'isStored'>): CameraRollPhoto => ({ ...photo, isStored: true });

/** Copies photos into a directory of the caller's own, where they stay until it is emptied. */
export function useCameraRoll(directoryPath: string) {
  const savePhotosFromGallery = async (photos: readonly Pick<CameraRollPhoto, 'id'>[]) => {
    const photoIds = photos.map(({ id }) => id);
    return (await LDCameraRoll.savePhotosFromGallery({ photoIds, directoryPath })).map(stored);
  };

  const savePhotoToCameraRoll = async (uri: string) =>
    stored(await LDCameraRoll.saveToCameraRoll({ uri, directoryPath }));

  /** Photos of the library come first, one by one: several large ones at once would fill the memory. */
  async function saveSelectedPhotos(photos: readonly CameraRollPhoto[]) {
    const fromLibrary = photos.filter(({ isStored }) => isStored);
    const copies = fromLibrary.length > 0 ? await savePhotosFromGallery(fromLibrary) : [];
    for (const { isStored, uri } of photos) if (!isStored) copies.push(await savePhotoToCameraRoll(uri));
    return copies;
  }

  return {
    savePhotosFromGallery,
    savePhotoToCameraRoll,
    saveSelectedPhotos,
    clearTempDirectory: () => LDCameraRoll.deletePhotosAt(directoryPath),
  };
}
