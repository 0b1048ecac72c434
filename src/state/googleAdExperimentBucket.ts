import { useEffect } from 'react';
import { logError } from '@/platform/debugLog';
import { LDStorageController } from './storage/LDStorageController';
import { GOOGLE_PREFETCH_EXPERIMENT_BUCKET_KEY } from './storage/storageKeys';

/** The experiment group's value, which only the ads understand. */
type Bucket = string | number | object;

const stored = LDStorageController<Bucket>(GOOGLE_PREFETCH_EXPERIMENT_BUCKET_KEY);
let current: Bucket | undefined;

/** In which group of an experiment with early loaded ads this phone is. Ads can't wait for the store. */
export const getGoogleAdExperimentBucket = () => current;

export function saveGoogleAdExperimentBucket(bucket: Bucket) {
  current = bucket;
  // The group counts until the app ends, even if it can't be stored.
  stored.setItem(bucket).catch(() => undefined);
}

/** The stored group is read once a launch. One that has been saved meanwhile is newer. */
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
