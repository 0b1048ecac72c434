import { logError } from '@/platform/debugLog';
import { asyncStore } from '@/platform/storage/asyncStore';
import { reduxStorage } from '@/platform/storage/fastStore';
import { keychain } from '@/platform/storage/keychain';
import { CLEANUP_FOR_REINSTALL_KEY, OLDER_KEYCHAIN_KEYS } from '../storage/storageKeys';

/** Packages keep entries of their own, and the device's id stays the same for good. */
const isOfTheUser = (key: string) => key.startsWith('persist:') || OLDER_KEYCHAIN_KEYS.includes(key);

/**
 * iPhones keep an app's keychain entries when it is deleted: whoever installs it next would be signed in as the last
 * user. The other stores go with the app, so that only a new installation finds them empty. While the phone is still
 * locked they can't be read: that rejects here, and nothing is taken for new.
 */
async function forget() {
  if (reduxStorage.getAllKeys().length > 0) return;
  if ((await asyncStore.getAllKeys()).length > 0) return;
  const keys = await keychain.getAllKeys();
  await Promise.all(keys.filter(isOfTheUser).map(keychain.remove));
  await asyncStore.setItem(CLEANUP_FOR_REINSTALL_KEY, 'true').catch(logError);
}

let forgotten: Promise<void> | undefined;

/** Once per run, before the first record is restored: the records fill the stores. */
export function forgetFormerInstallation() {
  forgotten ??= forget();
  return forgotten;
}
