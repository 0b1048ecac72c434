import { chooseFiles } from './fileChooser.web';
import type { PickedPhoto } from './photoPicker';

/** Reads the file's head only: the picture itself is drawn when it is shown. */
const measure = (uri: string) =>
  new Promise<{ width: number; height: number }>((resolve, reject) => {
    const picture = new Image();
    picture.onload = () => resolve({ width: picture.naturalWidth, height: picture.naturalHeight });
    picture.onerror = () => reject(new Error("This file isn't a photo"));
    picture.src = uri;
  });

export async function pickPhotos(limit = 1): Promise<PickedPhoto[]> {
  const files = await chooseFiles(['image/jpeg', 'image/png', 'image/webp'], limit > 1);
  return Promise.all(
    files.slice(0, limit).map(async ({ uri, type, size }) => ({ uri, type, size, ...(await measure(uri)) })),
  );
}
