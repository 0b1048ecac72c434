import { useProvideFeed } from '@/domain/feed/FeedContext';
import { ModularFeedTileType } from '@/graphql/generated/schema';

/** Whether a search has found nothing: then the feed itself offers the alert. */
export function useHasOnlySearchAlertTile() {
  const { feedTiles } = useProvideFeed();
  return feedTiles.length === 1 && feedTiles[0]?.tileType === ModularFeedTileType.SearchAlert;
}
