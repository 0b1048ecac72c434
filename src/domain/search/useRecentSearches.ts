import { useEffect, useEffectEvent, useState } from 'react';
import { FeedContentType } from '@/config/FeedContentType';
import { createQueue } from '@/platform/createQueue';
import { getItem, setItem } from '@/state/storage/jsonStorage';
import { RECENT_SEARCHES_ITEMS, RECENT_SEARCHES_JOBS } from '@/state/storage/storageKeys';
import type { SearchSuggestion } from './suggestions/SearchSuggestion';

type RecentSearches = readonly SearchSuggestion[];

/** Recent searches change one by one: an older list would bring back what was removed meanwhile. */
const inTurn = createQueue();

const read = (key: string) => getItem<RecentSearches>(key, []);

const change = (key: string, edit: (stored: RecentSearches) => RecentSearches) =>
  inTurn(async () => {
    const searches = edit(await read(key));
    await setItem(key, searches);
    return searches;
  });

const isSame = (one: SearchSuggestion, other: SearchSuggestion) =>
  one.label.toLowerCase() === other.label.toLowerCase() && one.subLabel === other.subLabel;

/** Recent searches in a vertical on this device, the latest first; absent until loaded. */
export function useRecentSearches(
  type: FeedContentType = FeedContentType.Default,
  key: string = type === FeedContentType.Jobs ? RECENT_SEARCHES_JOBS : RECENT_SEARCHES_ITEMS,
) {
  const [recentSearches, setRecentSearches] = useState<RecentSearches>();

  const refreshRecentSearches = async () => setRecentSearches(await inTurn(() => read(key)));

  const load = useEffectEvent(refreshRecentSearches);
  useEffect(() => {
    load().catch(() => undefined);
  }, [key]);

  return {
    recentSearches,
    refreshRecentSearches,
    saveRecentSearch: async (entry: SearchSuggestion) =>
      setRecentSearches(
        await change(key, (stored) => [
          { ...entry, type },
          ...stored.filter((other) => !isSame(other, entry)),
        ]),
      ),
    removeRecentSearch: async (actionPath: string) => {
      const remove = (searches: RecentSearches) =>
        searches.filter((search) => search.actionPath !== actionPath);
      setRecentSearches((shown) => shown && remove(shown));
      await change(key, remove);
    },
  };
}
