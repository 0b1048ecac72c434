import { ModularFeedTileType } from '@/graphql/generated/schema';
import type { FeedTile } from '../tiles';

function getAd(tile: FeedTile) {
  switch (tile.tileType) {
    case ModularFeedTileType.Ad_1P:
      return 'sellerAd' in tile ? tile.sellerAd : undefined;
    case ModularFeedTileType.Ad_1PLocalDisplay:
      return 'localDisplayAd' in tile ? tile.localDisplayAd : undefined;
    case ModularFeedTileType.Ad_3PBing:
      return 'bingAd' in tile ? tile.bingAd : undefined;
    case ModularFeedTileType.AdCustomNative:
      return 'customNativeAd' in tile ? tile.customNativeAd : undefined;
    default:
      return undefined;
  }
}

/** The ad behind a tile, with its kind; nothing for other tiles. */
export function getTrackableAdFromTile(tile: FeedTile) {
  const ad = getAd(tile);
  return ad ? { ...ad, tileType: ad.adTileType } : undefined;
}
