import { reduxStorage } from '@/platform/storage/fastStore';

/** The fast store in the form that the persistence layer takes. */
export const fastRecordStorage = {
  getItem: async (name: string) => reduxStorage.getString(name),
  setItem: async (name: string, text: string) => reduxStorage.set(name, text),
  removeItem: async (name: string) => reduxStorage.remove(name),
};
