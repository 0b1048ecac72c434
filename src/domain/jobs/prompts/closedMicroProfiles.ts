import { getItem, setItem } from '@/state/storage/jsonStorage';
import { CLOSED_MICRO_PROFILES_STORAGE_KEY } from '@/state/storage/storageKeys';

let lastWrite: Promise<unknown> = Promise.resolve();

/** The questions that somebody never wants to see again on this device. */
export const getClosedMicroProfileIds = () => getItem<string[]>(CLOSED_MICRO_PROFILES_STORAGE_KEY, []);

/** Closed questions are stored one after another: two at once would each write a list without the other. */
export function closeMicroProfile(id: string): Promise<void> {
  const write = async () => {
    const ids = await getClosedMicroProfileIds();
    if (!ids.includes(id)) await setItem(CLOSED_MICRO_PROFILES_STORAGE_KEY, [...ids, id]);
  };
  const result = lastWrite.then(write, write);
  lastWrite = result;
  return result;
}
