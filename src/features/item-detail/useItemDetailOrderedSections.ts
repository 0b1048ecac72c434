import { useMemo } from 'react';
import { useAutosVerifiedCheckoutEnabled } from '@/config/experiments/features';
import type { FeedTile } from '@/domain/feed/tiles';
import type { GetItemUpsellListDataQuery } from '@/graphql/generated/item-detail';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import { useIsLoggedIn } from '@/state/session/session';
import { useItemDetailData } from './ItemDetailDataContext';
import { getItemDetailSections, type ItemDetailSection } from './sections';

export const UPSELL_ITEMS_LIST_COLUMN_COUNT = 2;

type MoreItems = NonNullable<GetItemUpsellListDataQuery['itemDetailMoreItems']>;
type UpsellTile = NonNullable<MoreItems['looseTiles']>[number];

/** What follows the photos, the title and the price. */
export type ItemDetailEntry =
  | { type: 'Loading' }
  | { type: ItemDetailSection; listing: ListingDetailFragment }
  | { type: 'UpSellItemsHeader'; title?: string }
  | { type: 'UpSellItemsRow'; tiles: readonly FeedTile[]; firstIndex: number };

/** The facts, and what else the seller has: a line above it, then row by row. */
export function getItemDetailEntries(
  listing: ListingDetailFragment | undefined,
  upsellTiles: readonly UpsellTile[],
  visit: Parameters<typeof getItemDetailSections>[1],
): ItemDetailEntry[] {
  if (!listing) return [{ type: 'Loading' }];
  const sections = getItemDetailSections(listing, visit).map((type) => ({ type, listing }));
  const tiles = upsellTiles.filter((tile) => 'listing' in tile);
  if (tiles.length === 0) return sections;

  const banner = upsellTiles.find((tile) => 'title' in tile);
  const header = { type: 'UpSellItemsHeader' as const, title: banner?.title ?? undefined };
  const rows = [];
  for (let index = 0; index < tiles.length; index += UPSELL_ITEMS_LIST_COLUMN_COUNT) {
    const row = tiles.slice(index, index + UPSELL_ITEMS_LIST_COLUMN_COUNT);
    rows.push({ type: 'UpSellItemsRow' as const, tiles: row, firstIndex: index });
  }
  return [...sections, header, ...rows];
}

const NO_TILES: readonly UpsellTile[] = [];

export function useItemDetailOrderedSections(upsellTiles: readonly UpsellTile[] | null = NO_TILES) {
  const { loadedListing } = useItemDetailData();
  const isSignedIn = useIsLoggedIn();
  const { autosVerifiedCheckoutEnabled: hasVerifiedCheckout } = useAutosVerifiedCheckoutEnabled({
    isAutosPost: loadedListing?.isAutosPost ?? false,
    isSellerAutosDealer: loadedListing?.owner?.profile?.isAutosDealer ?? false,
    zipcode: loadedListing?.locationDetails?.zipcode,
  });
  // Memoised, as a list with new data reports its end again, and that asks for the next page.
  return useMemo(
    () => getItemDetailEntries(loadedListing, upsellTiles ?? NO_TILES, { isSignedIn, hasVerifiedCheckout }),
    [loadedListing, upsellTiles, isSignedIn, hasVerifiedCheckout],
  );
}
