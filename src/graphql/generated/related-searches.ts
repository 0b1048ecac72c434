import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type RelatedSearchesQueryVariables = Types.Exact<{
  categoryId: Types.Scalars['String']['input'];
}>;


export type RelatedSearchesQuery = { __typename?: 'Query', relatedSearches: { __typename?: 'RelatedSearches', topics: Array<string> | null } | null };

export const RelatedSearchesDocument = /* @__PURE__ */ createDocument<RelatedSearchesQuery, RelatedSearchesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"RelatedSearches"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"categoryId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"relatedSearches"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"categoryId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"categoryId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"topics"}}]}}]}});
export const RELATED_SEARCH_TOPICS = RelatedSearchesDocument;
export const useRelatedSearchesQuery = (options: QueryOptions<RelatedSearchesQuery, RelatedSearchesQueryVariables>) =>
  useDocumentQuery(RelatedSearchesDocument, options);
export const useRelatedSearchesLazyQuery = (options?: LazyQueryOptions<RelatedSearchesQuery, RelatedSearchesQueryVariables>) =>
  useDocumentLazyQuery(RelatedSearchesDocument, options);