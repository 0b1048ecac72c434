import { type Frame, photoFiles } from '@/platform/photoFiles';
import { randomUUID } from '@/platform/random';
import type { CameraPhoto, PhotoFile } from './CameraPhoto';

/** The folder of the camera's photos. */
export const CAMERA_PHOTO_DIRECTORY = 'camera';

/** A region as a PNG; a square one with sides of `resolution` pixels, where that is given. */
export async function cropPhoto(photo: PhotoFile, region: Frame, resolution?: number): Promise<PhotoFile> {
  const options = { resolution, format: 'png' } as const;
  const { uri, ...size } = await photoFiles.crop(photo.path, region, CAMERA_PHOTO_DIRECTORY, options);
  return { id: randomUUID(), path: uri, ...size };
}

export const base64FromPhoto = ({ path }: PhotoFile): Promise<string> => photoFiles.readBase64(path);

/** Keeps the whole photo and cuts its square. */
export async function withSquare(full: PhotoFile, region: Frame): Promise<CameraPhoto> {
  const { uri, ...size } = await photoFiles.crop(full.path, region, CAMERA_PHOTO_DIRECTORY);
  return { full, square: { id: randomUUID(), path: uri, ...size } };
}
