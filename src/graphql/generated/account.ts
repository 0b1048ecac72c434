import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type ConnectFacebookAccountMutationVariables = Types.Exact<{
  accessToken?: Types.InputMaybe<Types.Scalars['String']['input']>;
  oidcToken?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type ConnectFacebookAccountMutation = { __typename?: 'Mutation', connectFacebookAccount: boolean | null };

export type VerifyLocationMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type VerifyLocationMutation = { __typename?: 'Mutation', verifyLocation: { __typename?: 'SuccessResponse', success: boolean } | null };

export type FetchBlockedUsersQueryVariables = Types.Exact<{
  input?: Types.InputMaybe<Types.FetchBlockedUsersInput>;
}>;


export type FetchBlockedUsersQuery = { __typename?: 'Query', fetchBlockedUsers: { __typename?: 'BlockedUsersResponse', nextPageCursor: string | null, blockedUsers: Array<{ __typename?: 'UserProfile', userId: number | null, name: string | null, notActive: boolean | null, sellerType: Types.UserSellerType | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null, location: { __typename?: 'ProfileLocation', publicName: string | null } | null }> | null } | null };

export type UpdateUserProfileImageMutationVariables = Types.Exact<{
  userId: Types.Scalars['String']['input'];
  photoUuid: Types.Scalars['String']['input'];
}>;


export type UpdateUserProfileImageMutation = { __typename?: 'Mutation', setProfilePhoto: boolean | null };

export type ChangeLocationMutationVariables = Types.Exact<{
  latitude?: Types.InputMaybe<Types.Scalars['Float']['input']>;
  longitude?: Types.InputMaybe<Types.Scalars['Float']['input']>;
  city?: Types.InputMaybe<Types.Scalars['String']['input']>;
  state?: Types.InputMaybe<Types.Scalars['String']['input']>;
  zipcode?: Types.InputMaybe<Types.Scalars['String']['input']>;
  source: Types.LocationSource;
  updateBySystem?: Types.InputMaybe<Types.Scalars['Boolean']['input']>;
}>;


export type ChangeLocationMutation = { __typename?: 'Mutation', changeLocation: boolean | null };

export type ChangePhoneNumberMutationVariables = Types.Exact<{
  phoneNumber: Types.Scalars['String']['input'];
  countryCode: Types.Scalars['Int']['input'];
}>;


export type ChangePhoneNumberMutation = { __typename?: 'Mutation', changePhoneNumber: { __typename?: 'PhoneNumberChange', referenceId: string } | null };

export type ChangePhoneNumberConfirmMutationVariables = Types.Exact<{
  phoneNumber: Types.Scalars['String']['input'];
  countryCode: Types.Scalars['Int']['input'];
  otp: Types.Scalars['String']['input'];
  referenceId: Types.Scalars['String']['input'];
  challengeId?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type ChangePhoneNumberConfirmMutation = { __typename?: 'Mutation', changePhoneNumberConfirm: boolean | null };

export const ConnectFacebookAccountDocument = /* @__PURE__ */ createDocument<ConnectFacebookAccountMutation, ConnectFacebookAccountMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ConnectFacebookAccount"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"accessToken"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"oidcToken"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"connectFacebookAccount"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"accessToken"},"value":{"kind":"Variable","name":{"kind":"Name","value":"accessToken"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"oidcToken"},"value":{"kind":"Variable","name":{"kind":"Name","value":"oidcToken"}}}]}}]}]}});
export const useConnectFacebookAccountMutation = (options?: MutationOptions<ConnectFacebookAccountMutation, ConnectFacebookAccountMutationVariables>) =>
  useDocumentMutation(ConnectFacebookAccountDocument, options);

export const VerifyLocationDocument = /* @__PURE__ */ createDocument<VerifyLocationMutation, VerifyLocationMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"VerifyLocation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"verifyLocation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}});
export const useVerifyLocationMutation = (options?: MutationOptions<VerifyLocationMutation, VerifyLocationMutationVariables>) =>
  useDocumentMutation(VerifyLocationDocument, options);

export const FetchBlockedUsersDocument = /* @__PURE__ */ createDocument<FetchBlockedUsersQuery, FetchBlockedUsersQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"FetchBlockedUsers"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"FetchBlockedUsersInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"fetchBlockedUsers"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"blockedUsers"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userId"}},{"kind":"Field","name":{"kind":"Name","value":"avatars"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"squareImage"}}]}},{"kind":"Field","name":{"kind":"Name","value":"location"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"publicName"}}]}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"notActive"}},{"kind":"Field","name":{"kind":"Name","value":"sellerType"}}]}},{"kind":"Field","name":{"kind":"Name","value":"nextPageCursor"}}]}}]}});
export const useFetchBlockedUsersQuery = (options?: QueryOptions<FetchBlockedUsersQuery, FetchBlockedUsersQueryVariables>) =>
  useDocumentQuery(FetchBlockedUsersDocument, options);
export const useFetchBlockedUsersLazyQuery = (options?: LazyQueryOptions<FetchBlockedUsersQuery, FetchBlockedUsersQueryVariables>) =>
  useDocumentLazyQuery(FetchBlockedUsersDocument, options);

export const UpdateUserProfileImageDocument = /* @__PURE__ */ createDocument<UpdateUserProfileImageMutation, UpdateUserProfileImageMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UpdateUserProfileImage"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"userId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"photoUuid"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"setProfilePhoto"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"userId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"userId"}}},{"kind":"Argument","name":{"kind":"Name","value":"photoUuid"},"value":{"kind":"Variable","name":{"kind":"Name","value":"photoUuid"}}}]}]}});
export const useUpdateUserProfileImageMutation = (options?: MutationOptions<UpdateUserProfileImageMutation, UpdateUserProfileImageMutationVariables>) =>
  useDocumentMutation(UpdateUserProfileImageDocument, options);

export const ChangeLocationDocument = /* @__PURE__ */ createDocument<ChangeLocationMutation, ChangeLocationMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ChangeLocation"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"latitude"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Float"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"longitude"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Float"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"city"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"state"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"zipcode"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"source"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"LocationSource"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"updateBySystem"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"changeLocation"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"latitude"},"value":{"kind":"Variable","name":{"kind":"Name","value":"latitude"}}},{"kind":"Argument","name":{"kind":"Name","value":"longitude"},"value":{"kind":"Variable","name":{"kind":"Name","value":"longitude"}}},{"kind":"Argument","name":{"kind":"Name","value":"city"},"value":{"kind":"Variable","name":{"kind":"Name","value":"city"}}},{"kind":"Argument","name":{"kind":"Name","value":"state"},"value":{"kind":"Variable","name":{"kind":"Name","value":"state"}}},{"kind":"Argument","name":{"kind":"Name","value":"zipcode"},"value":{"kind":"Variable","name":{"kind":"Name","value":"zipcode"}}},{"kind":"Argument","name":{"kind":"Name","value":"source"},"value":{"kind":"Variable","name":{"kind":"Name","value":"source"}}},{"kind":"Argument","name":{"kind":"Name","value":"updateBySystem"},"value":{"kind":"Variable","name":{"kind":"Name","value":"updateBySystem"}}}]}]}});
export const useChangeLocationMutation = (options?: MutationOptions<ChangeLocationMutation, ChangeLocationMutationVariables>) =>
  useDocumentMutation(ChangeLocationDocument, options);

export const ChangePhoneNumberDocument = /* @__PURE__ */ createDocument<ChangePhoneNumberMutation, ChangePhoneNumberMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ChangePhoneNumber"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"phoneNumber"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"countryCode"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"changePhoneNumber"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"phoneNumber"},"value":{"kind":"Variable","name":{"kind":"Name","value":"phoneNumber"}}},{"kind":"Argument","name":{"kind":"Name","value":"countryCode"},"value":{"kind":"Variable","name":{"kind":"Name","value":"countryCode"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"referenceId"}}]}}]}});
export const useChangePhoneNumberMutation = (options?: MutationOptions<ChangePhoneNumberMutation, ChangePhoneNumberMutationVariables>) =>
  useDocumentMutation(ChangePhoneNumberDocument, options);

export const ChangePhoneNumberConfirmDocument = /* @__PURE__ */ createDocument<ChangePhoneNumberConfirmMutation, ChangePhoneNumberConfirmMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ChangePhoneNumberConfirm"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"phoneNumber"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"countryCode"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"otp"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"referenceId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"challengeId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"changePhoneNumberConfirm"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"phoneNumber"},"value":{"kind":"Variable","name":{"kind":"Name","value":"phoneNumber"}}},{"kind":"Argument","name":{"kind":"Name","value":"countryCode"},"value":{"kind":"Variable","name":{"kind":"Name","value":"countryCode"}}},{"kind":"Argument","name":{"kind":"Name","value":"otp"},"value":{"kind":"Variable","name":{"kind":"Name","value":"otp"}}},{"kind":"Argument","name":{"kind":"Name","value":"referenceId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"referenceId"}}},{"kind":"Argument","name":{"kind":"Name","value":"challengeId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"challengeId"}}}]}]}});
export const useChangePhoneNumberConfirmMutation = (options?: MutationOptions<ChangePhoneNumberConfirmMutation, ChangePhoneNumberConfirmMutationVariables>) =>
  useDocumentMutation(ChangePhoneNumberConfirmDocument, options);