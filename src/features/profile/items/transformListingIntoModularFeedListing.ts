import { formatMoney } from '@/config/format/money';
import type { FeedListing } from '@/domain/feed/tiles';
import { type Listing, ListingState, ModularFeedListingFlags } from '@/graphql/generated/schema';

type Known<Type> = { [Field in keyof Type]?: Known<Type[Field]> | null };

/** Listing as lists of a seller's items select it. */
type SellerListing = Known<
  Pick<
    Listing,
    | 'id'
    | 'listingId'
    | 'title'
    | 'state'
    | 'price'
    | 'showCallForPrice'
    | 'photos'
    | 'locationDetails'
    | 'vehicleAttributes'
    | 'owner'
  >
>;

/** A listing as the tiles of feeds show it. */
export function transformListingIntoModularFeedListing(listing: SellerListing): FeedListing {
  const [photo] = listing.photos ?? [];
  const image = photo?.detail ?? photo?.list;
  const miles = listing.vehicleAttributes?.vehicleMiles ?? null;
  const hidesPrice = Boolean(listing.showCallForPrice || listing.owner?.profile?.isSubPrimeDealer);
  return {
    __typename: 'ModularFeedListing',
    listingId: listing.listingId ?? listing.id ?? '',
    title: listing.title ?? null,
    image: image
      ? { url: image.url ?? null, width: image.width ?? null, height: image.height ?? null }
      : null,
    price: hidesPrice ? null : (listing.price ?? null),
    formattedPrice: hidesPrice ? null : formatMoney(listing.price),
    formattedOriginalPrice: null,
    priceDropPercentage: null,
    isFirmPrice: null,
    conditionText: null,
    locationName: listing.locationDetails?.locationName ?? null,
    // Miles are 0 where nobody has given them.
    vehicleMiles: Number(miles) ? miles : null,
    flags: [
      ...(listing.state === ListingState.Sold ? [ModularFeedListingFlags.SoldOut] : []),
      ...(hidesPrice ? [ModularFeedListingFlags.CallForPrice] : []),
    ],
  };
}
