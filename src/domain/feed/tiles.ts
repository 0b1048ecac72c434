import type { CommunityPostTileFragment } from '@/graphql/generated/community';
import type { CouponTileFragment } from '@/graphql/generated/coupons';
import type { LocalEventTileFragment } from '@/graphql/generated/events';
import type { FeedModuleFragment, FeedTileFragment } from '@/graphql/generated/feed';
import type { ModularFeedListingFragment } from '@/graphql/generated/feed-tiles';
import type { GetRentalsQuery } from '@/graphql/generated/rentals';
import { type ModularFeedTile, ModularFeedTileType } from '@/graphql/generated/schema';
import type { GetServiceListingsQuery } from '@/graphql/generated/services';

export type FeedListing = ModularFeedListingFragment;

type ModuleTile = NonNullable<NonNullable<FeedModuleFragment['grid']>['tiles']>[number];
type ServiceTile = NonNullable<NonNullable<GetServiceListingsQuery['modularFeed']>['looseTiles']>[number];
type RentalTile = NonNullable<NonNullable<GetRentalsQuery['modularFeed']>['looseTiles']>[number];
type TileSurroundings = Partial<Pick<ModularFeedTile, 'moduleId' | 'moduleRank' | 'moduleType'>>;

/** An entry of a feed. One that stands in a module also names it. */
export type FeedTile = (
  | FeedTileFragment
  | ModuleTile
  | ServiceTile
  | RentalTile
  | LocalEventTileFragment
  | CommunityPostTileFragment
  | CouponTileFragment
) &
  TileSurroundings;

/** A part of a feed with a title of its own. */
export type FeedModule = Omit<FeedModuleFragment, 'grid'> & {
  /** `actionPath` opens all that the module shows a few of. */
  grid: { actionPath: string | null; tiles: readonly FeedTile[] | null } | null;
};

/** The tile's listing, promoted or not. */
export const getListingFromTile = (tile: FeedTile): FeedListing | undefined =>
  ('listing' in tile && tile.listing) || undefined;

export const getSellerAdFromTile = (tile: FeedTile) => ('sellerAd' in tile && tile.sellerAd) || undefined;

export const isModularFeedTileListing = ({ tileType }: FeedTile) => tileType === ModularFeedTileType.Listing;

export const isModularFeedTileSellerAd = ({ tileType }: FeedTile) => tileType === ModularFeedTileType.Ad_1P;
