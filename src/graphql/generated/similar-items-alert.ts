import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type FetchListingDataQueryVariables = Types.Exact<{
  listingId: Types.Scalars['ID']['input'];
}>;


export type FetchListingDataQuery = { __typename?: 'Query', listing: { __typename?: 'Listing', id: string | null, listingId: string, title: string | null, state: Types.ListingState | null, photos: Array<{ __typename?: 'ListingPhoto', uuid: string | null, list: { __typename?: 'Image', url: string | null, height: number | null, width: number | null } | null }> | null, listingCategory: { __typename?: 'ListingCategory', id: string | null, categoryV2: { __typename?: 'CategoryV2', id: string | null } | null } | null } | null };

export type GetSimilarListingsAlertIdQueryVariables = Types.Exact<{
  listingId: Types.Scalars['String']['input'];
}>;


export type GetSimilarListingsAlertIdQuery = { __typename?: 'Query', similarListingAlert: { __typename?: 'SimilarListingAlert', id: string, alertId: string | null } | null };

export const FetchListingDataDocument = /* @__PURE__ */ createDocument<FetchListingDataQuery, FetchListingDataQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"FetchListingData"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"listing"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"listingId"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"photos"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"uuid"}},{"kind":"Field","name":{"kind":"Name","value":"list"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"url"}},{"kind":"Field","name":{"kind":"Name","value":"height"}},{"kind":"Field","name":{"kind":"Name","value":"width"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"state"}},{"kind":"Field","name":{"kind":"Name","value":"listingCategory"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"categoryV2"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}}]}}]}});
export const useFetchListingDataQuery = (options: QueryOptions<FetchListingDataQuery, FetchListingDataQueryVariables>) =>
  useDocumentQuery(FetchListingDataDocument, options);
export const useFetchListingDataLazyQuery = (options?: LazyQueryOptions<FetchListingDataQuery, FetchListingDataQueryVariables>) =>
  useDocumentLazyQuery(FetchListingDataDocument, options);

export const GetSimilarListingsAlertIdDocument = /* @__PURE__ */ createDocument<GetSimilarListingsAlertIdQuery, GetSimilarListingsAlertIdQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetSimilarListingsAlertId"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"similarListingAlert"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"alertId"}}]}}]}});
export const useGetSimilarListingsAlertIdQuery = (options: QueryOptions<GetSimilarListingsAlertIdQuery, GetSimilarListingsAlertIdQueryVariables>) =>
  useDocumentQuery(GetSimilarListingsAlertIdDocument, options);
export const useGetSimilarListingsAlertIdLazyQuery = (options?: LazyQueryOptions<GetSimilarListingsAlertIdQuery, GetSimilarListingsAlertIdQueryVariables>) =>
  useDocumentLazyQuery(GetSimilarListingsAlertIdDocument, options);