import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type MeetupSpotsQueryVariables = Types.Exact<{
  latitude: Types.Scalars['String']['input'];
  longitude: Types.Scalars['String']['input'];
}>;


export type MeetupSpotsQuery = { __typename?: 'Query', meetupSpots: Array<{ __typename?: 'MeetupSpot', spotId: string, spotType: string | null, name: string | null, address: string | null, placeId: string | null, placeType: string | null, distanceMiles: number | null, latitude: string | null, longitude: string | null }> | null };

export type GetMeetupStatusQueryVariables = Types.Exact<{
  buyerId: Types.Scalars['String']['input'];
  itemId: Types.Scalars['String']['input'];
}>;


export type GetMeetupStatusQuery = { __typename?: 'Query', getMeetupStatus: { __typename?: 'MeetupStatus', status: string | null, stateHash: string | null, id: string | null } | null };

export type SuggestMeetupMutationVariables = Types.Exact<{
  id: Types.Scalars['String']['input'];
  spotId: Types.Scalars['String']['input'];
  status: Types.Scalars['String']['input'];
  stateHash: Types.Scalars['String']['input'];
}>;


export type SuggestMeetupMutation = { __typename?: 'Mutation', suggestMeetupSpot: { __typename?: 'MeetupSuggestion', buyerId: string | null, itemId: string | null, stateHash: string | null, status: string | null } | null };

export type MeetupItemQueryVariables = Types.Exact<{
  itemId: Types.Scalars['Int']['input'];
}>;


export type MeetupItemQuery = { __typename?: 'Query', listing: { __typename?: 'Listing', id: string | null, listingId: string, locationDetails: { __typename?: 'ListingLocation', latitude: string | null, longitude: string | null } | null } | null };

export const MeetupSpotsDocument = /* @__PURE__ */ createDocument<MeetupSpotsQuery, MeetupSpotsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MeetupSpots"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"latitude"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"longitude"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"meetupSpots"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"location"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"lat"},"value":{"kind":"Variable","name":{"kind":"Name","value":"latitude"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"lon"},"value":{"kind":"Variable","name":{"kind":"Name","value":"longitude"}}}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"spotId"}},{"kind":"Field","name":{"kind":"Name","value":"spotType"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"address"}},{"kind":"Field","name":{"kind":"Name","value":"placeId"}},{"kind":"Field","name":{"kind":"Name","value":"placeType"}},{"kind":"Field","name":{"kind":"Name","value":"distanceMiles"}},{"kind":"Field","name":{"kind":"Name","value":"latitude"}},{"kind":"Field","name":{"kind":"Name","value":"longitude"}}]}}]}});
export const MEETUP_SPOTS = MeetupSpotsDocument;
export const useMeetupSpotsQuery = (options: QueryOptions<MeetupSpotsQuery, MeetupSpotsQueryVariables>) =>
  useDocumentQuery(MeetupSpotsDocument, options);
export const useMeetupSpotsLazyQuery = (options?: LazyQueryOptions<MeetupSpotsQuery, MeetupSpotsQueryVariables>) =>
  useDocumentLazyQuery(MeetupSpotsDocument, options);

export const GetMeetupStatusDocument = /* @__PURE__ */ createDocument<GetMeetupStatusQuery, GetMeetupStatusQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetMeetupStatus"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"buyerId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getMeetupStatus"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"buyerId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"buyerId"}}},{"kind":"Argument","name":{"kind":"Name","value":"itemId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"stateHash"}},{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}});
export const MEETUP_STATUS = GetMeetupStatusDocument;
export const useGetMeetupStatusQuery = (options: QueryOptions<GetMeetupStatusQuery, GetMeetupStatusQueryVariables>) =>
  useDocumentQuery(GetMeetupStatusDocument, options);
export const useGetMeetupStatusLazyQuery = (options?: LazyQueryOptions<GetMeetupStatusQuery, GetMeetupStatusQueryVariables>) =>
  useDocumentLazyQuery(GetMeetupStatusDocument, options);

export const SuggestMeetupDocument = /* @__PURE__ */ createDocument<SuggestMeetupMutation, SuggestMeetupMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SuggestMeetup"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"spotId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"status"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"stateHash"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"suggestMeetupSpot"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"args"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"spotId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"spotId"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"status"},"value":{"kind":"Variable","name":{"kind":"Name","value":"status"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"stateHash"},"value":{"kind":"Variable","name":{"kind":"Name","value":"stateHash"}}}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"buyerId"}},{"kind":"Field","name":{"kind":"Name","value":"itemId"}},{"kind":"Field","name":{"kind":"Name","value":"stateHash"}},{"kind":"Field","name":{"kind":"Name","value":"status"}}]}}]}});
export const MEETUP_SUGGESTION = SuggestMeetupDocument;
export const useSuggestMeetupMutation = (options?: MutationOptions<SuggestMeetupMutation, SuggestMeetupMutationVariables>) =>
  useDocumentMutation(SuggestMeetupDocument, options);

export const MeetupItemDocument = /* @__PURE__ */ createDocument<MeetupItemQuery, MeetupItemQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"MeetupItem"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"listing"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"itemId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"listingId"}},{"kind":"Field","name":{"kind":"Name","value":"locationDetails"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"latitude"}},{"kind":"Field","name":{"kind":"Name","value":"longitude"}}]}}]}}]}});
export const MEETUP_ITEM = MeetupItemDocument;
export const useMeetupItemQuery = (options: QueryOptions<MeetupItemQuery, MeetupItemQueryVariables>) =>
  useDocumentQuery(MeetupItemDocument, options);
export const useMeetupItemLazyQuery = (options?: LazyQueryOptions<MeetupItemQuery, MeetupItemQueryVariables>) =>
  useDocumentLazyQuery(MeetupItemDocument, options);