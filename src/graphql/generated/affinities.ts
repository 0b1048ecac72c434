import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type GetPreferencesAndAffinitiesQueryVariables = Types.Exact<{
  version: Types.Scalars['Int']['input'];
}>;


export type GetPreferencesAndAffinitiesQuery = { __typename?: 'Query', preferencesAndAffinities: { __typename?: 'PreferencesAndAffinities', affinities: Array<{ __typename?: 'UserAffinity', id: string, name: string, affinityOwner: string | null }> | null, userSelectedPreferences: Array<{ __typename?: 'UserAffinity', id: string, name: string, affinityOwner: string | null }> | null } | null };

export type DeleteUserAffinitiesMutationVariables = Types.Exact<{
  version: Types.Scalars['Int']['input'];
}>;


export type DeleteUserAffinitiesMutation = { __typename?: 'Mutation', deleteUserAffinities: boolean | null };

export type DeleteUserPreferencesMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type DeleteUserPreferencesMutation = { __typename?: 'Mutation', deleteUserPreferences: boolean | null };

export type ResetClassifiersMutationVariables = Types.Exact<{
  input: Types.ResetClassifiersInput;
}>;


export type ResetClassifiersMutation = { __typename?: 'Mutation', resetClassifiers: boolean | null };

export const GetPreferencesAndAffinitiesDocument = /* @__PURE__ */ createDocument<GetPreferencesAndAffinitiesQuery, GetPreferencesAndAffinitiesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetPreferencesAndAffinities"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"version"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"preferencesAndAffinities"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"version"},"value":{"kind":"Variable","name":{"kind":"Name","value":"version"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"affinities"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"affinityOwner"}}]}},{"kind":"Field","name":{"kind":"Name","value":"userSelectedPreferences"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"affinityOwner"}}]}}]}}]}});
export const useGetPreferencesAndAffinitiesQuery = (options: QueryOptions<GetPreferencesAndAffinitiesQuery, GetPreferencesAndAffinitiesQueryVariables>) =>
  useDocumentQuery(GetPreferencesAndAffinitiesDocument, options);
export const useGetPreferencesAndAffinitiesLazyQuery = (options?: LazyQueryOptions<GetPreferencesAndAffinitiesQuery, GetPreferencesAndAffinitiesQueryVariables>) =>
  useDocumentLazyQuery(GetPreferencesAndAffinitiesDocument, options);

export const DeleteUserAffinitiesDocument = /* @__PURE__ */ createDocument<DeleteUserAffinitiesMutation, DeleteUserAffinitiesMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DeleteUserAffinities"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"version"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteUserAffinities"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"version"},"value":{"kind":"Variable","name":{"kind":"Name","value":"version"}}}]}]}});
export const useDeleteUserAffinitiesMutation = (options?: MutationOptions<DeleteUserAffinitiesMutation, DeleteUserAffinitiesMutationVariables>) =>
  useDocumentMutation(DeleteUserAffinitiesDocument, options);

export const DeleteUserPreferencesDocument = /* @__PURE__ */ createDocument<DeleteUserPreferencesMutation, DeleteUserPreferencesMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DeleteUserPreferences"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteUserPreferences"}}]}});
export const useDeleteUserPreferencesMutation = (options?: MutationOptions<DeleteUserPreferencesMutation, DeleteUserPreferencesMutationVariables>) =>
  useDocumentMutation(DeleteUserPreferencesDocument, options);

export const ResetClassifiersDocument = /* @__PURE__ */ createDocument<ResetClassifiersMutation, ResetClassifiersMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ResetClassifiers"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ResetClassifiersInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"resetClassifiers"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}});
export const useResetClassifiersMutation = (options?: MutationOptions<ResetClassifiersMutation, ResetClassifiersMutationVariables>) =>
  useDocumentMutation(ResetClassifiersDocument, options);