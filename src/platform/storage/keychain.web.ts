import { browserStorage } from './browserStorage';
import type { Keychain } from './keychain';

/** Secrets are kept for this tab only: two tabs can hold two people's sessions. */
const storage = browserStorage(() => sessionStorage, 'keychain/');

export const keychain: Keychain = {
  get: async (key) => storage.getString(key) ?? null,
  set: async (key, text) => storage.set(key, text),
  remove: async (key) => storage.remove(key),
  getAllKeys: async () => storage.getAllKeys(),
};
