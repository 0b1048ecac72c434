import { getImpressionIdFromModule } from '@/analytics/getImpressionIdFromModule';
import { LDAnalyticsFeedTiles } from '@/analytics/search/LDAnalyticsFeedTiles';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { useDeviceLocation } from '@/state/device';
import { useProvideFeed } from '../FeedContext';
import { type FeedModule, type FeedTile, getListingFromTile, getSellerAdFromTile } from '../tiles';
import { getTrackableAdFromTile } from './getTrackableAdFromTile';

interface TileClick {
  tile: FeedTile;
  feedIndex?: number;
  columnSpan?: number;
  feedModules?: readonly Pick<FeedModule, 'moduleId' | 'title'>[];
  searchId?: string;
  /** The module's id, for tiles that name none themselves. */
  moduleId?: string;
}

export function useTileClickedAnalytics() {
  const { screenName } = useScreen();
  const { user } = useCurrentUser();
  const [position] = useDeviceLocation();
  const userType = user?.profile?.isAutosDealer ? 'auto_dealer' : 'consumer';

  return {
    trackTileClick: ({ tile, feedIndex, columnSpan, feedModules, searchId, moduleId }: TileClick) => {
      const listing = getListingFromTile(tile);
      const job = 'job' in tile ? tile.job : undefined;
      const clickedModuleId = tile.moduleId || moduleId;
      LDAnalyticsFeedTiles.trackTileClick({
        screenName,
        searchId,
        moduleId: clickedModuleId,
        moduleRank: tile.moduleRank,
        moduleType: tile.moduleType,
        moduleTitle: feedModules?.find((module) => module.moduleId === tile.moduleId)?.title,
        tileId: tile.tileId,
        tileType: tile.tileType,
        listingId: listing?.listingId,
        ldAdId: getTrackableAdFromTile(tile)?.ldAdId,
        sellerAdId: getSellerAdFromTile(tile)?.adId,
        feedIndex,
        price: listing?.price,
        columnSpan,
        userType,
        latitude: position?.latitude,
        longitude: position?.longitude,
        locationName: listing?.locationName,
        impressionId: getImpressionIdFromModule({ searchId, moduleId: clickedModuleId }),
        category: job?.industry,
        jobId: job?.jobId,
        jobSource: job?.provider,
      });
    },
  };
}

/** Tile clicks inside a `FeedProvider`, which knows the rest. */
export function useFeedTileClickedAnalytics() {
  const { modules, searchParams, searchSessionId } = useProvideFeed();
  const { trackTileClick } = useTileClickedAnalytics();
  return {
    trackTileClick: (tile: FeedTile, feedIndex: number, columnSpan?: number) =>
      trackTileClick({
        tile,
        feedIndex,
        columnSpan,
        feedModules: modules,
        searchId: searchSessionId,
        moduleId: searchParams.moduleId,
      }),
  };
}
