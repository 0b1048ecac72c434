import type { FeedModuleFragment, FeedTileFragment } from '@/graphql/generated/feed';
import type { ModularFeedListingFragment } from '@/graphql/generated/feed-tiles';
import { type ModularFeedTile, ModularFeedTileType } from '@/graphql/generated/schema';

export type FeedModule = FeedModuleFragment;
export type FeedListing = ModularFeedListingFragment;

type ModuleTile = NonNullable<NonNullable<FeedModule['grid']>['tiles']>[number];
type TileSurroundings = Partial<Pick<ModularFeedTile, 'moduleId' | 'moduleRank' | 'moduleType'>>;

/** An entry of a feed. One that stands in a module also names it. */
export type FeedTile = (FeedTileFragment | ModuleTile) & TileSurroundings;

/** The listing of a listing or of a promoted listing. */
export const getListingFromTile = (tile: FeedTile): FeedListing | undefined =>
  ('listing' in tile && tile.listing) || undefined;

export const getSellerAdFromTile = (tile: FeedTile) => ('sellerAd' in tile && tile.sellerAd) || undefined;

export const isModularFeedTileListing = ({ tileType }: FeedTile) => tileType === ModularFeedTileType.Listing;

export const isModularFeedTileSellerAd = ({ tileType }: FeedTile) => tileType === ModularFeedTileType.Ad_1P;
