import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type AccountQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type AccountQuery = { __typename?: 'Query', me: { __typename?: 'User', id: number, profile: { __typename?: 'UserProfile', certaloVerificationStatus: Types.LdCertaloStatus | null, avatars: { __typename?: 'UserAvatars', xlImage: string | null } | null } | null, account: { __typename?: 'UserAccount', isTermsAccepted: boolean | null } | null } | null };

export type UpdateNameMutationVariables = Types.Exact<{
  name: Types.Scalars['String']['input'];
}>;


export type UpdateNameMutation = { __typename?: 'Mutation', updateName: boolean | null };

export type ChangeEmailMutationVariables = Types.Exact<{
  userId: Types.Scalars['ID']['input'];
  email: Types.Scalars['String']['input'];
  multifactorHeaderInfo?: Types.InputMaybe<Types.MultifactorHeaderInfo>;
}>;


export type ChangeEmailMutation = { __typename?: 'Mutation', changeEmail: boolean | null };

export type ChangePasswordMutationVariables = Types.Exact<{
  userId: Types.Scalars['ID']['input'];
  oldPassword: Types.Scalars['String']['input'];
  newPassword: Types.Scalars['String']['input'];
}>;


export type ChangePasswordMutation = { __typename?: 'Mutation', changePassword: boolean | null };

export type GenerateMultifactorChallengeMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type GenerateMultifactorChallengeMutation = { __typename?: 'Mutation', generateMultifactorChallenge: { __typename?: 'MultifactorChallenge', userId: string | null, mfaType: Types.MfaType | null, mfaReferenceId: string | null } | null };

export type GenerateEmailMultifactorChallengeMutationVariables = Types.Exact<{
  userId: Types.Scalars['ID']['input'];
  countryCode: Types.Scalars['String']['input'];
  phoneNumber: Types.Scalars['String']['input'];
  type: Types.Scalars['String']['input'];
}>;


export type GenerateEmailMultifactorChallengeMutation = { __typename?: 'Mutation', generateEmailMultifactorChallenge: { __typename?: 'MultifactorChallenge', userId: string | null, mfaType: Types.MfaType | null, mfaReferenceId: string | null } | null };

export const AccountDocument = /* @__PURE__ */ createDocument<AccountQuery, AccountQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"Account"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"me"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"profile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"avatars"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"xlImage"}}]}},{"kind":"Field","name":{"kind":"Name","value":"certaloVerificationStatus"}}]}},{"kind":"Field","name":{"kind":"Name","value":"account"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isTermsAccepted"}}]}}]}}]}});
export const ACCOUNT_QUERY = AccountDocument;
export const useAccountQuery = (options?: QueryOptions<AccountQuery, AccountQueryVariables>) =>
  useDocumentQuery(AccountDocument, options);
export const useAccountLazyQuery = (options?: LazyQueryOptions<AccountQuery, AccountQueryVariables>) =>
  useDocumentLazyQuery(AccountDocument, options);

export const UpdateNameDocument = /* @__PURE__ */ createDocument<UpdateNameMutation, UpdateNameMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UpdateName"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"name"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateName"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"name"},"value":{"kind":"Variable","name":{"kind":"Name","value":"name"}}}]}]}});
export const UPDATE_NAME_MUTATION = UpdateNameDocument;
export const useUpdateNameMutation = (options?: MutationOptions<UpdateNameMutation, UpdateNameMutationVariables>) =>
  useDocumentMutation(UpdateNameDocument, options);

export const ChangeEmailDocument = /* @__PURE__ */ createDocument<ChangeEmailMutation, ChangeEmailMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ChangeEmail"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"userId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"multifactorHeaderInfo"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"MultifactorHeaderInfo"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"changeEmail"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"userId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"userId"}}},{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}},{"kind":"Argument","name":{"kind":"Name","value":"multifactorHeaderInfo"},"value":{"kind":"Variable","name":{"kind":"Name","value":"multifactorHeaderInfo"}}}]}]}});
export const CHANGE_EMAIL_MUTATION = ChangeEmailDocument;
export const useChangeEmailMutation = (options?: MutationOptions<ChangeEmailMutation, ChangeEmailMutationVariables>) =>
  useDocumentMutation(ChangeEmailDocument, options);

export const ChangePasswordDocument = /* @__PURE__ */ createDocument<ChangePasswordMutation, ChangePasswordMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ChangePassword"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"userId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"oldPassword"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"newPassword"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"changePassword"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"userId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"userId"}}},{"kind":"Argument","name":{"kind":"Name","value":"oldPassword"},"value":{"kind":"Variable","name":{"kind":"Name","value":"oldPassword"}}},{"kind":"Argument","name":{"kind":"Name","value":"newPassword"},"value":{"kind":"Variable","name":{"kind":"Name","value":"newPassword"}}}]}]}});
export const CHANGE_PASSWORD_MUTATION = ChangePasswordDocument;
export const useChangePasswordMutation = (options?: MutationOptions<ChangePasswordMutation, ChangePasswordMutationVariables>) =>
  useDocumentMutation(ChangePasswordDocument, options);

export const GenerateMultifactorChallengeDocument = /* @__PURE__ */ createDocument<GenerateMultifactorChallengeMutation, GenerateMultifactorChallengeMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"GenerateMultifactorChallenge"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"generateMultifactorChallenge"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userId"}},{"kind":"Field","name":{"kind":"Name","value":"mfaType"}},{"kind":"Field","name":{"kind":"Name","value":"mfaReferenceId"}}]}}]}});
export const useGenerateMultifactorChallengeMutation = (options?: MutationOptions<GenerateMultifactorChallengeMutation, GenerateMultifactorChallengeMutationVariables>) =>
  useDocumentMutation(GenerateMultifactorChallengeDocument, options);

export const GenerateEmailMultifactorChallengeDocument = /* @__PURE__ */ createDocument<GenerateEmailMultifactorChallengeMutation, GenerateEmailMultifactorChallengeMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"GenerateEmailMultifactorChallenge"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"userId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"countryCode"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"phoneNumber"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"type"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"generateEmailMultifactorChallenge"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"userId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"userId"}}},{"kind":"Argument","name":{"kind":"Name","value":"countryCode"},"value":{"kind":"Variable","name":{"kind":"Name","value":"countryCode"}}},{"kind":"Argument","name":{"kind":"Name","value":"phoneNumber"},"value":{"kind":"Variable","name":{"kind":"Name","value":"phoneNumber"}}},{"kind":"Argument","name":{"kind":"Name","value":"type"},"value":{"kind":"Variable","name":{"kind":"Name","value":"type"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userId"}},{"kind":"Field","name":{"kind":"Name","value":"mfaType"}},{"kind":"Field","name":{"kind":"Name","value":"mfaReferenceId"}}]}}]}});
export const GENERATE_EMAIL_MFA_CHALLENGE = GenerateEmailMultifactorChallengeDocument;
export const useGenerateEmailMultifactorChallengeMutation = (options?: MutationOptions<GenerateEmailMultifactorChallengeMutation, GenerateEmailMultifactorChallengeMutationVariables>) =>
  useDocumentMutation(GenerateEmailMultifactorChallengeDocument, options);