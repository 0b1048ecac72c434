import { asyncStore } from '@/platform/storage/asyncStore';
import { apolloStorage, experimentStorage, type FastStore, reduxStorage } from '@/platform/storage/fastStore';
import { getSecureItem, removeSecureItem, setSecureItem } from '@/state/storage/secureStorage';
import { DEVICE_ID_KEY } from '@/state/storage/storageKeys';

export interface StorageEntry {
  key: string;
  value?: string;
}

/** One of the app's stores as the storage browser uses it. */
export interface BrowsedStore {
  provider: string;
  title: string;
  /** Elsewhere a changed row keeps its old value until the screen is opened again: it can still be copied back. */
  showsEdits?: true;
  read: () => Promise<StorageEntry[]>;
  write: (key: string, text: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
  clear: () => Promise<void>;
}

const SECURE_KEYS = ['persist:auth', 'persist:experimentation', 'persist:device', DEVICE_ID_KEY];

const readAll = (keys: readonly string[], read: (key: string) => Promise<string | null | undefined>) =>
  Promise.all(keys.map(async (key) => ({ key, value: (await read(key)) ?? undefined })));

const browseFastStore = (provider: string, fastStore: FastStore): BrowsedStore => ({
  provider,
  title: `MMKV (${provider})`,
  read: async () => {
    try {
      return fastStore.getAllKeys().map((key) => ({ key, value: fastStore.getString(key) }));
    } catch {
      return [];
    }
  },
  write: async (key, text) => fastStore.set(key, text),
  remove: async (key) => fastStore.remove(key),
  clear: async () => fastStore.clearAll(),
});

/** The stores in the order in which they are listed. */
export const browsedStores: readonly BrowsedStore[] = [
  {
    provider: 'asyncStorage',
    title: 'AsyncStorage',
    showsEdits: true,
    read: async () => readAll(await asyncStore.getAllKeys(), asyncStore.getItem),
    write: asyncStore.setItem,
    remove: asyncStore.removeItem,
    clear: asyncStore.clear,
  },
  browseFastStore('apolloStorage', apolloStorage),
  browseFastStore('reduxStorage', reduxStorage),
  browseFastStore('statsigStorage', experimentStorage),
  {
    provider: 'secureStorage',
    title: 'Secure Storage',
    read: async () => (await readAll(SECURE_KEYS, (key) => getSecureItem(key))).filter(({ value }) => value),
    write: setSecureItem,
    remove: removeSecureItem,
    clear: async () => {
      await Promise.all(SECURE_KEYS.map(removeSecureItem));
    },
  },
];
