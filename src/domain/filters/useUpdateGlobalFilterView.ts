import { useEffect, useEffectEvent, useRef } from 'react';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { useFilterView } from './FilterViewProvider';

/** "All filters" follows the feed while it is open: answers change what can be chosen. */
export function useUpdateGlobalFilterView() {
  const { filters } = useProvideFeed();
  const { setFilters } = useFilterView();
  /** Set by the "All filters" screen for as long as it is open. */
  const allFiltersScreenIsOpenRef = useRef(false);

  const follow = useEffectEvent(() => {
    if (allFiltersScreenIsOpenRef.current) setFilters(filters);
  });
  const content = JSON.stringify(filters);
  useEffect(() => follow(), [content]);

  return { allFiltersScreenIsOpenRef };
}
