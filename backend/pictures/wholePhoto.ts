import type { World } from '../world';
import type { PictureSize } from './drawPicture';
import { readUploadedPicture } from './pictureAddress';
import { uploads } from './uploads';

/** The size in which a photo is shown whole: in its own shape, and no larger than it is. Drawn pictures fit any size. */
export function wholePhoto(name: string, largest: PictureSize, world: World): PictureSize {
  const photo = uploads(world).find(readUploadedPicture(name) ?? '');
  if (!photo) return largest;
  const longestSide = Math.max(largest.width, largest.height);
  const scale = Math.min(longestSide / Math.max(photo.width, photo.height), 1);
  return { width: Math.round(photo.width * scale), height: Math.round(photo.height * scale) };
}
