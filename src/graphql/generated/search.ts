import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type GetSearchSuggestionsQueryVariables = Types.Exact<{
  prefix: Types.Scalars['String']['input'];
  deliveryParam?: Types.InputMaybe<Types.Scalars['String']['input']>;
  vertical?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type GetSearchSuggestionsQuery = { __typename?: 'Query', suggestions: { __typename?: 'SearchSuggestions', prefix: string | null, suggestions: Array<{ __typename?: 'SearchSuggestion', type: string | null, label: string | null, subLabel: string | null, actionPath: string | null, preposition: string | null }> | null } | null };

export const GetSearchSuggestionsDocument = /* @__PURE__ */ createDocument<GetSearchSuggestionsQuery, GetSearchSuggestionsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetSearchSuggestions"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"prefix"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"deliveryParam"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"vertical"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"suggestions"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"prefix"},"value":{"kind":"Variable","name":{"kind":"Name","value":"prefix"}}},{"kind":"Argument","name":{"kind":"Name","value":"deliveryParam"},"value":{"kind":"Variable","name":{"kind":"Name","value":"deliveryParam"}}},{"kind":"Argument","name":{"kind":"Name","value":"vertical"},"value":{"kind":"Variable","name":{"kind":"Name","value":"vertical"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"prefix"}},{"kind":"Field","name":{"kind":"Name","value":"suggestions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"subLabel"}},{"kind":"Field","name":{"kind":"Name","value":"actionPath"}},{"kind":"Field","name":{"kind":"Name","value":"preposition"}}]}}]}}]}});
export const GET_SEARCH_SUGGESTIONS = GetSearchSuggestionsDocument;
export const useGetSearchSuggestionsQuery = (options: QueryOptions<GetSearchSuggestionsQuery, GetSearchSuggestionsQueryVariables>) =>
  useDocumentQuery(GetSearchSuggestionsDocument, options);
export const useGetSearchSuggestionsLazyQuery = (options?: LazyQueryOptions<GetSearchSuggestionsQuery, GetSearchSuggestionsQueryVariables>) =>
  useDocumentLazyQuery(GetSearchSuggestionsDocument, options);