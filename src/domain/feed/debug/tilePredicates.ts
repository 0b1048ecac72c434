import { ModularFeedListingFlags } from '@/graphql/generated/schema';
import {
  type FeedTile,
  getListingFromTile,
  isModularFeedTileListing,
  isModularFeedTileSellerAd,
} from '../tiles';
import { type Bucket, NOT_APPLICABLE } from './distributions';
import type { FeedDebugInformation } from './FeedDebugInformation';

/** The listing of a tile that people or the market offer for sale, promoted or not. */
export const getOfferedListing = (tile: FeedTile) =>
  isModularFeedTileListing(tile) || isModularFeedTileSellerAd(tile) ? getListingFromTile(tile) : undefined;

export const isLabelledAsShipped = (tile: FeedTile) =>
  Boolean(getOfferedListing(tile)?.flags?.includes(ModularFeedListingFlags.ShowShippingIcon));

export const tileTypePredicate = ({ tileType }: FeedTile): Bucket => tileType;

export function shippingFlagsPredicate(tile: FeedTile): Bucket {
  if (!getOfferedListing(tile)) return undefined;
  const title = isLabelledAsShipped(tile) ? 'Shipping' : 'Local';
  return isModularFeedTileSellerAd(tile) ? { title, suffix: 'Promoted' } : title;
}

export function locationNamePredicate(tile: FeedTile): Bucket {
  const listing = getOfferedListing(tile);
  if (!listing) return NOT_APPLICABLE;
  const title = listing.locationName || NOT_APPLICABLE;
  return isLabelledAsShipped(tile) ? { title, suffix: 'Shipping' } : { title };
}

const PRICE_BAND = 10;

export function pricePredicate(tile: FeedTile): Bucket {
  const listing = getOfferedListing(tile);
  if (!listing) return undefined;
  const end = Math.ceil(Number(listing.price) / PRICE_BAND) * PRICE_BAND;
  return `$${end - PRICE_BAND} < $${end}`;
}

type Affinity = NonNullable<FeedDebugInformation['categoryAffinities']>[number];

export const categoryAffinityPredicate = ({ affinity, decay, affinityOwner, count }: Affinity): Bucket => ({
  title: `${affinity} - ${decay}`,
  suffix: affinityOwner ?? undefined,
  value: count ?? undefined,
});
