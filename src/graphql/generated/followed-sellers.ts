import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { BaseTileParamsFragmentDoc } from './feed-tiles';
import { ModularFeedListingFragmentDoc } from './feed-tiles';
import { ListingTileFragmentDoc } from './feed-tiles';
import { BannerTileFragmentDoc } from './feed-tiles';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type GetFollowedSellerListingsQueryVariables = Types.Exact<{
  includeBanner?: Types.InputMaybe<Types.Scalars['Boolean']['input']>;
  pageCursor?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type GetFollowedSellerListingsQuery = { __typename?: 'Query', followedSellerListings: { __typename?: 'SearchFeed', nextPageCursor: string | null, feedItems: Array<
      | { __typename?: 'ModularFeedTileBingAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileGoogleDisplayAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalDisplayAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileAdsPostXAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCustomNativeAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCommunityPost', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCoupon', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalEvent', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileListing', tileId: string, tileType: Types.ModularFeedTileType, listing: { __typename?: 'ModularFeedListing', listingId: string, conditionText: string | null, flags: Array<Types.ModularFeedListingFlags> | null, isFirmPrice: boolean | null, locationName: string | null, price: string | null, formattedPrice: string | null, formattedOriginalPrice: string | null, priceDropPercentage: number | null, title: string | null, vehicleMiles: string | null, image: { __typename?: 'Image', height: number | null, url: string | null, width: number | null } | null } | null }
      | { __typename?: 'ModularFeedTileSellerAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileBanner', tileId: string, tileType: Types.ModularFeedTileType, title: string | null }
      | { __typename?: 'ModularFeedTileEmptyState', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileSearchAlert', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileJob', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalNews', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileRental', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileThumbtackService', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileInHouseService', tileId: string, tileType: Types.ModularFeedTileType }
    > | null, feedPresentation: { __typename?: 'FeedPresentation', columnCount: number | null, showDetailsOnTiles: boolean | null } | null, searchData: { __typename?: 'FeedAnalyticsData', searchSessionId: string | null, searchPerformedEventUniqueId: string | null } | null } | null };

export const GetFollowedSellerListingsDocument = /* @__PURE__ */ createDocument<GetFollowedSellerListingsQuery, GetFollowedSellerListingsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetFollowedSellerListings"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"includeBanner"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"pageCursor"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"followedSellerListings"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"includeBanner"},"value":{"kind":"Variable","name":{"kind":"Name","value":"includeBanner"}}},{"kind":"Argument","name":{"kind":"Name","value":"pageCursor"},"value":{"kind":"Variable","name":{"kind":"Name","value":"pageCursor"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"feedItems"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"baseTileParams"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"listingTile"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"bannerTile"}}]}},{"kind":"Field","name":{"kind":"Name","value":"feedPresentation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"columnCount"}},{"kind":"Field","name":{"kind":"Name","value":"showDetailsOnTiles"}}]}},{"kind":"Field","name":{"kind":"Name","value":"searchData"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"searchSessionId"}},{"kind":"Field","name":{"kind":"Name","value":"searchPerformedEventUniqueId"}}]}},{"kind":"Field","name":{"kind":"Name","value":"nextPageCursor"}}]}}]}}, [BaseTileParamsFragmentDoc, ModularFeedListingFragmentDoc, ListingTileFragmentDoc, BannerTileFragmentDoc]);
export const useGetFollowedSellerListingsQuery = (options?: QueryOptions<GetFollowedSellerListingsQuery, GetFollowedSellerListingsQueryVariables>) =>
  useDocumentQuery(GetFollowedSellerListingsDocument, options);
export const useGetFollowedSellerListingsLazyQuery = (options?: LazyQueryOptions<GetFollowedSellerListingsQuery, GetFollowedSellerListingsQueryVariables>) =>
  useDocumentLazyQuery(GetFollowedSellerListingsDocument, options);