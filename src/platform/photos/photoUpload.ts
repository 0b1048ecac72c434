import { File } from 'expo-file-system';

export interface PhotoUpload {
  /** The address that takes this one photo. */
  s3PreSignedUrl: string;
  filePath: string;
}

/** Sends a photo from the phone to its slot; rejects unless it was taken. */
export const NativeLDPhotoUpload = {
  upload: async ({ s3PreSignedUrl, filePath }: PhotoUpload): Promise<void> => {
    const photo = new File(filePath);
    const { status } = await photo.upload(s3PreSignedUrl, { httpMethod: 'PUT' });
    if (status < 200 || status > 299) throw new Error(`The photo was refused with ${status}`);
  },
};
