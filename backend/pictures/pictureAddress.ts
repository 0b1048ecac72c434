import type { PictureSize } from './drawPicture';

const UPLOAD = 'upload.';

/** The name under which an uploaded photo is shown, beside those of `pictureName`. */
export const uploadedPicture = (uuid: string) => `${UPLOAD}${uuid}`;

export const readUploadedPicture = (name: string) =>
  name.startsWith(UPLOAD) ? name.slice(UPLOAD.length) : undefined;

export function pictureAddress(origin: string, name: string, { width, height }: PictureSize): string {
  return `${origin}/images/${name}?w=${width}&h=${height}`;
}
