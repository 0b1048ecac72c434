import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type LoginSessionFragment = { __typename?: 'LoginSession', id: number, jwtToken: string, refreshToken: string, djangoToken: string };

export type LoginWithEmailMutationVariables = Types.Exact<{
  email: Types.Scalars['String']['input'];
  password: Types.Scalars['String']['input'];
  mfaCode?: Types.InputMaybe<Types.Scalars['String']['input']>;
  mfaReferenceId?: Types.InputMaybe<Types.Scalars['String']['input']>;
  challengeId?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type LoginWithEmailMutation = { __typename?: 'Mutation', loginWithEmail:
    | { __typename?: 'LoginSession', id: number, jwtToken: string, refreshToken: string, djangoToken: string }
    | { __typename?: 'MfaOptions', challengeId: string | null, emailOption: { __typename?: 'MfaOption', type: Types.MfaType | null, redactedDisplayText: string | null } | null, phoneOption: { __typename?: 'MfaOption', type: Types.MfaType | null, redactedDisplayText: string | null } | null }
   | null };

export type RequestLoginOtpMutationVariables = Types.Exact<{
  email: Types.Scalars['String']['input'];
  password: Types.Scalars['String']['input'];
  mfaType: Types.MfaType;
}>;


export type RequestLoginOtpMutation = { __typename?: 'Mutation', requestLoginOTP: { __typename?: 'OneTimeCode', mfaReferenceId: string, mfaType: Types.MfaType } | null };

export type VerifyCurrentEmailMutationVariables = Types.Exact<{
  email: Types.Scalars['String']['input'];
  password: Types.Scalars['String']['input'];
  challengeId: Types.Scalars['String']['input'];
}>;


export type VerifyCurrentEmailMutation = { __typename?: 'Mutation', verifyCurrentEmail: boolean | null };

export type SignUpWithEmailMutationVariables = Types.Exact<{
  name: Types.Scalars['String']['input'];
  email: Types.Scalars['String']['input'];
  password: Types.Scalars['String']['input'];
}>;


export type SignUpWithEmailMutation = { __typename?: 'Mutation', signUpWithEmail: { __typename?: 'LoginSession', id: number, jwtToken: string, refreshToken: string, djangoToken: string } | null };

export type GetFederatedLoginInfoQueryVariables = Types.Exact<{
  clientType: Types.Scalars['String']['input'];
  provider: Types.Scalars['String']['input'];
}>;


export type GetFederatedLoginInfoQuery = { __typename?: 'Query', federatedLoginInfo: { __typename?: 'FederatedLoginInfo', scope: Array<string | null> | null, clientId: string | null, state: string | null, redirectUri: string | null } | null };

export type FederatedLoginMutationVariables = Types.Exact<{
  redirectUri?: Types.InputMaybe<Types.Scalars['String']['input']>;
  state?: Types.InputMaybe<Types.Scalars['String']['input']>;
  accessToken?: Types.InputMaybe<Types.Scalars['String']['input']>;
  oidcToken?: Types.InputMaybe<Types.Scalars['String']['input']>;
  code?: Types.InputMaybe<Types.Scalars['String']['input']>;
  user?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type FederatedLoginMutation = { __typename?: 'Mutation', federatedLogin: { __typename?: 'LoginSession', isSignUp: boolean | null, id: number, jwtToken: string, refreshToken: string, djangoToken: string } | null };

export const LoginSessionFragmentDoc = /* @__PURE__ */ createDocument<LoginSessionFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"loginSession"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"LoginSession"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"jwtToken"}},{"kind":"Field","name":{"kind":"Name","value":"refreshToken"}},{"kind":"Field","name":{"kind":"Name","value":"djangoToken"}}]}});

export const LoginWithEmailDocument = /* @__PURE__ */ createDocument<LoginWithEmailMutation, LoginWithEmailMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"LoginWithEmail"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"password"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"mfaCode"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"mfaReferenceId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"challengeId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"loginWithEmail"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}},{"kind":"Argument","name":{"kind":"Name","value":"password"},"value":{"kind":"Variable","name":{"kind":"Name","value":"password"}}},{"kind":"Argument","name":{"kind":"Name","value":"mfaCode"},"value":{"kind":"Variable","name":{"kind":"Name","value":"mfaCode"}}},{"kind":"Argument","name":{"kind":"Name","value":"mfaReferenceId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"mfaReferenceId"}}},{"kind":"Argument","name":{"kind":"Name","value":"challengeId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"challengeId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"loginSession"}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"MfaOptions"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"challengeId"}},{"kind":"Field","name":{"kind":"Name","value":"emailOption"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"redactedDisplayText"}}]}},{"kind":"Field","name":{"kind":"Name","value":"phoneOption"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"redactedDisplayText"}}]}}]}}]}}]}}, [LoginSessionFragmentDoc]);
export const useLoginWithEmailMutation = (options?: MutationOptions<LoginWithEmailMutation, LoginWithEmailMutationVariables>) =>
  useDocumentMutation(LoginWithEmailDocument, options);

export const RequestLoginOtpDocument = /* @__PURE__ */ createDocument<RequestLoginOtpMutation, RequestLoginOtpMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RequestLoginOTP"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"password"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"mfaType"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"MfaType"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"requestLoginOTP"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}},{"kind":"Argument","name":{"kind":"Name","value":"password"},"value":{"kind":"Variable","name":{"kind":"Name","value":"password"}}},{"kind":"Argument","name":{"kind":"Name","value":"mfaType"},"value":{"kind":"Variable","name":{"kind":"Name","value":"mfaType"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"mfaReferenceId"}},{"kind":"Field","name":{"kind":"Name","value":"mfaType"}}]}}]}});
export const useRequestLoginOtpMutation = (options?: MutationOptions<RequestLoginOtpMutation, RequestLoginOtpMutationVariables>) =>
  useDocumentMutation(RequestLoginOtpDocument, options);

export const VerifyCurrentEmailDocument = /* @__PURE__ */ createDocument<VerifyCurrentEmailMutation, VerifyCurrentEmailMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"VerifyCurrentEmail"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"password"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"challengeId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"verifyCurrentEmail"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}},{"kind":"Argument","name":{"kind":"Name","value":"password"},"value":{"kind":"Variable","name":{"kind":"Name","value":"password"}}},{"kind":"Argument","name":{"kind":"Name","value":"challengeId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"challengeId"}}}]}]}});
export const useVerifyCurrentEmailMutation = (options?: MutationOptions<VerifyCurrentEmailMutation, VerifyCurrentEmailMutationVariables>) =>
  useDocumentMutation(VerifyCurrentEmailDocument, options);

export const SignUpWithEmailDocument = /* @__PURE__ */ createDocument<SignUpWithEmailMutation, SignUpWithEmailMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SignUpWithEmail"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"name"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"password"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"signUpWithEmail"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"name"},"value":{"kind":"Variable","name":{"kind":"Name","value":"name"}}},{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}},{"kind":"Argument","name":{"kind":"Name","value":"password"},"value":{"kind":"Variable","name":{"kind":"Name","value":"password"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"loginSession"}}]}}]}}, [LoginSessionFragmentDoc]);
export const useSignUpWithEmailMutation = (options?: MutationOptions<SignUpWithEmailMutation, SignUpWithEmailMutationVariables>) =>
  useDocumentMutation(SignUpWithEmailDocument, options);

export const GetFederatedLoginInfoDocument = /* @__PURE__ */ createDocument<GetFederatedLoginInfoQuery, GetFederatedLoginInfoQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetFederatedLoginInfo"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"clientType"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"provider"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"federatedLoginInfo"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"clientType"},"value":{"kind":"Variable","name":{"kind":"Name","value":"clientType"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"provider"},"value":{"kind":"Variable","name":{"kind":"Name","value":"provider"}}}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"scope"}},{"kind":"Field","name":{"kind":"Name","value":"clientId"}},{"kind":"Field","name":{"kind":"Name","value":"state"}},{"kind":"Field","name":{"kind":"Name","value":"redirectUri"}}]}}]}});
export const useGetFederatedLoginInfoQuery = (options: QueryOptions<GetFederatedLoginInfoQuery, GetFederatedLoginInfoQueryVariables>) =>
  useDocumentQuery(GetFederatedLoginInfoDocument, options);
export const useGetFederatedLoginInfoLazyQuery = (options?: LazyQueryOptions<GetFederatedLoginInfoQuery, GetFederatedLoginInfoQueryVariables>) =>
  useDocumentLazyQuery(GetFederatedLoginInfoDocument, options);

export const FederatedLoginDocument = /* @__PURE__ */ createDocument<FederatedLoginMutation, FederatedLoginMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"FederatedLogin"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"redirectUri"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"state"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"accessToken"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"oidcToken"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"code"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"user"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"federatedLogin"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"redirectUri"},"value":{"kind":"Variable","name":{"kind":"Name","value":"redirectUri"}}},{"kind":"Argument","name":{"kind":"Name","value":"state"},"value":{"kind":"Variable","name":{"kind":"Name","value":"state"}}},{"kind":"Argument","name":{"kind":"Name","value":"accessToken"},"value":{"kind":"Variable","name":{"kind":"Name","value":"accessToken"}}},{"kind":"Argument","name":{"kind":"Name","value":"oidcToken"},"value":{"kind":"Variable","name":{"kind":"Name","value":"oidcToken"}}},{"kind":"Argument","name":{"kind":"Name","value":"code"},"value":{"kind":"Variable","name":{"kind":"Name","value":"code"}}},{"kind":"Argument","name":{"kind":"Name","value":"user"},"value":{"kind":"Variable","name":{"kind":"Name","value":"user"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"loginSession"}},{"kind":"Field","name":{"kind":"Name","value":"isSignUp"}}]}}]}}, [LoginSessionFragmentDoc]);
export const useFederatedLoginMutation = (options?: MutationOptions<FederatedLoginMutation, FederatedLoginMutationVariables>) =>
  useDocumentMutation(FederatedLoginDocument, options);