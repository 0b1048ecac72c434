import { useStore } from 'react-redux';
import type { FeedContentType } from '@/config/FeedContentType';
import { setSharedFeedFilters } from '@/state/slices/feedFilters';
import { type RootState, useAppSelector } from '@/state/store';

type Values = Record<string, string>;

/** Shared filters of all feeds of a kind, and how a feed adds to them. */
export function useSharedFeedFilters() {
  const store = useStore<RootState>();
  const sharedParams = useAppSelector((state) => state.feedFilters);
  const saveAnySharedParams = (feedContentType: FeedContentType, update: (stored: Values) => Values) => {
    const values = update(store.getState().feedFilters[feedContentType] ?? {});
    store.dispatch(setSharedFeedFilters({ feedContentType, values }));
  };
  return { sharedParams, saveAnySharedParams };
}
