import { logError } from '@/platform/debugLog';
import { keychain } from '@/platform/storage/keychain';
import { forgetFormerInstallation } from '../persistence/forgetFormerInstallation';

export async function getSecureItem(key: string): Promise<string | undefined>;
export async function getSecureItem(key: string, fallback: string): Promise<string>;
export async function getSecureItem(key: string, fallback?: string) {
  try {
    return (await keychain.get(key)) ?? fallback;
  } catch (error) {
    logError(error, key);
    return fallback;
  }
}

export const setSecureItem = (key: string, text: string) => keychain.set(key, text);

export const removeSecureItem = (key: string) => keychain.remove(key);

/** For records of the store. A failed read rejects here: taken for "no record", it would be overwritten. */
export const SecureStorage = {
  getItem: async (key: string) => {
    await forgetFormerInstallation();
    return keychain.get(key);
  },
  setItem: setSecureItem,
  removeItem: removeSecureItem,
};
