import { useState } from 'react';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import type { PhotoFile, UploadedPhoto } from '@/domain/photos/full-screen-camera/CameraPhoto';
import { LDSinglePhotoUploader } from '@/domain/photos/LDSinglePhotoUploader';
import { PhotoUploader } from '@/domain/photos/PhotoUploader';
import { useStartPhotoUploads } from '@/domain/photos/useStartPhotoUploads';

/** Upload addresses without their query no longer let anybody write there. */
const withoutTicket = (address: string) => address.replace(/\?.*$/, '');

/** Sends photos while their seller goes on. Asked again, it sends only what hasn't arrived. */
export function usePhotoUpload() {
  const [locations] = useState(() => new Map<string, string>());
  const startUploads = useStartPhotoUploads(async (location, uri, uuid) => {
    await LDSinglePhotoUploader(location, uri, uuid);
    locations.set(uuid, withoutTicket(location));
  });
  const [uploader] = useState(
    () =>
      new PhotoUploader(startUploads, (message) =>
        LdAnalyticsDebug.logPhotoLifecycleEvent({ message, step: 'camera' }),
      ),
  );

  /** Uploads photos; resolves with those that have arrived, once none is under way any more. */
  return async function uploadPhotos(photos: readonly PhotoFile[]): Promise<UploadedPhoto[]> {
    const uuids = await uploader.upload(photos.map(({ id, path }) => ({ id, uri: path })));
    return photos.flatMap((photo, index) => {
      const uuid = uuids[index];
      return uuid ? { ...photo, uuid, location: locations.get(uuid) ?? '' } : [];
    });
  };
}
