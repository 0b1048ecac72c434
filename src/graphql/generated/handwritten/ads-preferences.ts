import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type SetDoNotSellMyDataMutationVariables = Types.Exact<{
  active: Types.Scalars['Boolean']['input'];
}>;


export type SetDoNotSellMyDataMutation = { __typename?: 'Mutation', setUserFlagDoNotSellMyData: { __typename?: 'UserFlagResponse', active: boolean | null } | null };

export type SetDoNotUsePpidMutationVariables = Types.Exact<{
  active: Types.Scalars['Boolean']['input'];
}>;


export type SetDoNotUsePpidMutation = { __typename?: 'Mutation', setUserFlagDoNotUsePPID: { __typename?: 'UserFlagResponse', active: boolean | null } | null };

export const SET_DO_NOT_SELL_MY_DATA_MUTATION = /* @__PURE__ */ createDocument<SetDoNotSellMyDataMutation, SetDoNotSellMyDataMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SetDoNotSellMyData"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"active"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"setUserFlagDoNotSellMyData"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"active"},"value":{"kind":"Variable","name":{"kind":"Name","value":"active"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"active"}}]}}]}});
export const useSetDoNotSellMyDataMutation = (options?: MutationOptions<SetDoNotSellMyDataMutation, SetDoNotSellMyDataMutationVariables>) =>
  useDocumentMutation(SET_DO_NOT_SELL_MY_DATA_MUTATION, options);

export const SET_DO_NOT_USE_PPID_MUTATION = /* @__PURE__ */ createDocument<SetDoNotUsePpidMutation, SetDoNotUsePpidMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SetDoNotUsePpid"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"active"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"setUserFlagDoNotUsePPID"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"active"},"value":{"kind":"Variable","name":{"kind":"Name","value":"active"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"active"}}]}}]}});
export const useSetDoNotUsePpidMutation = (options?: MutationOptions<SetDoNotUsePpidMutation, SetDoNotUsePpidMutationVariables>) =>
  useDocumentMutation(SET_DO_NOT_USE_PPID_MUTATION, options);