import { useState } from 'react';
import type { FeedContentType } from '@/config/FeedContentType';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { isJobsFeedContentType } from '../searchParams';
import { FeedPositionTracker } from './FeedPositionTracker';
import { useFeedPositionAnalytics } from './useFeedPositionAnalytics';

interface Row {
  cells: readonly { index: number }[];
}

/** Feed position: reports how people move through a feed. For grids that tell of each row. */
export function useFeedPositionTracking({
  searchId,
  feedType,
}: {
  searchId?: string;
  feedType?: FeedContentType;
}) {
  const { screenName } = useScreen();
  const [tracker] = useState(() => new FeedPositionTracker());
  const analytics = useFeedPositionAnalytics({ screenName, searchId, feedType });

  return {
    onVisibilityChangeFeedPositionHandler: (isVisible: boolean, { cells }: Row, rowNumber: number) => {
      if (!isVisible) tracker.hideRow(rowNumber);
      else tracker.showRow({ rowNumber, leftIndex: cells[0]?.index ?? 0, rowLength: cells.length });
    },
    onScrollFeedPositionHandler: ({ contentOffset }: { contentOffset: { y: number } }) => {
      const before = tracker.scrollTo(contentOffset.y);
      if (!before) return;
      const change = {
        ...tracker.position(),
        currentDirection: before,
        directionAfterChange: tracker.direction,
      };
      if (before === 'none') analytics.trackScrollingStarted(change);
      else if (tracker.direction !== 'none' && !isJobsFeedContentType(feedType))
        analytics.trackScrollDirectionChanged(change);
    },
    onBlurFeedPositionHandler: () =>
      analytics.trackLeftFeed({ ...tracker.position(), currentDirection: tracker.direction }),
  };
}
