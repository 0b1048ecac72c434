import { asyncStore } from '@/platform/storage/asyncStore';

/** The asynchronous store holds JSON texts. The caller names the type of what it stored under the key. */
export async function getItem<Value>(key: string): Promise<Value | undefined>;
export async function getItem<Value>(key: string, fallback: Value): Promise<Value>;
export async function getItem<Value>(key: string, fallback?: Value): Promise<Value | undefined> {
  const text = await asyncStore.getItem(key);
  return text === null ? fallback : (JSON.parse(text) as Value);
}

export const setItem = (key: string, value: unknown) => asyncStore.setItem(key, JSON.stringify(value));

export const removeItem = (key: string) => asyncStore.removeItem(key);

/** Deletes what was moved elsewhere: the caller neither waits nor cares. */
export function discardItem(key: string) {
  removeItem(key).catch(() => {});
}
