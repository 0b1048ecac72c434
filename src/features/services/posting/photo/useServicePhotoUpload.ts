import { useRef } from 'react';
import { useUploadPhotoFiles } from '@/domain/photos/useUploadPhotoFiles';
import type { ServicePostFormValues } from '../ServicePostFormValues';

/** The folder for the photos that are picked for a service, until the form is left. */
export const SERVICE_PHOTO_PATH = 'service-photos';

export type ServicePhotoUpload = ReturnType<typeof useServicePhotoUpload>;

interface Pick {
  uri: string;
  /** Id of the photo on the server, once it has arrived there. */
  id: Promise<string | undefined>;
}

/**
 * Sends photos while the form is being filled in. The latest pick counts; one that couldn't be sent gives way to the
 * one before it, which may still be on its way.
 */
export function useServicePhotoUpload() {
  const uploadPhotoFiles = useUploadPhotoFiles();
  const picks = useRef<readonly Pick[]>([]);

  return {
    /** Rejects when it couldn't be sent, unless another photo has taken its place by then. */
    async sendPhoto(uri: string) {
      const pick = { uri, id: uploadPhotoFiles([uri]).then(([id]) => id) };
      picks.current = [...picks.current, pick];
      try {
        await pick.id;
      } catch (error) {
        const isLatest = picks.current.at(-1) === pick;
        picks.current = picks.current.filter((other) => other !== pick);
        if (isLatest) throw error;
      }
    },
    /** The photo that will be saved; none while that of before is to stay. */
    getPickedPhoto: () => picks.current.at(-1)?.uri,
    /** The values with the photo that people see among them. Rejects when that couldn't be sent. */
    async completePhoto(values: ServicePostFormValues): Promise<ServicePostFormValues> {
      const servicePhotoId = await picks.current.at(-1)?.id;
      return servicePhotoId ? { ...values, servicePhotoId } : values;
    },
  };
}
