import { createContext, type PropsWithChildren, useState } from 'react';
import type { SinglePhotoUploader } from './LDSinglePhotoUploader';
import { useUploadPhotoFiles } from './useUploadPhotoFiles';

interface PhotoUploads {
  /** Uploads photos. Answers the ids by which later requests name them, in their order. */
  uploadPhotos: (uris: readonly string[]) => Promise<string[]>;
  uploading: boolean;
}

export const LDPhotoUploadContext = createContext<PhotoUploads>({
  uploadPhotos: async () => [''],
  uploading: false,
});

export function LDPhotoUploadProvider({
  uploader,
  children,
}: PropsWithChildren<{ uploader: SinglePhotoUploader }>) {
  const uploadPhotoFiles = useUploadPhotoFiles(uploader);
  const [running, setRunning] = useState(0);

  async function uploadPhotos(uris: readonly string[]) {
    setRunning((count) => count + 1);
    try {
      return await uploadPhotoFiles(uris);
    } finally {
      setRunning((count) => count - 1);
    }
  }

  return (
    <LDPhotoUploadContext value={{ uploadPhotos, uploading: running > 0 }}>{children}</LDPhotoUploadContext>
  );
}
