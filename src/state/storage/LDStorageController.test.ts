import { asyncStore } from '@/platform/storage/asyncStore';
import { reduxStorage } from '@/platform/storage/fastStore';
import { LDStorageController, LDStorageControllerHelper } from './LDStorageController';
import {
  APP_UPGRADE_MIGRATION_KEY_PREFIX,
  CACHED_VEHICLE_INFO_KEY,
  MessageStorageKey,
  POST_LISTING_DRAFT_STORAGE_KEY,
  PROFILE_LOCATION_AFTER_FILTER,
  RECENT_SEARCH_STORAGE_KEY,
  SWIPE_ARCHIVE_FTUE_SHOWN_KEY,
} from './storageKeys';

test('a log-out takes what is the user’s and leaves what is the device’s', async () => {
  const staying = [
    CACHED_VEHICLE_INFO_KEY,
    SWIPE_ARCHIVE_FTUE_SHOWN_KEY,
    PROFILE_LOCATION_AFTER_FILTER,
    `${APP_UPGRADE_MIGRATION_KEY_PREFIX}12`,
    'persist:root',
  ];
  const going = [
    RECENT_SEARCH_STORAGE_KEY,
    POST_LISTING_DRAFT_STORAGE_KEY,
    MessageStorageKey.ChatFailedMessage,
    'to-persist',
  ];
  for (const key of [...staying, ...going]) await asyncStore.setItem(key, '1');
  reduxStorage.set('persist:core', '{}');

  await LDStorageControllerHelper.clearAllButWhitelist();

  expect([...(await asyncStore.getAllKeys())].sort()).toEqual([...staying].sort());
  expect(reduxStorage.getString('persist:core')).toBe('{}');
});

test('an item answers with its default until it is stored', async () => {
  const sharing = LDStorageController('sharing', 'enabled');
  expect(await sharing.getItem()).toBe('enabled');
  await sharing.setItem('disabled');
  expect(await LDStorageController('sharing').getItem()).toBe('disabled');
  await sharing.removeItem();
  expect(await LDStorageController('sharing').getItem()).toBeUndefined();
});
