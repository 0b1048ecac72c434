import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type CategoryTaxonomyFragment = { __typename?: 'CategoryTaxonomy', children: Array<{ __typename?: 'CategoryTaxonomyNode', id: string, currentLevelId: string | null, level: number | null, label: string | null, order: number | null, path: string | null, children: Array<{ __typename?: 'CategoryTaxonomyNode', id: string, currentLevelId: string | null, level: number | null, label: string | null, order: number | null, path: string | null, children: Array<{ __typename?: 'CategoryTaxonomyNode', id: string, currentLevelId: string | null, level: number | null, label: string | null, order: number | null, path: string | null }> | null }> | null }> | null };

export type GetCategoryTaxonomyQueryVariables = Types.Exact<{
  input?: Types.InputMaybe<Types.GetTaxonomyInput>;
}>;


export type GetCategoryTaxonomyQuery = { __typename?: 'Query', getTaxonomy: { __typename?: 'CategoryTaxonomy', children: Array<{ __typename?: 'CategoryTaxonomyNode', id: string, currentLevelId: string | null, level: number | null, label: string | null, order: number | null, path: string | null, children: Array<{ __typename?: 'CategoryTaxonomyNode', id: string, currentLevelId: string | null, level: number | null, label: string | null, order: number | null, path: string | null, children: Array<{ __typename?: 'CategoryTaxonomyNode', id: string, currentLevelId: string | null, level: number | null, label: string | null, order: number | null, path: string | null }> | null }> | null }> | null } | null };

export type ConfigsFragment = { __typename?: 'ConfigList', analytics: { __typename?: 'AnalyticsConfig', shouldLogSampledEvents: boolean | null } | null };

export type GetAppConfigsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetAppConfigsQuery = { __typename?: 'Query', configs: { __typename?: 'ConfigList', analytics: { __typename?: 'AnalyticsConfig', shouldLogSampledEvents: boolean | null } | null } | null };

export type SystemMessagesFragment = { __typename?: 'SystemMessageResponse', takeover: { __typename?: 'SystemMessageTakeover', uuid: string, takeoverActionPath: string | null, takeoverType: string | null, dismissible: boolean | null } | null };

export type GetSystemMessagesQueryVariables = Types.Exact<{
  hasAuthTokens: Types.Scalars['Boolean']['input'];
}>;


export type GetSystemMessagesQuery = { __typename?: 'Query', systemMessages?: { __typename?: 'SystemMessageResponse', takeover: { __typename?: 'SystemMessageTakeover', uuid: string, takeoverActionPath: string | null, takeoverType: string | null, dismissible: boolean | null } | null } | null };

export type UserContextFragment = { __typename?: 'UserContextResponse', userContext: Array<{ __typename?: 'KeyValue', key: string | null, value: string | null }> | null };

export type FtueDictionaryFragment = { __typename?: 'FeatureSettings', isFirstTimePoster: boolean | null, isFirstTimeUser: boolean | null, jobsBannersOff: boolean | null, jobsTakeOversOff: boolean | null, premiumBannersOff: boolean | null, premiumTakeOversOff: boolean | null, promotedTakeOversOff: boolean | null };

export type FtueDictionaryQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type FtueDictionaryQuery = { __typename?: 'Query', ftueDictionary: { __typename?: 'FeatureSettings', isFirstTimePoster: boolean | null, isFirstTimeUser: boolean | null, jobsBannersOff: boolean | null, jobsTakeOversOff: boolean | null, premiumBannersOff: boolean | null, premiumTakeOversOff: boolean | null, promotedTakeOversOff: boolean | null } | null };

export type GetUserContextQueryVariables = Types.Exact<{
  input?: Types.InputMaybe<Types.UserContextInput>;
}>;


export type GetUserContextQuery = { __typename?: 'Query', userContext: { __typename?: 'UserContextResponse', userContext: Array<{ __typename?: 'KeyValue', key: string | null, value: string | null }> | null } | null };

export type GetAppStateQueryVariables = Types.Exact<{
  hasAuthTokens: Types.Scalars['Boolean']['input'];
  appVersion: Types.Scalars['String']['input'];
  categoryTaxonomyInput?: Types.InputMaybe<Types.GetTaxonomyInput>;
  shouldBlockRender: Types.Scalars['Boolean']['input'];
  userContextInput?: Types.InputMaybe<Types.UserContextInput>;
}>;


export type GetAppStateQuery = { __typename?: 'Query', configs: { __typename?: 'ConfigList', analytics: { __typename?: 'AnalyticsConfig', shouldLogSampledEvents: boolean | null } | null } | null, updateApp: { __typename?: 'AppUpdate', updateType: string | null, appStoreUrl: string | null, playStoreUrl: string | null } | null, systemMessages?: { __typename?: 'SystemMessageResponse', takeover: { __typename?: 'SystemMessageTakeover', uuid: string, takeoverActionPath: string | null, takeoverType: string | null, dismissible: boolean | null } | null } | null, userContext: { __typename?: 'UserContextResponse', userContext: Array<{ __typename?: 'KeyValue', key: string | null, value: string | null }> | null } | null, ftueDictionary: { __typename?: 'FeatureSettings', isFirstTimePoster: boolean | null, isFirstTimeUser: boolean | null, jobsBannersOff: boolean | null, jobsTakeOversOff: boolean | null, premiumBannersOff: boolean | null, premiumTakeOversOff: boolean | null, promotedTakeOversOff: boolean | null } | null, getTaxonomy?: { __typename?: 'CategoryTaxonomy', children: Array<{ __typename?: 'CategoryTaxonomyNode', id: string, currentLevelId: string | null, level: number | null, label: string | null, order: number | null, path: string | null, children: Array<{ __typename?: 'CategoryTaxonomyNode', id: string, currentLevelId: string | null, level: number | null, label: string | null, order: number | null, path: string | null, children: Array<{ __typename?: 'CategoryTaxonomyNode', id: string, currentLevelId: string | null, level: number | null, label: string | null, order: number | null, path: string | null }> | null }> | null }> | null } | null };

export const CategoryTaxonomyFragmentDoc = /* @__PURE__ */ createDocument<CategoryTaxonomyFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"categoryTaxonomy"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"CategoryTaxonomy"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"children"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"currentLevelId"}},{"kind":"Field","name":{"kind":"Name","value":"level"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"order"}},{"kind":"Field","name":{"kind":"Name","value":"path"}},{"kind":"Field","name":{"kind":"Name","value":"children"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"currentLevelId"}},{"kind":"Field","name":{"kind":"Name","value":"level"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"order"}},{"kind":"Field","name":{"kind":"Name","value":"path"}},{"kind":"Field","name":{"kind":"Name","value":"children"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"currentLevelId"}},{"kind":"Field","name":{"kind":"Name","value":"level"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"order"}},{"kind":"Field","name":{"kind":"Name","value":"path"}}]}}]}}]}}]}});

export const GetCategoryTaxonomyDocument = /* @__PURE__ */ createDocument<GetCategoryTaxonomyQuery, GetCategoryTaxonomyQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetCategoryTaxonomy"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"GetTaxonomyInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getTaxonomy"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"categoryTaxonomy"}}]}}]}}, [CategoryTaxonomyFragmentDoc]);
export const useGetCategoryTaxonomyQuery = (options?: QueryOptions<GetCategoryTaxonomyQuery, GetCategoryTaxonomyQueryVariables>) =>
  useDocumentQuery(GetCategoryTaxonomyDocument, options);
export const useGetCategoryTaxonomyLazyQuery = (options?: LazyQueryOptions<GetCategoryTaxonomyQuery, GetCategoryTaxonomyQueryVariables>) =>
  useDocumentLazyQuery(GetCategoryTaxonomyDocument, options);

export const ConfigsFragmentDoc = /* @__PURE__ */ createDocument<ConfigsFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"configs"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ConfigList"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"analytics"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"shouldLogSampledEvents"}}]}}]}});

export const GetAppConfigsDocument = /* @__PURE__ */ createDocument<GetAppConfigsQuery, GetAppConfigsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetAppConfigs"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"configs"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"configs"}}]}}]}}, [ConfigsFragmentDoc]);
export const useGetAppConfigsQuery = (options?: QueryOptions<GetAppConfigsQuery, GetAppConfigsQueryVariables>) =>
  useDocumentQuery(GetAppConfigsDocument, options);
export const useGetAppConfigsLazyQuery = (options?: LazyQueryOptions<GetAppConfigsQuery, GetAppConfigsQueryVariables>) =>
  useDocumentLazyQuery(GetAppConfigsDocument, options);

export const SystemMessagesFragmentDoc = /* @__PURE__ */ createDocument<SystemMessagesFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"systemMessages"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"SystemMessageResponse"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"takeover"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"uuid"}},{"kind":"Field","name":{"kind":"Name","value":"takeoverActionPath"}},{"kind":"Field","name":{"kind":"Name","value":"takeoverType"}},{"kind":"Field","name":{"kind":"Name","value":"dismissible"}}]}}]}});

export const GetSystemMessagesDocument = /* @__PURE__ */ createDocument<GetSystemMessagesQuery, GetSystemMessagesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetSystemMessages"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"hasAuthTokens"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"systemMessages"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"include"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"if"},"value":{"kind":"Variable","name":{"kind":"Name","value":"hasAuthTokens"}}}]}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"systemMessages"}}]}}]}}, [SystemMessagesFragmentDoc]);
export const useGetSystemMessagesQuery = (options: QueryOptions<GetSystemMessagesQuery, GetSystemMessagesQueryVariables>) =>
  useDocumentQuery(GetSystemMessagesDocument, options);
export const useGetSystemMessagesLazyQuery = (options?: LazyQueryOptions<GetSystemMessagesQuery, GetSystemMessagesQueryVariables>) =>
  useDocumentLazyQuery(GetSystemMessagesDocument, options);

export const UserContextFragmentDoc = /* @__PURE__ */ createDocument<UserContextFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"userContext"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"UserContextResponse"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userContext"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"key"}},{"kind":"Field","name":{"kind":"Name","value":"value"}}]}}]}});

export const FtueDictionaryFragmentDoc = /* @__PURE__ */ createDocument<FtueDictionaryFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"ftueDictionary"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"FeatureSettings"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isFirstTimePoster"}},{"kind":"Field","name":{"kind":"Name","value":"isFirstTimeUser"}},{"kind":"Field","name":{"kind":"Name","value":"jobsBannersOff"}},{"kind":"Field","name":{"kind":"Name","value":"jobsTakeOversOff"}},{"kind":"Field","name":{"kind":"Name","value":"premiumBannersOff"}},{"kind":"Field","name":{"kind":"Name","value":"premiumTakeOversOff"}},{"kind":"Field","name":{"kind":"Name","value":"promotedTakeOversOff"}}]}});

export const FtueDictionaryDocument = /* @__PURE__ */ createDocument<FtueDictionaryQuery, FtueDictionaryQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"FtueDictionary"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"ftueDictionary"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ftueDictionary"}}]}}]}}, [FtueDictionaryFragmentDoc]);
export const useFtueDictionaryQuery = (options?: QueryOptions<FtueDictionaryQuery, FtueDictionaryQueryVariables>) =>
  useDocumentQuery(FtueDictionaryDocument, options);
export const useFtueDictionaryLazyQuery = (options?: LazyQueryOptions<FtueDictionaryQuery, FtueDictionaryQueryVariables>) =>
  useDocumentLazyQuery(FtueDictionaryDocument, options);

export const GetUserContextDocument = /* @__PURE__ */ createDocument<GetUserContextQuery, GetUserContextQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetUserContext"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"UserContextInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userContext"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"userContext"}}]}}]}}, [UserContextFragmentDoc]);
export const useGetUserContextQuery = (options?: QueryOptions<GetUserContextQuery, GetUserContextQueryVariables>) =>
  useDocumentQuery(GetUserContextDocument, options);
export const useGetUserContextLazyQuery = (options?: LazyQueryOptions<GetUserContextQuery, GetUserContextQueryVariables>) =>
  useDocumentLazyQuery(GetUserContextDocument, options);

export const GetAppStateDocument = /* @__PURE__ */ createDocument<GetAppStateQuery, GetAppStateQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetAppState"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"hasAuthTokens"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"appVersion"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"categoryTaxonomyInput"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"GetTaxonomyInput"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"shouldBlockRender"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"userContextInput"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"UserContextInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"configs"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"configs"}}]}},{"kind":"Field","name":{"kind":"Name","value":"updateApp"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"appVersion"},"value":{"kind":"Variable","name":{"kind":"Name","value":"appVersion"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateType"}},{"kind":"Field","name":{"kind":"Name","value":"appStoreUrl"}},{"kind":"Field","name":{"kind":"Name","value":"playStoreUrl"}}]}},{"kind":"Field","name":{"kind":"Name","value":"systemMessages"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"include"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"if"},"value":{"kind":"Variable","name":{"kind":"Name","value":"hasAuthTokens"}}}]}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"systemMessages"}}]}},{"kind":"Field","name":{"kind":"Name","value":"userContext"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"userContextInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"userContext"}}]}},{"kind":"Field","name":{"kind":"Name","value":"ftueDictionary"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ftueDictionary"}}]}},{"kind":"Field","name":{"kind":"Name","value":"getTaxonomy"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"categoryTaxonomyInput"}}}],"directives":[{"kind":"Directive","name":{"kind":"Name","value":"skip"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"if"},"value":{"kind":"Variable","name":{"kind":"Name","value":"shouldBlockRender"}}}]}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"categoryTaxonomy"}}]}}]}}, [ConfigsFragmentDoc, SystemMessagesFragmentDoc, UserContextFragmentDoc, FtueDictionaryFragmentDoc, CategoryTaxonomyFragmentDoc]);
export const useGetAppStateQuery = (options: QueryOptions<GetAppStateQuery, GetAppStateQueryVariables>) =>
  useDocumentQuery(GetAppStateDocument, options);
export const useGetAppStateLazyQuery = (options?: LazyQueryOptions<GetAppStateQuery, GetAppStateQueryVariables>) =>
  useDocumentLazyQuery(GetAppStateDocument, options);