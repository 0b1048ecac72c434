import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { useMutation } from '@apollo/client/react';
export type GetItemUpsellListDataQueryVariables = Types.Exact<{
  input: Types.ItemDetailMoreItemsInput;
}>;


export type GetItemUpsellListDataQuery = { __typename?: 'Query', itemDetailMoreItems: { __typename?: 'ItemDetailMoreItemsResponse', pageCursor: string | null, looseTiles: Array<
      | { __typename?: 'ModularFeedTileBingAd' }
      | { __typename?: 'ModularFeedTileGoogleDisplayAd' }
      | { __typename?: 'ModularFeedTileLocalDisplayAd' }
      | { __typename?: 'ModularFeedTileAdsPostXAd' }
      | { __typename?: 'ModularFeedTileCustomNativeAd' }
      | { __typename?: 'ModularFeedTileListing', moduleId: string | null, moduleRank: number | null, moduleType: string | null, tileId: string, tileType: Types.ModularFeedTileType, listing: { __typename?: 'ModularFeedListing', listingId: string, price: string | null, title: string | null, flags: Array<Types.ModularFeedListingFlags> | null, image: { __typename?: 'Image', height: number | null, url: string | null, width: number | null } | null } | null }
      | { __typename?: 'ModularFeedTileSellerAd' }
      | { __typename?: 'ModularFeedTileBanner', moduleId: string | null, moduleRank: number | null, moduleType: string | null, tileId: string, tileType: Types.ModularFeedTileType, title: string | null }
      | { __typename?: 'ModularFeedTileEmptyState' }
      | { __typename?: 'ModularFeedTileSearchAlert' }
      | { __typename?: 'ModularFeedTileCommunityPost' }
      | { __typename?: 'ModularFeedTileLocalEvent' }
      | { __typename?: 'ModularFeedTileLocalNews' }
      | { __typename?: 'ModularFeedTileJob' }
      | { __typename?: 'ModularFeedTileCoupon' }
      | { __typename?: 'ModularFeedTileRental' }
      | { __typename?: 'ModularFeedTileThumbtackService' }
      | { __typename?: 'ModularFeedTileInHouseService' }
    > | null } | null };

export type StartAutosVerifiedCheckoutMutationVariables = Types.Exact<{
  input: Types.StartAutosVerifiedCheckoutInput;
}>;


export type StartAutosVerifiedCheckoutMutation = { __typename?: 'Mutation', startAutosVerifiedCheckout: { __typename?: 'AutosVerifiedCheckout', landingUrl: string | null } | null };

export const GetItemUpsellListDataDocument = /* @__PURE__ */ createDocument<GetItemUpsellListDataQuery, GetItemUpsellListDataQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetItemUpsellListData"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ItemDetailMoreItemsInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"itemDetailMoreItems"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"pageCursor"}},{"kind":"Field","name":{"kind":"Name","value":"looseTiles"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedTileListing"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"listing"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"image"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"height"}},{"kind":"Field","name":{"kind":"Name","value":"url"}},{"kind":"Field","name":{"kind":"Name","value":"width"}}]}},{"kind":"Field","name":{"kind":"Name","value":"listingId"}},{"kind":"Field","name":{"kind":"Name","value":"price"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"flags"}}]}},{"kind":"Field","name":{"kind":"Name","value":"moduleId"}},{"kind":"Field","name":{"kind":"Name","value":"moduleRank"}},{"kind":"Field","name":{"kind":"Name","value":"moduleType"}},{"kind":"Field","name":{"kind":"Name","value":"tileId"}},{"kind":"Field","name":{"kind":"Name","value":"tileType"}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedTileBanner"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"moduleId"}},{"kind":"Field","name":{"kind":"Name","value":"moduleRank"}},{"kind":"Field","name":{"kind":"Name","value":"moduleType"}},{"kind":"Field","name":{"kind":"Name","value":"tileId"}},{"kind":"Field","name":{"kind":"Name","value":"tileType"}},{"kind":"Field","name":{"kind":"Name","value":"title"}}]}}]}}]}}]}});
export const useGetItemUpsellListDataQuery = (options: QueryOptions<GetItemUpsellListDataQuery, GetItemUpsellListDataQueryVariables>) =>
  useDocumentQuery(GetItemUpsellListDataDocument, options);
export const useGetItemUpsellListDataLazyQuery = (options?: LazyQueryOptions<GetItemUpsellListDataQuery, GetItemUpsellListDataQueryVariables>) =>
  useDocumentLazyQuery(GetItemUpsellListDataDocument, options);

export const StartAutosVerifiedCheckoutDocument = /* @__PURE__ */ createDocument<StartAutosVerifiedCheckoutMutation, StartAutosVerifiedCheckoutMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"StartAutosVerifiedCheckout"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"StartAutosVerifiedCheckoutInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"startAutosVerifiedCheckout"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"landingUrl"}}]}}]}});
export const useStartAutosVerifiedCheckoutMutation = (options?: useMutation.Options<StartAutosVerifiedCheckoutMutation, StartAutosVerifiedCheckoutMutationVariables>) =>
  useMutation(StartAutosVerifiedCheckoutDocument, options);