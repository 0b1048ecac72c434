import type { ModularFeedListingFlags } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { placeName } from '../location/geocoder';
import { CONDITIONS } from './conditions';
import type { Listing } from './listing';
import { describeImage } from './listingPhotos';
import { askingPrice, formatPrice, hidesPrice, plainPrice } from './price';

/** The module that a tile stands in; a loose tile has none. */
interface Surroundings {
  moduleId: string;
  moduleType: string;
  moduleRank: number;
}

export function listingTile(listing: Listing, context: RequestContext, surroundings?: Surroundings) {
  return {
    __typename: 'ModularFeedTileListing' as const,
    tileId: listing.listingId,
    tileType: 'LISTING' as const,
    listing: summarise(listing, context),
    ...surroundings,
  };
}

function summarise(listing: Listing, { origin, world }: RequestContext) {
  const { price, originalPrice, vehicle, pictures } = listing;
  const seller = world.people.find(listing.sellerId);
  const flags: Record<ModularFeedListingFlags, boolean> = {
    SHOW_SHIPPING_ICON: listing.shippingPrice !== undefined,
    SOLD_OUT: listing.state === 'SOLD',
    IS_MERCHANT_LISTING: seller?.kind === 'business',
    CALL_FOR_PRICE: hidesPrice(seller),
    FREE_SHIPPING: listing.shippingPrice === 0,
    GOOD_DEAL: listing.isGoodDeal,
    EARLY_ACCESS: false,
  };
  return {
    listingId: listing.listingId,
    title: listing.title,
    conditionText: CONDITIONS[listing.condition],
    flags: (Object.keys(flags) as ModularFeedListingFlags[]).filter((flag) => flags[flag]),
    image: describeImage(origin, pictures[0] ?? '', 'list'),
    isFirmPrice: listing.isFirm,
    locationName: placeName(listing.place),
    price: plainPrice(price),
    formattedPrice: askingPrice(price, seller),
    formattedOriginalPrice: originalPrice === undefined ? null : formatPrice(originalPrice),
    priceDropPercentage: originalPrice && Math.round((1 - price / originalPrice) * 100),
    vehicleMiles: vehicle && String(vehicle.miles),
  };
}
