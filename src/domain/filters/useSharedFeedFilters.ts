import { useStore } from 'react-redux';
import type { FeedContentType } from '@/config/FeedContentType';
import { setSharedFeedFilters } from '@/state/slices/feedFilters';
import { type RootState, useAppSelector } from '@/state/store';

type Values = Record<string, string>;

/** What all feeds of a kind are narrowed by, and how a feed adds to it. */
export function useSharedFeedFilters() {
  const store = useStore<RootState>();
  const sharedParams = useAppSelector((state) => state.feedFilters);
  const saveAnySharedParams = (feedContentType: FeedContentType, update: (stored: Values) => Values) => {
    const values = update(store.getState().feedFilters[feedContentType] ?? {});
    store.dispatch(setSharedFeedFilters({ feedContentType, values }));
  };
  return { sharedParams, saveAnySharedParams };
}
