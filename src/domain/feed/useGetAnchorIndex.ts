import { useScreen } from '@/kit/core/screen/ScreenContext';
import { FeedRoute } from '@/navigation/routes/search';
import type { FeedTile } from './tiles';

/** Anchor positions: where an ad asks to stay while the feed is scrolled. */
export const AnchorPositions = { Top: 'top' } as const;

export const getAnchorPosition = (tile: FeedTile | undefined) =>
  (tile && 'googleDisplayAd' in tile && tile.googleDisplayAd?.renderLocation) || undefined;

/** Anchored ad: which of the first two results is to stay above the others, if any. */
export function useGetAnchorIndex(tiles: readonly FeedTile[] | undefined) {
  const { name } = useScreen();
  if (name !== FeedRoute.SearchFeed) return undefined;
  return [0, 1].find((place) => getAnchorPosition(tiles?.[place]) === AnchorPositions.Top);
}
