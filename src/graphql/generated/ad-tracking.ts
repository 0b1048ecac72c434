import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type TrackAdImpressionMutationVariables = Types.Exact<{
  impressionUrl: Types.Scalars['String']['input'];
}>;


export type TrackAdImpressionMutation = { __typename?: 'Mutation', trackAdImpression: boolean | null };

export type GetGooglePrefetchFeatureFlagQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetGooglePrefetchFeatureFlagQuery = { __typename?: 'Query', featureFlags: { __typename?: 'FeatureFlags', enableGoogleAdPrefetch: boolean | null } | null };

export const TrackAdImpressionDocument = /* @__PURE__ */ createDocument<TrackAdImpressionMutation, TrackAdImpressionMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"TrackAdImpression"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"impressionUrl"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"trackAdImpression"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"impressionUrl"},"value":{"kind":"Variable","name":{"kind":"Name","value":"impressionUrl"}}}]}]}});
export const TRACK_AD_IMPRESSION = TrackAdImpressionDocument;
export const useTrackAdImpressionMutation = (options?: MutationOptions<TrackAdImpressionMutation, TrackAdImpressionMutationVariables>) =>
  useDocumentMutation(TrackAdImpressionDocument, options);

export const GetGooglePrefetchFeatureFlagDocument = /* @__PURE__ */ createDocument<GetGooglePrefetchFeatureFlagQuery, GetGooglePrefetchFeatureFlagQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetGooglePrefetchFeatureFlag"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"featureFlags"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"enableGoogleAdPrefetch"}}]}}]}});
export const ENABLE_GOOGLE_AD_PREFETCH = GetGooglePrefetchFeatureFlagDocument;
export const useGetGooglePrefetchFeatureFlagQuery = (options?: QueryOptions<GetGooglePrefetchFeatureFlagQuery, GetGooglePrefetchFeatureFlagQueryVariables>) =>
  useDocumentQuery(GetGooglePrefetchFeatureFlagDocument, options);
export const useGetGooglePrefetchFeatureFlagLazyQuery = (options?: LazyQueryOptions<GetGooglePrefetchFeatureFlagQuery, GetGooglePrefetchFeatureFlagQueryVariables>) =>
  useDocumentLazyQuery(GetGooglePrefetchFeatureFlagDocument, options);