import type { PhotoUpload } from './photoUpload';

export const NativeLDPhotoUpload = {
  upload: async ({ s3PreSignedUrl, filePath }: PhotoUpload): Promise<void> => {
    const photo = await (await fetch(filePath)).blob();
    const { ok, status } = await fetch(s3PreSignedUrl, { method: 'PUT', body: photo });
    if (!ok) throw new Error(`The photo was refused with ${status}`);
  },
};
