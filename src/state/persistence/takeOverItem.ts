import { discardItem, getItem } from '../storage/jsonStorage';

/** Fills this member of a record that isn't there yet from the item in which older versions kept it. */
export const takeOverItem =
  <State>(key: string, member: keyof State, fallback?: State[keyof State]) =>
  async (restored?: Partial<State>): Promise<Partial<State>> => {
    if (restored) return restored;
    const value = await getItem(key, fallback);
    discardItem(key);
    return { [member]: value } as Partial<State>;
  };
