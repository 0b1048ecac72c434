/*
 * Defines reusable GraphQL fragments for modular feed tiles, modules and listings, each as a
 * TypeScript shape plus a matching syntax tree. Small fragments for tile identity, module
 * placement and listing details are composed into tile fragments, and those are composed again
 * into variants that add the module fields. Composition works by fragment name inside the tree,
 * while an array of documents supplies the definitions behind those names. Since the arrays read
 * other constants at module load, base fragments must be declared before the ones that use them.
 * No operation is defined here, so these documents have to be spread into a query to fetch
 * anything.
 */
import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
/**
 * One such alias exists per concrete tile type because the fragment targets the shared
 * ModularFeedTile type. The aliases differ only in the __typename literal, which is what lets the
 * union below be narrowed. They are not exported, so other modules reach them through that union.
 */
type BaseTileParams_ModularFeedTileBingAd_Fragment = { __typename?: 'ModularFeedTileBingAd', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileGoogleDisplayAd_Fragment = { __typename?: 'ModularFeedTileGoogleDisplayAd', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileLocalDisplayAd_Fragment = { __typename?: 'ModularFeedTileLocalDisplayAd', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileAdsPostXAd_Fragment = { __typename?: 'ModularFeedTileAdsPostXAd', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileCustomNativeAd_Fragment = { __typename?: 'ModularFeedTileCustomNativeAd', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileCommunityPost_Fragment = { __typename?: 'ModularFeedTileCommunityPost', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileCoupon_Fragment = { __typename?: 'ModularFeedTileCoupon', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileLocalEvent_Fragment = { __typename?: 'ModularFeedTileLocalEvent', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileListing_Fragment = { __typename?: 'ModularFeedTileListing', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileSellerAd_Fragment = { __typename?: 'ModularFeedTileSellerAd', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileBanner_Fragment = { __typename?: 'ModularFeedTileBanner', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileEmptyState_Fragment = { __typename?: 'ModularFeedTileEmptyState', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileSearchAlert_Fragment = { __typename?: 'ModularFeedTileSearchAlert', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileJob_Fragment = { __typename?: 'ModularFeedTileJob', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileLocalNews_Fragment = { __typename?: 'ModularFeedTileLocalNews', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileRental_Fragment = { __typename?: 'ModularFeedTileRental', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileThumbtackService_Fragment = { __typename?: 'ModularFeedTileThumbtackService', tileId: string, tileType: Types.ModularFeedTileType };

type BaseTileParams_ModularFeedTileInHouseService_Fragment = { __typename?: 'ModularFeedTileInHouseService', tileId: string, tileType: Types.ModularFeedTileType };

/**
 * Checking __typename narrows this union, for example to the listing member when it equals
 * 'ModularFeedTileListing'. The property is optional, so code must also cope with it being
 * undefined, in which case no member can be singled out. A tile type added to the schema needs its
 * own alias and an entry here before the compiler knows about it.
 */
export type BaseTileParamsFragment =
  | BaseTileParams_ModularFeedTileBingAd_Fragment
  | BaseTileParams_ModularFeedTileGoogleDisplayAd_Fragment
  | BaseTileParams_ModularFeedTileLocalDisplayAd_Fragment
  | BaseTileParams_ModularFeedTileAdsPostXAd_Fragment
  | BaseTileParams_ModularFeedTileCustomNativeAd_Fragment
  | BaseTileParams_ModularFeedTileCommunityPost_Fragment
  | BaseTileParams_ModularFeedTileCoupon_Fragment
  | BaseTileParams_ModularFeedTileLocalEvent_Fragment
  | BaseTileParams_ModularFeedTileListing_Fragment
  | BaseTileParams_ModularFeedTileSellerAd_Fragment
  | BaseTileParams_ModularFeedTileBanner_Fragment
  | BaseTileParams_ModularFeedTileEmptyState_Fragment
  | BaseTileParams_ModularFeedTileSearchAlert_Fragment
  | BaseTileParams_ModularFeedTileJob_Fragment
  | BaseTileParams_ModularFeedTileLocalNews_Fragment
  | BaseTileParams_ModularFeedTileRental_Fragment
  | BaseTileParams_ModularFeedTileThumbtackService_Fragment
  | BaseTileParams_ModularFeedTileInHouseService_Fragment
;

/**
 * This family repeats the per-type pattern for the fields that tie a tile to a module. Unlike
 * tileId and tileType, these three are nullable on each tile type, so a tile may arrive without
 * module information and grouping by moduleId needs a case for null.
 */
type ModuleTileParams_ModularFeedTileBingAd_Fragment = { __typename?: 'ModularFeedTileBingAd', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileGoogleDisplayAd_Fragment = { __typename?: 'ModularFeedTileGoogleDisplayAd', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileLocalDisplayAd_Fragment = { __typename?: 'ModularFeedTileLocalDisplayAd', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileAdsPostXAd_Fragment = { __typename?: 'ModularFeedTileAdsPostXAd', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileCustomNativeAd_Fragment = { __typename?: 'ModularFeedTileCustomNativeAd', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileCommunityPost_Fragment = { __typename?: 'ModularFeedTileCommunityPost', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileCoupon_Fragment = { __typename?: 'ModularFeedTileCoupon', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileLocalEvent_Fragment = { __typename?: 'ModularFeedTileLocalEvent', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileListing_Fragment = { __typename?: 'ModularFeedTileListing', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileSellerAd_Fragment = { __typename?: 'ModularFeedTileSellerAd', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileBanner_Fragment = { __typename?: 'ModularFeedTileBanner', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileEmptyState_Fragment = { __typename?: 'ModularFeedTileEmptyState', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileSearchAlert_Fragment = { __typename?: 'ModularFeedTileSearchAlert', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileJob_Fragment = { __typename?: 'ModularFeedTileJob', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileLocalNews_Fragment = { __typename?: 'ModularFeedTileLocalNews', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileRental_Fragment = { __typename?: 'ModularFeedTileRental', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileThumbtackService_Fragment = { __typename?: 'ModularFeedTileThumbtackService', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

type ModuleTileParams_ModularFeedTileInHouseService_Fragment = { __typename?: 'ModularFeedTileInHouseService', moduleId: string | null, moduleRank: number | null, moduleType: string | null };

/**
 * Covers the same 18 tile types as BaseTileParamsFragment. The two unions should be kept in step,
 * because both fragments have the same type condition and can therefore match the same concrete
 * tiles.
 */
export type ModuleTileParamsFragment =
  | ModuleTileParams_ModularFeedTileBingAd_Fragment
  | ModuleTileParams_ModularFeedTileGoogleDisplayAd_Fragment
  | ModuleTileParams_ModularFeedTileLocalDisplayAd_Fragment
  | ModuleTileParams_ModularFeedTileAdsPostXAd_Fragment
  | ModuleTileParams_ModularFeedTileCustomNativeAd_Fragment
  | ModuleTileParams_ModularFeedTileCommunityPost_Fragment
  | ModuleTileParams_ModularFeedTileCoupon_Fragment
  | ModuleTileParams_ModularFeedTileLocalEvent_Fragment
  | ModuleTileParams_ModularFeedTileListing_Fragment
  | ModuleTileParams_ModularFeedTileSellerAd_Fragment
  | ModuleTileParams_ModularFeedTileBanner_Fragment
  | ModuleTileParams_ModularFeedTileEmptyState_Fragment
  | ModuleTileParams_ModularFeedTileSearchAlert_Fragment
  | ModuleTileParams_ModularFeedTileJob_Fragment
  | ModuleTileParams_ModularFeedTileLocalNews_Fragment
  | ModuleTileParams_ModularFeedTileRental_Fragment
  | ModuleTileParams_ModularFeedTileThumbtackService_Fragment
  | ModuleTileParams_ModularFeedTileInHouseService_Fragment
;

/**
 * Describes the module itself, as opposed to a tile's reference to one. Here moduleId is non-null,
 * and the position is called rank, whereas a tile carries a nullable moduleId and calls its value
 * moduleRank. Only moduleId is guaranteed; code that sorts by rank, rowIndex or feedIndex must
 * decide where nulls go, and zero must not be mistaken for a missing value.
 */
export type BaseModuleParamsFragment = { __typename?: 'ModularFeedModule', moduleId: string, collection: string | null, formFactor: Types.ModularFeedModuleFormFactor | null, moduleType: string | null, rank: number | null, rowIndex: number | null, searchId: string | null, subTitle: string | null, title: string | null, infoActionPath: string | null, feedIndex: number | null, label: string | null };

/**
 * Only listingId is guaranteed. Both price and vehicleMiles are strings, so they need parsing
 * before arithmetic or numeric sorting; comparing them as text would put "100" before "20".
 * priceDropPercentage is a number, and a truthiness test would treat 0 like null. The image can be
 * null, and so can its url, width and height even when the image object is present, so an aspect
 * ratio needs both dimensions checked first.
 */
export type ModularFeedListingFragment = { __typename?: 'ModularFeedListing', listingId: string, conditionText: string | null, flags: Array<Types.ModularFeedListingFlags> | null, isFirmPrice: boolean | null, locationName: string | null, price: string | null, formattedPrice: string | null, formattedOriginalPrice: string | null, priceDropPercentage: number | null, title: string | null, vehicleMiles: string | null, image: { __typename?: 'Image', height: number | null, url: string | null, width: number | null } | null };

/**
 * The listing object is nullable even though the tile's own tileId and tileType are not. A tile
 * can therefore be identified and keyed while having no listing to render.
 */
export type ListingTileFragment = { __typename?: 'ModularFeedTileListing', tileId: string, tileType: Types.ModularFeedTileType, listing: { __typename?: 'ModularFeedListing', listingId: string, conditionText: string | null, flags: Array<Types.ModularFeedListingFlags> | null, isFirmPrice: boolean | null, locationName: string | null, price: string | null, formattedPrice: string | null, formattedOriginalPrice: string | null, priceDropPercentage: number | null, title: string | null, vehicleMiles: string | null, image: { __typename?: 'Image', height: number | null, url: string | null, width: number | null } | null } | null };

/**
 * Equals ListingTileFragment plus the three nullable module fields, so a value of this type can be
 * passed wherever the plain listing tile is expected. The reverse does not type-check, since the
 * module properties are required to be present even when their value is null.
 */
export type ModularListingTileFragment = { __typename?: 'ModularFeedTileListing', moduleId: string | null, moduleRank: number | null, moduleType: string | null, tileId: string, tileType: Types.ModularFeedTileType, listing: { __typename?: 'ModularFeedListing', listingId: string, conditionText: string | null, flags: Array<Types.ModularFeedListingFlags> | null, isFirmPrice: boolean | null, locationName: string | null, price: string | null, formattedPrice: string | null, formattedOriginalPrice: string | null, priceDropPercentage: number | null, title: string | null, vehicleMiles: string | null, image: { __typename?: 'Image', height: number | null, url: string | null, width: number | null } | null } | null };

/**
 * listing and sellerAd are independently nullable, so having one does not imply the other. Inside
 * sellerAd each selected field is nullable too, including the identifiers. impressionUrls is a
 * list whose entries are non-null strings, while clickFeedbackUrl and impressionFeedbackUrl are
 * single values, so the list needs iteration and the other two need a plain null check.
 */
export type SellerAdTileFragment = { __typename?: 'ModularFeedTileSellerAd', tileId: string, tileType: Types.ModularFeedTileType, listing: { __typename?: 'ModularFeedListing', listingId: string, conditionText: string | null, flags: Array<Types.ModularFeedListingFlags> | null, isFirmPrice: boolean | null, locationName: string | null, price: string | null, formattedPrice: string | null, formattedOriginalPrice: string | null, priceDropPercentage: number | null, title: string | null, vehicleMiles: string | null, image: { __typename?: 'Image', height: number | null, url: string | null, width: number | null } | null } | null, sellerAd: { __typename?: 'SellerAd', ldAdId: string | null, adId: string | null, adExperimentId: string | null, adNetwork: string | null, adRequestId: string | null, adTileType: Types.AdTileType | null, clickFeedbackUrl: string | null, experimentDataHash: string | null, impressionFeedbackUrl: string | null, impressionUrls: Array<string> | null, searchId: string | null } | null };

/**
 * Adds the module fields to the seller ad tile in the same way the modular listing tile does for
 * listings, so code written for SellerAdTileFragment also accepts this shape. Note that
 * sellerAd.searchId is nested in the ad object and is a separate selection from the searchId on a
 * module.
 */
export type ModularSellerAdTileFragment = { __typename?: 'ModularFeedTileSellerAd', moduleId: string | null, moduleRank: number | null, moduleType: string | null, tileId: string, tileType: Types.ModularFeedTileType, listing: { __typename?: 'ModularFeedListing', listingId: string, conditionText: string | null, flags: Array<Types.ModularFeedListingFlags> | null, isFirmPrice: boolean | null, locationName: string | null, price: string | null, formattedPrice: string | null, formattedOriginalPrice: string | null, priceDropPercentage: number | null, title: string | null, vehicleMiles: string | null, image: { __typename?: 'Image', height: number | null, url: string | null, width: number | null } | null } | null, sellerAd: { __typename?: 'SellerAd', ldAdId: string | null, adId: string | null, adExperimentId: string | null, adNetwork: string | null, adRequestId: string | null, adTileType: Types.AdTileType | null, clickFeedbackUrl: string | null, experimentDataHash: string | null, impressionFeedbackUrl: string | null, impressionUrls: Array<string> | null, searchId: string | null } | null };

/**
 * title sits on the tile directly rather than in a nested object, and may be null while the tile's
 * identity fields are still present.
 */
export type BannerTileFragment = { __typename?: 'ModularFeedTileBanner', title: string | null, tileId: string, tileType: Types.ModularFeedTileType };

/**
 * title, description and iconType are each nullable on their own, so a renderer needs a fallback
 * per field instead of one check for the whole tile.
 */
export type EmptyStateTileFragment = { __typename?: 'ModularFeedTileEmptyState', title: string | null, description: string | null, iconType: Types.ModularFeedEmptyStateIconType | null, tileId: string, tileType: Types.ModularFeedTileType };

/**
 * Apart from the __typename literal this matches BannerTileFragment field for field. Because
 * __typename is optional, an object that omits it is assignable to both types, so only a present
 * __typename tells the two apart.
 */
export type SearchAlertTileFragment = { __typename?: 'ModularFeedTileSearchAlert', title: string | null, tileId: string, tileType: Types.ModularFeedTileType };

/**
 * The condition names ModularFeedTile and selects fields directly on it, which is why one
 * definition applies to all the concrete tile types in the result union. Neither field has a
 * sub-selection and no other fragment is spread, so no dependency array is passed. This constant
 * is read by the tile documents further down and must stay above them.
 */
export const BaseTileParamsFragmentDoc = /* @__PURE__ */ createDocument<BaseTileParamsFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"baseTileParams"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedTile"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"tileId"}},{"kind":"Field","name":{"kind":"Name","value":"tileType"}}]}});

/**
 * Kept apart from baseTileParams so that a tile can be requested with or without its module
 * fields. In this group, only the two modular tile documents spread it.
 */
export const ModuleTileParamsFragmentDoc = /* @__PURE__ */ createDocument<ModuleTileParamsFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"moduleTileParams"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedTile"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"moduleId"}},{"kind":"Field","name":{"kind":"Name","value":"moduleRank"}},{"kind":"Field","name":{"kind":"Name","value":"moduleType"}}]}});

/**
 * Targets ModularFeedModule rather than ModularFeedTile, so it cannot stand in for
 * moduleTileParams even though both select moduleId and moduleType. All selections are plain
 * fields, with no nested objects and no dependencies. Adding a field here also means adding it to
 * BaseModuleParamsFragment, or callers will not see it in the type.
 */
export const BaseModuleParamsFragmentDoc = /* @__PURE__ */ createDocument<BaseModuleParamsFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"baseModuleParams"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedModule"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"moduleId"}},{"kind":"Field","name":{"kind":"Name","value":"collection"}},{"kind":"Field","name":{"kind":"Name","value":"formFactor"}},{"kind":"Field","name":{"kind":"Name","value":"moduleType"}},{"kind":"Field","name":{"kind":"Name","value":"rank"}},{"kind":"Field","name":{"kind":"Name","value":"rowIndex"}},{"kind":"Field","name":{"kind":"Name","value":"searchId"}},{"kind":"Field","name":{"kind":"Name","value":"subTitle"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"infoActionPath"}},{"kind":"Field","name":{"kind":"Name","value":"feedIndex"}},{"kind":"Field","name":{"kind":"Name","value":"label"}}]}});

/**
 * image needs its own selection set because it is an object type; GraphQL rejects an object field
 * without one. The listing tile and the seller ad tile both spread this fragment, so a field added
 * here is fetched for both, and the inlined listing shapes in their four tile types must change
 * along with it.
 */
export const ModularFeedListingFragmentDoc = /* @__PURE__ */ createDocument<ModularFeedListingFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"modularFeedListing"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedListing"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"listingId"}},{"kind":"Field","name":{"kind":"Name","value":"conditionText"}},{"kind":"Field","name":{"kind":"Name","value":"flags"}},{"kind":"Field","name":{"kind":"Name","value":"image"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"height"}},{"kind":"Field","name":{"kind":"Name","value":"url"}},{"kind":"Field","name":{"kind":"Name","value":"width"}}]}},{"kind":"Field","name":{"kind":"Name","value":"isFirmPrice"}},{"kind":"Field","name":{"kind":"Name","value":"locationName"}},{"kind":"Field","name":{"kind":"Name","value":"price"}},{"kind":"Field","name":{"kind":"Name","value":"formattedPrice"}},{"kind":"Field","name":{"kind":"Name","value":"formattedOriginalPrice"}},{"kind":"Field","name":{"kind":"Name","value":"priceDropPercentage"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"vehicleMiles"}}]}});

/**
 * Its condition is the concrete ModularFeedTileListing, since listing is selected there and not on
 * the shared tile type. baseTileParams is spread at tile level, while modularFeedListing is spread
 * inside listing, because each fragment has to sit where its type condition can match. The array
 * holds the definitions for both names.
 */
export const ListingTileFragmentDoc = /* @__PURE__ */ createDocument<ListingTileFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"listingTile"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedTileListing"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"baseTileParams"}},{"kind":"Field","name":{"kind":"Name","value":"listing"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"modularFeedListing"}}]}}]}}, [BaseTileParamsFragmentDoc, ModularFeedListingFragmentDoc]);

/**
 * Only listingTile and moduleTileParams are spread directly, yet four documents are listed.
 * listingTile itself spreads baseTileParams and modularFeedListing, and GraphQL needs definitions
 * for indirectly used fragments as well. If listingTile gains another spread, its document belongs
 * in this array too. The order places each fragment after the ones it relies on.
 */
export const ModularListingTileFragmentDoc = /* @__PURE__ */ createDocument<ModularListingTileFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"modularListingTile"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedTileListing"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"listingTile"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"moduleTileParams"}}]}}, [BaseTileParamsFragmentDoc, ModularFeedListingFragmentDoc, ListingTileFragmentDoc, ModuleTileParamsFragmentDoc]);

/**
 * Reuses the same listing fragment as the ordinary listing tile, so both yield an identical
 * listing shape and can share rendering code. The sellerAd fields are written inline instead of
 * through a fragment, so they add no entry to the dependency array.
 */
export const SellerAdTileFragmentDoc = /* @__PURE__ */ createDocument<SellerAdTileFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"sellerAdTile"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedTileSellerAd"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"baseTileParams"}},{"kind":"Field","name":{"kind":"Name","value":"listing"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"modularFeedListing"}}]}},{"kind":"Field","name":{"kind":"Name","value":"sellerAd"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"ldAdId"}},{"kind":"Field","name":{"kind":"Name","value":"adId"}},{"kind":"Field","name":{"kind":"Name","value":"adExperimentId"}},{"kind":"Field","name":{"kind":"Name","value":"adNetwork"}},{"kind":"Field","name":{"kind":"Name","value":"adRequestId"}},{"kind":"Field","name":{"kind":"Name","value":"adTileType"}},{"kind":"Field","name":{"kind":"Name","value":"clickFeedbackUrl"}},{"kind":"Field","name":{"kind":"Name","value":"experimentDataHash"}},{"kind":"Field","name":{"kind":"Name","value":"impressionFeedbackUrl"}},{"kind":"Field","name":{"kind":"Name","value":"impressionUrls"}},{"kind":"Field","name":{"kind":"Name","value":"searchId"}}]}}]}}, [BaseTileParamsFragmentDoc, ModularFeedListingFragmentDoc]);

/**
 * Follows the same flattening as modularListingTile: two direct spreads, plus the two fragments
 * that sellerAdTile pulls in, give four entries. Dropping baseTileParams or modularFeedListing
 * from the array would leave a name used by sellerAdTile that this list no longer defines.
 */
export const ModularSellerAdTileFragmentDoc = /* @__PURE__ */ createDocument<ModularSellerAdTileFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"modularSellerAdTile"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedTileSellerAd"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"sellerAdTile"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"moduleTileParams"}}]}}, [BaseTileParamsFragmentDoc, ModularFeedListingFragmentDoc, SellerAdTileFragmentDoc, ModuleTileParamsFragmentDoc]);

/**
 * title is selected here and not in baseTileParams because that fragment covers all tile types,
 * and other tiles, such as the listing tile, carry their title in a nested object.
 */
export const BannerTileFragmentDoc = /* @__PURE__ */ createDocument<BannerTileFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"bannerTile"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedTileBanner"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"baseTileParams"}},{"kind":"Field","name":{"kind":"Name","value":"title"}}]}}, [BaseTileParamsFragmentDoc]);

/**
 * Spreading baseTileParams first and then adding own fields does not affect the result: GraphQL
 * merges both into one flat object, so tileId and title end up side by side, as
 * EmptyStateTileFragment shows.
 */
export const EmptyStateTileFragmentDoc = /* @__PURE__ */ createDocument<EmptyStateTileFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"emptyStateTile"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedTileEmptyState"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"baseTileParams"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"iconType"}}]}}, [BaseTileParamsFragmentDoc]);

/**
 * Selects the same fields as bannerTile but under a different type condition, so the two cannot be
 * swapped. When both are spread on one list of tiles, each contributes its fields only to tiles of
 * its own concrete type.
 */
export const SearchAlertTileFragmentDoc = /* @__PURE__ */ createDocument<SearchAlertTileFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"searchAlertTile"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedTileSearchAlert"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"baseTileParams"}},{"kind":"Field","name":{"kind":"Name","value":"title"}}]}}, [BaseTileParamsFragmentDoc]);
