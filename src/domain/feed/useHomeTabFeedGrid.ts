import { useRef } from 'react';
import { useBottomTabFocusEffect } from '@/frame/bottom-tab/useBottomTabFocusEffect';
import { CoreRoute } from '@/navigation/routes/core';
import type { FeedGridHandle } from './useFeedList';
import { useRefreshFeed } from './useRefreshFeed';

/** Home tab: a second press on it brings the feed to its top, and a further one loads it anew. */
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
