import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type AcknowledgeTakeoverMutationVariables = Types.Exact<{
  uuid: Types.Scalars['ID']['input'];
}>;


export type AcknowledgeTakeoverMutation = { __typename?: 'Mutation', acknowledgeTakeover: boolean | null };

export const AcknowledgeTakeoverDocument = /* @__PURE__ */ createDocument<AcknowledgeTakeoverMutation, AcknowledgeTakeoverMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AcknowledgeTakeover"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"uuid"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"acknowledgeTakeover"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"uuid"},"value":{"kind":"Variable","name":{"kind":"Name","value":"uuid"}}}]}]}});
export const ACKNOWLEDGE_TAKEOVER = AcknowledgeTakeoverDocument;
export const useAcknowledgeTakeoverMutation = (options?: MutationOptions<AcknowledgeTakeoverMutation, AcknowledgeTakeoverMutationVariables>) =>
  useDocumentMutation(AcknowledgeTakeoverDocument, options);