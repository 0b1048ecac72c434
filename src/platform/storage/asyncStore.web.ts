import type { AsyncStore } from './asyncStore';
import { browserStorage } from './browserStorage';

const storage = browserStorage(() => localStorage, 'async/');

export const asyncStore: AsyncStore = {
  getItem: async (key) => storage.getString(key) ?? null,
  setItem: async (key, text) => storage.set(key, text),
  removeItem: async (key) => storage.remove(key),
  getAllKeys: async () => storage.getAllKeys(),
  multiRemove: async (keys) => keys.forEach(storage.remove),
  clear: async () => storage.clearAll(),
};
