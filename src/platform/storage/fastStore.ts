import { createMMKV } from 'react-native-mmkv';

/** A synchronous store of texts. */
export interface FastStore {
  getString(key: string): string | undefined;
  set(key: string, text: string): void;
  remove(key: string): void;
  getAllKeys(): string[];
  clearAll(): void;
}

export const reduxStorage: FastStore = createMMKV({ id: 'redux' });
export const apolloStorage: FastStore = createMMKV({ id: 'apollo' });
export const experimentStorage: FastStore = createMMKV({ id: 'statsig' });
