import { itemDetailPrefillListingDataVar } from '@/data/cache/prefill';
import type { Listing, ModularFeedListing, ModularFeedTileType, SellerAd } from '@/graphql/generated/schema';
import { navigationRef } from '@/navigation/navigationRef';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { transformPrefillListingTileToPrefillListing } from './transformPrefillListingTileToPrefillListing';

/** What the item's page is opened with. Only the first is needed; the others tell where somebody came from. */
export interface ItemDetailParams {
  /** The id of a listing or of an item. */
  listingId: string;
  originScreenName?: string;
  tileType?: ModularFeedTileType;
  originTileType?: string;
  originTileId?: string;
  moduleId?: string;
  moduleType?: string;
  moduleRank?: number | null;
  feedTilePosition?: number;
  sourceEventId?: string;
  searchId?: string;
  searchSessionId?: string;
  /** Promoted tiles: the seller pays for showing them. */
  isPromoted?: boolean;
  sellerAd?: SellerAd;
}

export interface ItemDetailOpening extends ItemDetailParams {
  /** Prefill: what the opener already shows of the item, until the page's own answer arrives. */
  prefillListing?: Partial<Listing>;
  prefillListingTile?: Partial<ModularFeedListing>;
}

function navigateToItemDetail({ prefillListing, prefillListingTile, ...params }: ItemDetailOpening) {
  itemDetailPrefillListingDataVar(
    prefillListing ?? transformPrefillListingTileToPrefillListing(prefillListingTile),
  );
  navigationRef.navigate(ItemDetailRoute.ItemDetail, params);
}

const navigation = { navigateToItemDetail };

export const useItemDetailNavigation = () => navigation;
