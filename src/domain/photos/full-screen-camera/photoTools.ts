import { randomUUID } from '@/platform/device/random';
import { type Frame, photoFiles } from '@/platform/photos/photoFiles';
import type { PickedPhoto } from '@/platform/photos/photoPicker';
import { LDCameraRoll } from '../LDCameraRoll';
import type { CameraPhoto, PhotoFile } from './CameraPhoto';
import { middleSquare } from './overlayWindow';

/** The folder of the camera's photos. */
export const CAMERA_PHOTO_DIRECTORY = 'camera';

/** Crops a photo to a region, as a PNG; a square one with sides of `resolution` pixels, if given. */
export async function cropPhoto(photo: PhotoFile, region: Frame, resolution?: number): Promise<PhotoFile> {
  const options = { resolution, format: 'png' } as const;
  const { uri, ...size } = await photoFiles.crop(photo.path, region, CAMERA_PHOTO_DIRECTORY, options);
  return { id: randomUUID(), path: uri, ...size };
}

export const base64FromPhoto = ({ path }: PhotoFile): Promise<string> => photoFiles.readBase64(path);

/** Photo with its square: keeps the whole photo and cuts the square from it. */
export async function withSquare(
  full: PhotoFile,
  region: Frame,
  directoryPath = CAMERA_PHOTO_DIRECTORY,
): Promise<CameraPhoto> {
  const { uri, ...size } = await photoFiles.crop(full.path, region, directoryPath);
  return { full, square: { id: randomUUID(), path: uri, ...size } };
}

/**
 * Copies what was picked, each photo with the square in its middle. One after another: several large photos at once
 * would fill the phone's memory.
 */
export async function selectPhotos(picked: readonly PickedPhoto[], directoryPath: string) {
  const photos: CameraPhoto[] = [];
  for (const asset of picked) {
    const { uri, ...photo } = await LDCameraRoll.saveToCameraRoll({ uri: asset.uri, directoryPath });
    photos.push(await withSquare({ ...photo, path: uri }, middleSquare(photo), directoryPath));
  }
  return photos;
}
