import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type GetPossibleUserInterestsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetPossibleUserInterestsQuery = { __typename?: 'Query', possibleUserInterests: { __typename?: 'PossibleUserInterests', interests: Array<{ __typename?: 'UserInterest', id: string, name: string | null, isSelected: boolean | null, order: number | null, categoryIds: Array<string> | null }> | null } | null };

export const GetPossibleUserInterestsDocument = /* @__PURE__ */ createDocument<GetPossibleUserInterestsQuery, GetPossibleUserInterestsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetPossibleUserInterests"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"possibleUserInterests"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"interests"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"isSelected"}},{"kind":"Field","name":{"kind":"Name","value":"order"}},{"kind":"Field","name":{"kind":"Name","value":"categoryIds"}}]}}]}}]}});
export const useGetPossibleUserInterestsQuery = (options?: QueryOptions<GetPossibleUserInterestsQuery, GetPossibleUserInterestsQueryVariables>) =>
  useDocumentQuery(GetPossibleUserInterestsDocument, options);
export const useGetPossibleUserInterestsLazyQuery = (options?: LazyQueryOptions<GetPossibleUserInterestsQuery, GetPossibleUserInterestsQueryVariables>) =>
  useDocumentLazyQuery(GetPossibleUserInterestsDocument, options);