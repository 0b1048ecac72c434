import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type GetPossibleUserInterestsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetPossibleUserInterestsQuery = { __typename?: 'Query', possibleUserInterests: { __typename?: 'PossibleUserInterests', interests: Array<{ __typename?: 'UserInterest', id: string, name: string | null, isSelected: boolean | null, order: number | null, categoryIds: Array<string> | null }> | null } | null };

export type SelectUserInterestsMutationVariables = Types.Exact<{
  input: Types.SelectUserInterestsInput;
}>;


export type SelectUserInterestsMutation = { __typename?: 'Mutation', selectUserInterests: boolean | null };

export const GetPossibleUserInterestsDocument = /* @__PURE__ */ createDocument<GetPossibleUserInterestsQuery, GetPossibleUserInterestsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetPossibleUserInterests"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"possibleUserInterests"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"interests"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"isSelected"}},{"kind":"Field","name":{"kind":"Name","value":"order"}},{"kind":"Field","name":{"kind":"Name","value":"categoryIds"}}]}}]}}]}});
export const useGetPossibleUserInterestsQuery = (options?: QueryOptions<GetPossibleUserInterestsQuery, GetPossibleUserInterestsQueryVariables>) =>
  useDocumentQuery(GetPossibleUserInterestsDocument, options);
export const useGetPossibleUserInterestsLazyQuery = (options?: LazyQueryOptions<GetPossibleUserInterestsQuery, GetPossibleUserInterestsQueryVariables>) =>
  useDocumentLazyQuery(GetPossibleUserInterestsDocument, options);

export const SelectUserInterestsDocument = /* @__PURE__ */ createDocument<SelectUserInterestsMutation, SelectUserInterestsMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SelectUserInterests"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"SelectUserInterestsInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"selectUserInterests"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}});
export const useSelectUserInterestsMutation = (options?: MutationOptions<SelectUserInterestsMutation, SelectUserInterestsMutationVariables>) =>
  useDocumentMutation(SelectUserInterestsDocument, options);