import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type StartAutosVerifiedCheckoutMutationVariables = Types.Exact<{
  input: Types.StartAutosVerifiedCheckoutInput;
}>;


export type StartAutosVerifiedCheckoutMutation = { __typename?: 'Mutation', startAutosVerifiedCheckout: { __typename?: 'AutosVerifiedCheckout', landingUrl: string | null } | null };

export const StartAutosVerifiedCheckoutDocument = /* @__PURE__ */ createDocument<StartAutosVerifiedCheckoutMutation, StartAutosVerifiedCheckoutMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"StartAutosVerifiedCheckout"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"StartAutosVerifiedCheckoutInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"startAutosVerifiedCheckout"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"landingUrl"}}]}}]}});
export const useStartAutosVerifiedCheckoutMutation = (options?: MutationOptions<StartAutosVerifiedCheckoutMutation, StartAutosVerifiedCheckoutMutationVariables>) =>
  useDocumentMutation(StartAutosVerifiedCheckoutDocument, options);