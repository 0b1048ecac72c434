import { type FocusedFeedData, INITIAL_ATTRIBUTES_TO_RENDER } from '@/state/slices/feedDebug';
import { type FeedTile, isModularFeedTileSellerAd } from '../tiles';
import { calculateDataDistribution } from './distributions';
import type { FeedDebugInformation } from './FeedDebugInformation';
import {
  categoryAffinityPredicate,
  getOfferedListing,
  isLabelledAsShipped,
  locationNamePredicate,
  pricePredicate,
  shippingFlagsPredicate,
  tileTypePredicate,
} from './tilePredicates';

export interface FeedDebugSource {
  feedTiles: readonly FeedTile[];
  searchSessionId?: string;
  debugInformation?: FeedDebugInformation | null;
}

const yieldMainThread = () => new Promise<void>((resolve) => setTimeout(resolve, 0));

const listingIdsOf = (tiles: readonly FeedTile[]) =>
  tiles.flatMap((tile) => getOfferedListing(tile)?.listingId ?? []);

/** Feed analytics for developers. A long feed takes its time: between the steps it can go on scrolling. */
export async function computeFeedDebugAnalytics({
  feedTiles,
  searchSessionId,
  debugInformation,
}: FeedDebugSource): Promise<FocusedFeedData> {
  const distribute = async (predicate: Parameters<typeof calculateDataDistribution<FeedTile>>[1]) => {
    await yieldMainThread();
    return calculateDataDistribution(feedTiles, predicate);
  };
  await yieldMainThread();
  const listingIds = {
    feedTileListingIds: listingIdsOf(feedTiles),
    promotedListingIds: listingIdsOf(feedTiles.filter(isModularFeedTileSellerAd)),
    shippingListingIds: listingIdsOf(feedTiles.filter(isLabelledAsShipped)),
  };
  const distributions = {
    tileTypes: await distribute(tileTypePredicate),
    shippingFlags: await distribute(shippingFlagsPredicate),
    locationNames: await distribute(locationNamePredicate),
    prices: await distribute(pricePredicate),
  };
  await yieldMainThread();
  return {
    ...listingIds,
    ...distributions,
    ...readAttributes(debugInformation),
    searchSessionId,
    affinities: calculateDataDistribution(
      debugInformation?.categoryAffinities ?? [],
      categoryAffinityPredicate,
    ),
    lastViewedListingIds: debugInformation?.lastViewedItems?.map(({ listingId }) => listingId) ?? [],
    rankingStats: debugInformation?.rankingStats ?? [],
    modules: debugInformation?.modules ?? [],
  };
}

/** Ranking data of each listing, and the names of all attributes that there are. */
function readAttributes(debugInformation: FeedDebugSource['debugInformation']) {
  const attributesToRender = { ...INITIAL_ATTRIBUTES_TO_RENDER };
  const renderableTileAttributes: FocusedFeedData['renderableTileAttributes'] = {};
  for (const { listingId, attributes } of debugInformation?.rankedListings ?? []) {
    const known = Object.fromEntries((attributes ?? []).map(({ key, value }) => [key ?? '', value ?? '']));
    renderableTileAttributes[listingId] = known;
    for (const name of Object.keys(known)) attributesToRender[name] = true;
  }
  return { attributesToRender, renderableTileAttributes };
}
