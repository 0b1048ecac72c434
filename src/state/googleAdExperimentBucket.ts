import { useEffect } from 'react';
import { logError } from '@/platform/debugLog';
import { LDStorageController } from './storage/LDStorageController';
import { GOOGLE_PREFETCH_EXPERIMENT_BUCKET_KEY } from './storage/storageKeys';

/** Only the ads know what it means. */
type Bucket = string | number | object;

const stored = LDStorageController<Bucket>(GOOGLE_PREFETCH_EXPERIMENT_BUCKET_KEY);
let current: Bucket | undefined;

/** In which group of an experiment with early loaded ads this phone is. Ads can't wait for the store. */
export const getGoogleAdExperimentBucket = () => current;

export function saveGoogleAdExperimentBucket(bucket: Bucket) {
  current = bucket;
  // It counts until the app ends, also where the disk is full.
  stored.setItem(bucket).catch(() => undefined);
}

/** Reads it once a launch. What has been saved meanwhile is newer. */
export function useGoogleAdExperimentBucketFetchOnce() {
  useEffect(() => {
    stored.getItem().then(
      (bucket) => {
        current ??= bucket || undefined;
      },
      (error) => logError(error, 'The group of early loaded ads'),
    );
  }, []);
}
