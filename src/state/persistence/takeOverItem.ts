import { discardItem, getItem } from '../storage/jsonStorage';
import type { WhenStored } from './persistRecord';

/** Fills this member of a record that isn't there yet from the item in which older versions kept it. */
export const takeOverItem =
  <State>(key: string, member: keyof State, fallback?: State[keyof State]) =>
  async (restored: Partial<State> | undefined, whenStored: WhenStored): Promise<Partial<State>> => {
    if (restored) return restored;
    const value = await getItem(key, fallback);
    whenStored(() => discardItem(key));
    return { [member]: value } as Partial<State>;
  };
