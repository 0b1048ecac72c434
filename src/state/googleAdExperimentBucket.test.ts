import { renderHook, waitFor } from '@testing-library/react-native';
import { asyncStore } from '@/platform/storage/asyncStore';
import {
  getGoogleAdExperimentBucket,
  saveGoogleAdExperimentBucket,
  useGoogleAdExperimentBucketFetchOnce,
} from './googleAdExperimentBucket';
import { GOOGLE_PREFETCH_EXPERIMENT_BUCKET_KEY as KEY } from './storage/storageKeys';

test('knows the group of the last launch, until a newer one is saved', async () => {
  await asyncStore.setItem(KEY, '"early"');
  expect(getGoogleAdExperimentBucket()).toBeUndefined();
  renderHook(useGoogleAdExperimentBucketFetchOnce);
  await waitFor(() => expect(getGoogleAdExperimentBucket()).toBe('early'));

  saveGoogleAdExperimentBucket('late');
  expect(getGoogleAdExperimentBucket()).toBe('late');
  expect(await asyncStore.getItem(KEY)).toBe('"late"');
});
