import { logEvent } from '@/analytics/logEvent';
import { NativeLDPhotoUpload } from '@/platform/photos/photoUpload';

/** Puts one photo to the place that was reserved for it, or rejects. */
export type SinglePhotoUploader = (s3PreSignedUrl: string, uri: string, uuid: string) => Promise<void>;

export const LDSinglePhotoUploader: SinglePhotoUploader = async (s3PreSignedUrl, uri, uuid) => {
  const log = (step: string, reason?: string) =>
    logEvent('photo_upload_dev_event', { uuid, uri, step, ...(reason && { reason }) });
  log('before_upload');
  try {
    await NativeLDPhotoUpload.upload({ s3PreSignedUrl, filePath: uri });
  } catch (error) {
    log('after_upload_fail', String(error));
    throw error;
  }
  log('after_upload_success');
};
