import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type SelfDeactivateMutationVariables = Types.Exact<{
  data: Types.CloseAccountInput;
}>;


export type SelfDeactivateMutation = { __typename?: 'Mutation', selfDeactivate: boolean | null };

export type SelfDeleteMutationVariables = Types.Exact<{
  input: Types.CloseAccountInput;
}>;


export type SelfDeleteMutation = { __typename?: 'Mutation', selfDelete: boolean | null };

export const SelfDeactivateDocument = /* @__PURE__ */ createDocument<SelfDeactivateMutation, SelfDeactivateMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SelfDeactivate"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"data"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"CloseAccountInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"selfDeactivate"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"Variable","name":{"kind":"Name","value":"data"}}}]}]}});
export const useSelfDeactivateMutation = (options?: MutationOptions<SelfDeactivateMutation, SelfDeactivateMutationVariables>) =>
  useDocumentMutation(SelfDeactivateDocument, options);

export const SelfDeleteDocument = /* @__PURE__ */ createDocument<SelfDeleteMutation, SelfDeleteMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SelfDelete"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"CloseAccountInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"selfDelete"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}});
export const useSelfDeleteMutation = (options?: MutationOptions<SelfDeleteMutation, SelfDeleteMutationVariables>) =>
  useDocumentMutation(SelfDeleteDocument, options);