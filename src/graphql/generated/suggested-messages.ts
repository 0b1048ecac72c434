import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type SuggestedMessagesQueryVariables = Types.Exact<{
  itemId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
  listingId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
}>;


export type SuggestedMessagesQuery = { __typename?: 'Query', suggestedMessageForItem: { __typename?: 'SuggestedMessages', threadInfo: { __typename?: 'ThreadInfo', id: string } | null, suggestions: Array<{ __typename?: 'SuggestedMessage', id: string, text: string | null }> | null } | null };

export const SuggestedMessagesDocument = /* @__PURE__ */ createDocument<SuggestedMessagesQuery, SuggestedMessagesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"SuggestedMessages"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"suggestedMessageForItem"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"itemId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}}},{"kind":"Argument","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"threadInfo"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}},{"kind":"Field","name":{"kind":"Name","value":"suggestions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"text"}}]}}]}}]}});
export const GET_SUGGESTED_MESSAGES = SuggestedMessagesDocument;
export const useSuggestedMessagesQuery = (options?: QueryOptions<SuggestedMessagesQuery, SuggestedMessagesQueryVariables>) =>
  useDocumentQuery(SuggestedMessagesDocument, options);
export const useSuggestedMessagesLazyQuery = (options?: LazyQueryOptions<SuggestedMessagesQuery, SuggestedMessagesQueryVariables>) =>
  useDocumentLazyQuery(SuggestedMessagesDocument, options);