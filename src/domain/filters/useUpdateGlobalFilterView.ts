import { useEffect, useEffectEvent, useRef } from 'react';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { useFilterView } from './FilterViewProvider';

/** "All filters" follows the feed while it is open: answers change what can be chosen. */
export function useUpdateGlobalFilterView() {
  const { filters } = useProvideFeed();
  const { setFilters } = useFilterView();
  /** Set by the "All filters" screen for as long as it is open. */
  const allFiltersScreenIsOpenRef = useRef(false);
  /** Set while a sheet that was opened before the feed's first answer has nothing to offer. */
  const isAwaitingFilters = useRef(false);

  const offerFilters = () => {
    isAwaitingFilters.current = filters.length === 0;
    setFilters(filters);
  };
  const follow = useEffectEvent(() => {
    if (allFiltersScreenIsOpenRef.current || isAwaitingFilters.current) offerFilters();
  });
  const content = JSON.stringify(filters);
  useEffect(() => follow(), [content]);

  return { allFiltersScreenIsOpenRef, offerFilters };
}
