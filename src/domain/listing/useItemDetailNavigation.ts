import { itemDetailPrefillListingDataVar } from '@/data/cache/prefill';
import type { Listing, ModularFeedListing, ModularFeedTileType, SellerAd } from '@/graphql/generated/schema';
import { navigationRef } from '@/navigation/navigationRef';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { transformPrefillListingTileToPrefillListing } from './transformPrefillListingTileToPrefillListing';

/** What the item's page is opened with. Only the first is needed; the others tell where somebody came from. */
export interface ItemDetailParams {
  /** A listing id or an item id. */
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
  /** The seller pays for showing the tile. */
  isPromoted?: boolean;
  sellerAd?: SellerAd;
}

export interface ItemDetailOpening extends ItemDetailParams {
  /** What the opener already shows of the item: the page shows it until its own answer arrives. */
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
