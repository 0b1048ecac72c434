import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type ResetPasswordMutationVariables = Types.Exact<{
  email: Types.Scalars['String']['input'];
}>;


export type ResetPasswordMutation = { __typename?: 'Mutation', resetPassword: boolean | null };

export type ResetPasswordConfirmMutationVariables = Types.Exact<{
  password: Types.Scalars['String']['input'];
  confirmationToken: Types.Scalars['String']['input'];
}>;


export type ResetPasswordConfirmMutation = { __typename?: 'Mutation', resetPasswordConfirm: boolean | null };

export type RequestMultifactorCodeMutationVariables = Types.Exact<{
  email: Types.Scalars['String']['input'];
  password: Types.Scalars['String']['input'];
}>;


export type RequestMultifactorCodeMutation = { __typename?: 'Mutation', requestMultifactorCode: { __typename?: 'MultifactorCode', mfaReferenceId: string, mfaType: string, description: string | null } | null };

export type MultifactorLoginMutationVariables = Types.Exact<{
  email: Types.Scalars['String']['input'];
  password: Types.Scalars['String']['input'];
  code: Types.Scalars['String']['input'];
  referenceId: Types.Scalars['String']['input'];
  type: Types.Scalars['String']['input'];
}>;


export type MultifactorLoginMutation = { __typename?: 'Mutation', multifactorLogin: { __typename?: 'LoginSession', id: number, jwtToken: string, refreshToken: string, djangoToken: string } | null };

export const ResetPasswordDocument = /* @__PURE__ */ createDocument<ResetPasswordMutation, ResetPasswordMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ResetPassword"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"resetPassword"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}}]}]}});
export const RESET_PASSWORD_MUTATION = ResetPasswordDocument;
export const useResetPasswordMutation = (options?: MutationOptions<ResetPasswordMutation, ResetPasswordMutationVariables>) =>
  useDocumentMutation(ResetPasswordDocument, options);

export const ResetPasswordConfirmDocument = /* @__PURE__ */ createDocument<ResetPasswordConfirmMutation, ResetPasswordConfirmMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ResetPasswordConfirm"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"password"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"confirmationToken"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"resetPasswordConfirm"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"password"},"value":{"kind":"Variable","name":{"kind":"Name","value":"password"}}},{"kind":"Argument","name":{"kind":"Name","value":"confirmationToken"},"value":{"kind":"Variable","name":{"kind":"Name","value":"confirmationToken"}}}]}]}});
export const RESET_PASSWORD_CONFIRM_MUTATION = ResetPasswordConfirmDocument;
export const useResetPasswordConfirmMutation = (options?: MutationOptions<ResetPasswordConfirmMutation, ResetPasswordConfirmMutationVariables>) =>
  useDocumentMutation(ResetPasswordConfirmDocument, options);

export const RequestMultifactorCodeDocument = /* @__PURE__ */ createDocument<RequestMultifactorCodeMutation, RequestMultifactorCodeMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RequestMultifactorCode"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"password"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"requestMultifactorCode"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}},{"kind":"Argument","name":{"kind":"Name","value":"password"},"value":{"kind":"Variable","name":{"kind":"Name","value":"password"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"mfaReferenceId"}},{"kind":"Field","name":{"kind":"Name","value":"mfaType"}},{"kind":"Field","name":{"kind":"Name","value":"description"}}]}}]}});
export const REQUEST_MULTI_FACTOR_CODE_MUTATION = RequestMultifactorCodeDocument;
export const useRequestMultifactorCodeMutation = (options?: MutationOptions<RequestMultifactorCodeMutation, RequestMultifactorCodeMutationVariables>) =>
  useDocumentMutation(RequestMultifactorCodeDocument, options);

export const MultifactorLoginDocument = /* @__PURE__ */ createDocument<MultifactorLoginMutation, MultifactorLoginMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"MultifactorLogin"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"password"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"code"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"referenceId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"type"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"multifactorLogin"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}},{"kind":"Argument","name":{"kind":"Name","value":"password"},"value":{"kind":"Variable","name":{"kind":"Name","value":"password"}}},{"kind":"Argument","name":{"kind":"Name","value":"code"},"value":{"kind":"Variable","name":{"kind":"Name","value":"code"}}},{"kind":"Argument","name":{"kind":"Name","value":"referenceId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"referenceId"}}},{"kind":"Argument","name":{"kind":"Name","value":"type"},"value":{"kind":"Variable","name":{"kind":"Name","value":"type"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"jwtToken"}},{"kind":"Field","name":{"kind":"Name","value":"refreshToken"}},{"kind":"Field","name":{"kind":"Name","value":"djangoToken"}}]}}]}});
export const MULTI_FACTOR_LOGIN_MUTATION = MultifactorLoginDocument;
export const useMultifactorLoginMutation = (options?: MutationOptions<MultifactorLoginMutation, MultifactorLoginMutationVariables>) =>
  useDocumentMutation(MultifactorLoginDocument, options);