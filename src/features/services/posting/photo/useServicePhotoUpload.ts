import { useRef } from 'react';
import { useUploadPhotoFiles } from '@/domain/photos/useUploadPhotoFiles';
import type { ServicePostFormValues } from '../ServicePostFormValues';

/** The folder for the photos that are picked for a service, until the form is left. */
export const SERVICE_PHOTO_PATH = 'service-photos';

export type ServicePhotoUpload = ReturnType<typeof useServicePhotoUpload>;

/** Sends photos while the form is being filled in. What is saved meanwhile waits for the latest one. */
export function useServicePhotoUpload() {
  const uploadPhotoFiles = useUploadPhotoFiles();
  const running = useRef<Promise<unknown>>(undefined);
  const sent = useRef<{ uri: string; id: string }>(undefined);

  return {
    /** Rejects when it couldn't be sent, unless another photo has taken its place by then. */
    async sendPhoto(uri: string) {
      const upload = uploadPhotoFiles([uri]);
      running.current = upload;
      try {
        const [id = ''] = await upload;
        if (running.current === upload) sent.current = { uri, id };
      } catch (error) {
        if (running.current === upload) throw error;
      } finally {
        if (running.current === upload) running.current = undefined;
      }
    },
    /** The photo that the server has, to be shown again when a later one couldn't be sent. */
    getSentPhoto: () => sent.current?.uri,
    /** The values with the photo that people see among them. Rejects when that couldn't be sent. */
    async completePhoto(values: ServicePostFormValues): Promise<ServicePostFormValues> {
      await running.current;
      return sent.current ? { ...values, servicePhotoId: sent.current.id } : values;
    },
  };
}
