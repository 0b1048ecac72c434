import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type GetSearchSuggestionsQueryVariables = Types.Exact<{
  prefix: Types.Scalars['String']['input'];
  deliveryParam?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type GetSearchSuggestionsQuery = { __typename?: 'Query', suggestions: { __typename?: 'SearchSuggestions', prefix: string | null, suggestions: Array<{ __typename?: 'SearchSuggestion', type: string | null, label: string | null, actionPath: string | null, subLabel: string | null, preposition: string | null }> | null } | null };

export type RelatedSearchesQueryVariables = Types.Exact<{
  categoryId: Types.Scalars['String']['input'];
}>;


export type RelatedSearchesQuery = { __typename?: 'Query', relatedSearches: { __typename?: 'RelatedSearches', topics: Array<string> | null } | null };

export const GET_SEARCH_SUGGESTIONS = /* @__PURE__ */ createDocument<GetSearchSuggestionsQuery, GetSearchSuggestionsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetSearchSuggestions"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"prefix"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"deliveryParam"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"suggestions"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"prefix"},"value":{"kind":"Variable","name":{"kind":"Name","value":"prefix"}}},{"kind":"Argument","name":{"kind":"Name","value":"deliveryParam"},"value":{"kind":"Variable","name":{"kind":"Name","value":"deliveryParam"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"prefix"}},{"kind":"Field","name":{"kind":"Name","value":"suggestions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"actionPath"}},{"kind":"Field","name":{"kind":"Name","value":"subLabel"}},{"kind":"Field","name":{"kind":"Name","value":"preposition"}}]}}]}}]}});
export const useGetSearchSuggestionsQuery = (options: QueryOptions<GetSearchSuggestionsQuery, GetSearchSuggestionsQueryVariables>) =>
  useDocumentQuery(GET_SEARCH_SUGGESTIONS, options);
export const useGetSearchSuggestionsLazyQuery = (options?: LazyQueryOptions<GetSearchSuggestionsQuery, GetSearchSuggestionsQueryVariables>) =>
  useDocumentLazyQuery(GET_SEARCH_SUGGESTIONS, options);

export const RELATED_SEARCH_TOPICS = /* @__PURE__ */ createDocument<RelatedSearchesQuery, RelatedSearchesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"RelatedSearches"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"categoryId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"relatedSearches"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"categoryId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"categoryId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"topics"}}]}}]}});
export const useRelatedSearchesQuery = (options: QueryOptions<RelatedSearchesQuery, RelatedSearchesQueryVariables>) =>
  useDocumentQuery(RELATED_SEARCH_TOPICS, options);
export const useRelatedSearchesLazyQuery = (options?: LazyQueryOptions<RelatedSearchesQuery, RelatedSearchesQueryVariables>) =>
  useDocumentLazyQuery(RELATED_SEARCH_TOPICS, options);