import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type BlockUserMutationVariables = Types.Exact<{
  userId: Types.Scalars['ID']['input'];
  source?: Types.InputMaybe<Types.BlockUserSource>;
}>;


export type BlockUserMutation = { __typename?: 'Mutation', blockUser: boolean | null };

export type UnblockUserMutationVariables = Types.Exact<{
  userId: Types.Scalars['ID']['input'];
}>;


export type UnblockUserMutation = { __typename?: 'Mutation', unblockUser: boolean | null };

export const BlockUserDocument = /* @__PURE__ */ createDocument<BlockUserMutation, BlockUserMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"BlockUser"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"userId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"source"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"BlockUserSource"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"blockUser"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"userId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"userId"}}},{"kind":"Argument","name":{"kind":"Name","value":"source"},"value":{"kind":"Variable","name":{"kind":"Name","value":"source"}}}]}]}});
export const useBlockUserMutation = (options?: MutationOptions<BlockUserMutation, BlockUserMutationVariables>) =>
  useDocumentMutation(BlockUserDocument, options);

export const UnblockUserDocument = /* @__PURE__ */ createDocument<UnblockUserMutation, UnblockUserMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UnblockUser"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"userId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"unblockUser"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"userId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"userId"}}}]}]}});
export const useUnblockUserMutation = (options?: MutationOptions<UnblockUserMutation, UnblockUserMutationVariables>) =>
  useDocumentMutation(UnblockUserDocument, options);