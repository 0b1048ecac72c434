import { logSampledEvent } from '@/analytics/logEvent';
import type { FeedContentType } from '@/config/FeedContentType';
import type { FeedPosition, ScrollDirection } from './FeedPositionTracker';
import { FeedEventNames } from './feedEvents';

interface FeedOnScreen {
  screenName: string;
  searchId?: string;
  feedType?: FeedContentType;
}

type DirectionChange = FeedPosition & {
  currentDirection: ScrollDirection;
  directionAfterChange?: ScrollDirection;
};

export function useFeedPositionAnalytics({ screenName, searchId, feedType }: FeedOnScreen) {
  const track = (state: string) => (change: DirectionChange) =>
    logSampledEvent(FeedEventNames.FeedPosition, {
      screen_name: screenName,
      search_id: searchId,
      feed_type: feedType,
      scroll_direction_before_change: change.currentDirection,
      scroll_direction_after_change: change.directionAfterChange,
      state,
      top_left_index: change.topLeftIndex,
      bottom_right_index: change.bottomRightIndex,
    });
  return {
    trackScrollingStarted: track('start'),
    trackScrollDirectionChanged: track('scroll_direction_change'),
    trackLeftFeed: track('transition_off_feed'),
  };
}
