import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import type { DraftPhoto } from '@/domain/selling/draft/ListingDraft';
import { randomUUID } from '@/platform/device/random';

/** Cuts the largest square out of the photo's middle. One whose size can't be measured stays as it is. */
export async function autoSquareCrop(photo: DraftPhoto, directoryPath: string): Promise<DraftPhoto> {
  const { uri } = photo.uuid
    ? await LDCameraRoll.downloadRemotePhoto({ urlToDownload: photo.uri, directoryPath })
    : photo;
  const [width, height] = await LDCameraRoll.getImageSize(uri);
  // The square gets an id of its own: it and the whole photo are two uploads.
  if (!width || !height) return { ...photo, id: randomUUID() };
  const side = Math.min(width, height);
  const cropped = await LDCameraRoll.cropPhoto({
    uri,
    directoryPath,
    x: (width - side) / 2,
    y: (height - side) / 2,
    width: side,
    height: side,
  });
  return { id: randomUUID(), ...cropped, isStored: true };
}
