import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type PrivacyStatesFragment = { __typename?: 'PrivacyStateDetails', privacyStates: Array<{ __typename?: 'PrivacyState', key: string | null, values: { __typename?: 'PrivacyStateRules', stateCode: string | null, modified: string | null, modifiedBy: string | null, rightToOptOutOfSales: { __typename?: 'PrivacyRule', effectiveDate: string | null } | null, universalOptOut: { __typename?: 'PrivacyRule', effectiveDate: string | null } | null } | null }> | null };

export type GetAdsPreferencesQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetAdsPreferencesQuery = { __typename?: 'Query', userFlagDoNotSellMyData: { __typename?: 'UserFlagResponse', active: boolean | null } | null, userFlagDoNotUsePPID: { __typename?: 'UserFlagResponse', active: boolean | null } | null, privacyStateDetails: { __typename?: 'PrivacyStateDetails', privacyStates: Array<{ __typename?: 'PrivacyState', key: string | null, values: { __typename?: 'PrivacyStateRules', stateCode: string | null, modified: string | null, modifiedBy: string | null, rightToOptOutOfSales: { __typename?: 'PrivacyRule', effectiveDate: string | null } | null, universalOptOut: { __typename?: 'PrivacyRule', effectiveDate: string | null } | null } | null }> | null } | null };

export type GetPrivacyStatesQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetPrivacyStatesQuery = { __typename?: 'Query', privacyStateDetails: { __typename?: 'PrivacyStateDetails', privacyStates: Array<{ __typename?: 'PrivacyState', key: string | null, values: { __typename?: 'PrivacyStateRules', stateCode: string | null, modified: string | null, modifiedBy: string | null, rightToOptOutOfSales: { __typename?: 'PrivacyRule', effectiveDate: string | null } | null, universalOptOut: { __typename?: 'PrivacyRule', effectiveDate: string | null } | null } | null }> | null } | null };

export type GetUserLocationWithIdQueryVariables = Types.Exact<{
  input: Types.UserLocationWithIdInput;
}>;


export type GetUserLocationWithIdQuery = { __typename?: 'Query', userLocationWithId: { __typename?: 'ApproximateLocation', state: string | null } | null };

export type GetUserApproximateLocationQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetUserApproximateLocationQuery = { __typename?: 'Query', userApproximateLocation: { __typename?: 'ApproximateLocation', state: string | null, latitude: number | null, longitude: number | null } | null };

export type SetUserFlagDoNotSellMyDataMutationVariables = Types.Exact<{
  input: Types.UserFlagInput;
}>;


export type SetUserFlagDoNotSellMyDataMutation = { __typename?: 'Mutation', setUserFlagDoNotSellMyData: { __typename?: 'UserFlagResponse', active: boolean | null } | null };

export type SetUserFlagDoNotUsePpidMutationVariables = Types.Exact<{
  input: Types.UserFlagInput;
}>;


export type SetUserFlagDoNotUsePpidMutation = { __typename?: 'Mutation', setUserFlagDoNotUsePPID: { __typename?: 'UserFlagResponse', active: boolean | null } | null };

export const PrivacyStatesFragmentDoc = /* @__PURE__ */ createDocument<PrivacyStatesFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"privacyStates"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"PrivacyStateDetails"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"privacyStates"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"key"}},{"kind":"Field","name":{"kind":"Name","value":"values"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"stateCode"}},{"kind":"Field","name":{"kind":"Name","value":"rightToOptOutOfSales"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"effectiveDate"}}]}},{"kind":"Field","name":{"kind":"Name","value":"universalOptOut"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"effectiveDate"}}]}},{"kind":"Field","name":{"kind":"Name","value":"modified"}},{"kind":"Field","name":{"kind":"Name","value":"modifiedBy"}}]}}]}}]}});

export const GetAdsPreferencesDocument = /* @__PURE__ */ createDocument<GetAdsPreferencesQuery, GetAdsPreferencesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetAdsPreferences"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userFlagDoNotSellMyData"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"active"}}]}},{"kind":"Field","name":{"kind":"Name","value":"userFlagDoNotUsePPID"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"active"}}]}},{"kind":"Field","name":{"kind":"Name","value":"privacyStateDetails"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"privacyStates"}}]}}]}}, [PrivacyStatesFragmentDoc]);
export const useGetAdsPreferencesQuery = (options?: QueryOptions<GetAdsPreferencesQuery, GetAdsPreferencesQueryVariables>) =>
  useDocumentQuery(GetAdsPreferencesDocument, options);
export const useGetAdsPreferencesLazyQuery = (options?: LazyQueryOptions<GetAdsPreferencesQuery, GetAdsPreferencesQueryVariables>) =>
  useDocumentLazyQuery(GetAdsPreferencesDocument, options);

export const GetPrivacyStatesDocument = /* @__PURE__ */ createDocument<GetPrivacyStatesQuery, GetPrivacyStatesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetPrivacyStates"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"privacyStateDetails"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"privacyStates"}}]}}]}}, [PrivacyStatesFragmentDoc]);
export const useGetPrivacyStatesQuery = (options?: QueryOptions<GetPrivacyStatesQuery, GetPrivacyStatesQueryVariables>) =>
  useDocumentQuery(GetPrivacyStatesDocument, options);
export const useGetPrivacyStatesLazyQuery = (options?: LazyQueryOptions<GetPrivacyStatesQuery, GetPrivacyStatesQueryVariables>) =>
  useDocumentLazyQuery(GetPrivacyStatesDocument, options);

export const GetUserLocationWithIdDocument = /* @__PURE__ */ createDocument<GetUserLocationWithIdQuery, GetUserLocationWithIdQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetUserLocationWithId"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UserLocationWithIdInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userLocationWithId"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"state"}}]}}]}});
export const useGetUserLocationWithIdQuery = (options: QueryOptions<GetUserLocationWithIdQuery, GetUserLocationWithIdQueryVariables>) =>
  useDocumentQuery(GetUserLocationWithIdDocument, options);
export const useGetUserLocationWithIdLazyQuery = (options?: LazyQueryOptions<GetUserLocationWithIdQuery, GetUserLocationWithIdQueryVariables>) =>
  useDocumentLazyQuery(GetUserLocationWithIdDocument, options);

export const GetUserApproximateLocationDocument = /* @__PURE__ */ createDocument<GetUserApproximateLocationQuery, GetUserApproximateLocationQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetUserApproximateLocation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userApproximateLocation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"state"}},{"kind":"Field","name":{"kind":"Name","value":"latitude"}},{"kind":"Field","name":{"kind":"Name","value":"longitude"}}]}}]}});
export const useGetUserApproximateLocationQuery = (options?: QueryOptions<GetUserApproximateLocationQuery, GetUserApproximateLocationQueryVariables>) =>
  useDocumentQuery(GetUserApproximateLocationDocument, options);
export const useGetUserApproximateLocationLazyQuery = (options?: LazyQueryOptions<GetUserApproximateLocationQuery, GetUserApproximateLocationQueryVariables>) =>
  useDocumentLazyQuery(GetUserApproximateLocationDocument, options);

export const SetUserFlagDoNotSellMyDataDocument = /* @__PURE__ */ createDocument<SetUserFlagDoNotSellMyDataMutation, SetUserFlagDoNotSellMyDataMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SetUserFlagDoNotSellMyData"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UserFlagInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"setUserFlagDoNotSellMyData"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"active"}}]}}]}});
export const useSetUserFlagDoNotSellMyDataMutation = (options?: MutationOptions<SetUserFlagDoNotSellMyDataMutation, SetUserFlagDoNotSellMyDataMutationVariables>) =>
  useDocumentMutation(SetUserFlagDoNotSellMyDataDocument, options);

export const SetUserFlagDoNotUsePpidDocument = /* @__PURE__ */ createDocument<SetUserFlagDoNotUsePpidMutation, SetUserFlagDoNotUsePpidMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SetUserFlagDoNotUsePpid"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UserFlagInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"setUserFlagDoNotUsePPID"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"active"}}]}}]}});
export const useSetUserFlagDoNotUsePpidMutation = (options?: MutationOptions<SetUserFlagDoNotUsePpidMutation, SetUserFlagDoNotUsePpidMutationVariables>) =>
  useDocumentMutation(SetUserFlagDoNotUsePpidDocument, options);