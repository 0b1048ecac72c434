import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type RequestAuthenticatedOtpMutationVariables = Types.Exact<{
  mfaType: Types.MfaType;
  challengeId: Types.Scalars['String']['input'];
}>;


export type RequestAuthenticatedOtpMutation = { __typename?: 'Mutation', requestAuthenticatedOTP: { __typename?: 'OneTimeCode', mfaReferenceId: string, mfaType: Types.MfaType } | null };

export type VerifyAuthenticatedOtpMutationVariables = Types.Exact<{
  otp: Types.Scalars['String']['input'];
  mfaReferenceId: Types.Scalars['String']['input'];
  mfaType: Types.MfaType;
  challengeId: Types.Scalars['String']['input'];
}>;


export type VerifyAuthenticatedOtpMutation = { __typename?: 'Mutation', verifyAuthenticatedOTP: { __typename?: 'SuccessResponse', success: boolean } | null };

export type VerifyCurrentEmailAuthenticatedMutationVariables = Types.Exact<{
  challengeId: Types.Scalars['String']['input'];
}>;


export type VerifyCurrentEmailAuthenticatedMutation = { __typename?: 'Mutation', verifyCurrentEmailAuthenticated: boolean | null };

export type ValidateCaptchaMutationVariables = Types.Exact<{
  captchaToken: Types.Scalars['String']['input'];
}>;


export type ValidateCaptchaMutation = { __typename?: 'Mutation', validateCaptcha: { __typename?: 'CaptchaValidation', valid: boolean } | null };

export const RequestAuthenticatedOtpDocument = /* @__PURE__ */ createDocument<RequestAuthenticatedOtpMutation, RequestAuthenticatedOtpMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RequestAuthenticatedOTP"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"mfaType"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"MfaType"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"challengeId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"requestAuthenticatedOTP"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"mfaType"},"value":{"kind":"Variable","name":{"kind":"Name","value":"mfaType"}}},{"kind":"Argument","name":{"kind":"Name","value":"challengeId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"challengeId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"mfaReferenceId"}},{"kind":"Field","name":{"kind":"Name","value":"mfaType"}}]}}]}});
export const useRequestAuthenticatedOtpMutation = (options?: MutationOptions<RequestAuthenticatedOtpMutation, RequestAuthenticatedOtpMutationVariables>) =>
  useDocumentMutation(RequestAuthenticatedOtpDocument, options);

export const VerifyAuthenticatedOtpDocument = /* @__PURE__ */ createDocument<VerifyAuthenticatedOtpMutation, VerifyAuthenticatedOtpMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"VerifyAuthenticatedOTP"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"otp"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"mfaReferenceId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"mfaType"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"MfaType"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"challengeId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"verifyAuthenticatedOTP"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"otp"},"value":{"kind":"Variable","name":{"kind":"Name","value":"otp"}}},{"kind":"Argument","name":{"kind":"Name","value":"mfaReferenceId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"mfaReferenceId"}}},{"kind":"Argument","name":{"kind":"Name","value":"mfaType"},"value":{"kind":"Variable","name":{"kind":"Name","value":"mfaType"}}},{"kind":"Argument","name":{"kind":"Name","value":"challengeId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"challengeId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}});
export const useVerifyAuthenticatedOtpMutation = (options?: MutationOptions<VerifyAuthenticatedOtpMutation, VerifyAuthenticatedOtpMutationVariables>) =>
  useDocumentMutation(VerifyAuthenticatedOtpDocument, options);

export const VerifyCurrentEmailAuthenticatedDocument = /* @__PURE__ */ createDocument<VerifyCurrentEmailAuthenticatedMutation, VerifyCurrentEmailAuthenticatedMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"VerifyCurrentEmailAuthenticated"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"challengeId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"verifyCurrentEmailAuthenticated"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"challengeId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"challengeId"}}}]}]}});
export const useVerifyCurrentEmailAuthenticatedMutation = (options?: MutationOptions<VerifyCurrentEmailAuthenticatedMutation, VerifyCurrentEmailAuthenticatedMutationVariables>) =>
  useDocumentMutation(VerifyCurrentEmailAuthenticatedDocument, options);

export const ValidateCaptchaDocument = /* @__PURE__ */ createDocument<ValidateCaptchaMutation, ValidateCaptchaMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ValidateCaptcha"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"captchaToken"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"validateCaptcha"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"captchaToken"},"value":{"kind":"Variable","name":{"kind":"Name","value":"captchaToken"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"valid"}}]}}]}});
export const useValidateCaptchaMutation = (options?: MutationOptions<ValidateCaptchaMutation, ValidateCaptchaMutationVariables>) =>
  useDocumentMutation(ValidateCaptchaDocument, options);