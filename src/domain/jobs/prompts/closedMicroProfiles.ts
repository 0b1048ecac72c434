import { createQueue } from '@/platform/createQueue';
import { getItem, setItem } from '@/state/storage/jsonStorage';
import { CLOSED_MICRO_PROFILES_STORAGE_KEY } from '@/state/storage/storageKeys';

/** Closed questions are stored one after another: two at once would each write a list without the other. */
const inTurn = createQueue();

/** The questions that somebody never wants to see again on this device. */
export const getClosedMicroProfileIds = () => getItem<string[]>(CLOSED_MICRO_PROFILES_STORAGE_KEY, []);

export const closeMicroProfile = (id: string): Promise<void> =>
  inTurn(async () => {
    const ids = await getClosedMicroProfileIds();
    if (!ids.includes(id)) await setItem(CLOSED_MICRO_PROFILES_STORAGE_KEY, [...ids, id]);
  });
