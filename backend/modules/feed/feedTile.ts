import type { RequestContext } from '../../context';
import type { Listing } from '../listings/listing';
import { listingTile } from '../listings/listingTile';
import { promotionOf } from '../promotions/promotions';

/** Promoted listings are marked in their tile. */
export function feedTile(listing: Listing, context: RequestContext) {
  const tile = listingTile(listing, context);
  if (!promotionOf(listing, context.world).isPromoted) return tile;
  const adId = `promotion-${listing.id}`;
  return {
    ...tile,
    __typename: 'ModularFeedTileSellerAd' as const,
    tileType: 'AD_1P' as const,
    sellerAd: { ldAdId: adId, adId, adNetwork: 'lindora', impressionUrls: [] },
  };
}
