import {
  ACCESSIBLE,
  getAllGenericPasswordServices,
  getGenericPassword,
  resetGenericPassword,
  setGenericPassword,
} from 'react-native-keychain';

/** Secrets by key. A failed operation rejects, so that "could not be read" never looks like "none stored". */
export interface Keychain {
  /** Null when nothing is stored. */
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
  /** All keys, also those of packages that keep something there. */
  getAllKeys(): Promise<string[]>;
}

export const keychain: Keychain = {
  get: async (key) => {
    const entry = await getGenericPassword({ service: key });
    return entry ? entry.password : null;
  },
  set: async (key, text) => {
    // Background tasks read the session before the first look at the phone, but after its first unlock. Backups of an
    // iPhone leave these entries out: a copy of the phone would be signed in as well, until one throws out the other.
    const stored = await setGenericPassword(key, text, {
      service: key,
      accessible: ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    });
    if (!stored) throw new Error(`The keychain did not store "${key}"`);
  },
  remove: async (key) => {
    await resetGenericPassword({ service: key });
  },
  getAllKeys: () => getAllGenericPasswordServices(),
};
