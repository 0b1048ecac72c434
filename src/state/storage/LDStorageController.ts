import { asyncStore } from '@/platform/storage/asyncStore';
import { getItem, removeItem, setItem } from './jsonStorage';
import { PERMANENT_STORAGE_KEY_PREFIX_WHITELIST, PERMANENT_STORAGE_KEY_WHITELIST } from './storageKeys';

export type StorageController<Value> = {
  getItem(): Promise<Value>;
  setItem(value: Value): Promise<void>;
  removeItem(): Promise<void>;
};

/** Reads and writes one item of the asynchronous store. */
export function LDStorageController<Value>(key: string, fallback: Value): StorageController<Value>;
export function LDStorageController<Value>(key: string): StorageController<Value | undefined>;
export function LDStorageController<Value>(
  key: string,
  fallback?: Value,
): StorageController<Value | undefined> {
  return {
    getItem: async () => (await getItem<Value>(key)) ?? fallback,
    setItem: (value) => setItem(key, value),
    removeItem: () => removeItem(key),
  };
}

// Records of the store that haven't been moved to their new home yet.
const PERSISTED_RECORD_PREFIX = 'persist';

const permanentPrefixes = [...PERMANENT_STORAGE_KEY_PREFIX_WHITELIST, PERSISTED_RECORD_PREFIX];

const isPermanent = (key: string) =>
  PERMANENT_STORAGE_KEY_WHITELIST.includes(key) || permanentPrefixes.some((prefix) => key.startsWith(prefix));

export const LDStorageControllerHelper = {
  /** Part of a log-out: what the user left behind goes, what belongs to the device stays. */
  async clearAllButWhitelist() {
    const keys = await asyncStore.getAllKeys();
    await asyncStore.multiRemove(keys.filter((key) => !isPermanent(key)));
  },
};
