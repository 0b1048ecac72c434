import { useRef } from 'react';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedGrid, type FeedGridCells } from '@/domain/feed/FeedGrid';
import type { FeedTile } from '@/domain/feed/tiles';
import type { FeedGridHandle } from '@/domain/feed/useFeedList';
import { useRefreshFeed } from '@/domain/feed/useRefreshFeed';
import { JobsFeedListItem } from '@/domain/jobs/rows/JobsFeedListItem';
import { useBottomTabFocusEffect } from '@/frame/bottom-tab/useBottomTabFocusEffect';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { CoreRoute } from '@/navigation/routes/core';
import { JobsFeedLoader } from './JobsFeedLoader';
import { useJobImpressions } from './useJobImpressions';
import { useOfferInterestPicker } from './useOfferInterestPicker';

const cells: FeedGridCells = {
  [ModularFeedTileType.Job]: ({ tile, feedIndex }) => <JobsFeedListItem item={tile} index={feedIndex} />,
};

/** Tiles with questions of one kind share their id: the key names the question as well. */
const identify = (tile: FeedTile) =>
  'microProfileId' in tile ? `${tile.tileId}.${tile.microProfileId}` : tile.tileId;

/** The jobs of the home page. A second press on the Home tab brings it to its top, and then anew. */
export function JobsFeedList({ testId = 'JobsFeedList' }: { testId?: string }) {
  const grid = useRef<FeedGridHandle>(null);
  const { searchSessionId } = useProvideFeed();
  const refresh = useRefreshFeed();
  const { trackJobTileImpression } = useJobImpressions();
  const { onScrolled } = useOfferInterestPicker();
  useBottomTabFocusEffect(CoreRoute.HomeStackNavigator, {
    isTopOfScreen: () => grid.current?.isAtTop() ?? true,
    scrollToTop: () => grid.current?.scrollToTop(),
    pullToRefresh: refresh,
  });
  return (
    <FeedGrid
      cells={cells}
      identify={identify}
      loadingState={<JobsFeedLoader />}
      gridRef={grid}
      onTileSeen={(tile, feedIndex) => trackJobTileImpression({ tile, feedIndex, searchId: searchSessionId })}
      onScroll={({ nativeEvent }) => onScrolled(nativeEvent.contentOffset.y)}
      testId={testId}
    />
  );
}
