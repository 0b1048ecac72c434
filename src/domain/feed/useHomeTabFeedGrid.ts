import { useRef } from 'react';
import { useBottomTabFocusEffect } from '@/frame/bottom-tab/useBottomTabFocusEffect';
import { CoreRoute } from '@/navigation/routes/core';
import type { FeedGridHandle } from './LegacyFeedGrid';
import { useRefreshFeed } from './useRefreshFeed';

/** For the grid of a home feed: a second press on the Home tab brings it to its top, and then anew. */
export function useHomeTabFeedGrid() {
  const grid = useRef<FeedGridHandle>(null);
  const refresh = useRefreshFeed();
  useBottomTabFocusEffect(CoreRoute.HomeStackNavigator, {
    isTopOfScreen: () => grid.current?.isAtTop() ?? true,
    scrollToTop: () => grid.current?.scrollToTop(),
    pullToRefresh: refresh,
  });
  return grid;
}
