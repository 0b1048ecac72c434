import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type FollowUserMutationVariables = Types.Exact<{
  userId: Types.Scalars['ID']['input'];
}>;


export type FollowUserMutation = { __typename?: 'Mutation', followUser: boolean | null };

export type UnfollowUserMutationVariables = Types.Exact<{
  userId: Types.Scalars['ID']['input'];
}>;


export type UnfollowUserMutation = { __typename?: 'Mutation', unfollowUser: boolean | null };

export type UserFollowersPagedQueryVariables = Types.Exact<{
  userId: Types.Scalars['ID']['input'];
  nextPageCursor?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type UserFollowersPagedQuery = { __typename?: 'Query', userFollowersPaged: { __typename?: 'PagedFollowingResponse', nextPageCursor: string | null, userId: number | null, relationships: Array<{ __typename?: 'FollowRelationship', followingUser: { __typename?: 'FollowingUser', squareAvatarURL: string | null, publicLocationName: string | null, name: string | null, userId: number, isFollowedByMe: boolean | null } | null }> | null } | null };

export type UserFollowingPagedQueryVariables = Types.Exact<{
  userId: Types.Scalars['ID']['input'];
  nextPageCursor?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type UserFollowingPagedQuery = { __typename?: 'Query', userFollowingsPaged: { __typename?: 'PagedFollowingResponse', nextPageCursor: string | null, userId: number | null, relationships: Array<{ __typename?: 'FollowRelationship', followsUser: { __typename?: 'FollowingUser', squareAvatarURL: string | null, publicLocationName: string | null, name: string | null, userId: number, isFollowedByMe: boolean | null } | null }> | null } | null };

export const FollowUserDocument = /* @__PURE__ */ createDocument<FollowUserMutation, FollowUserMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"followUser"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"userId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"followUser"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"userId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"userId"}}}]}]}});
export const FOLLOW_USER = FollowUserDocument;
export const useFollowUserMutation = (options?: MutationOptions<FollowUserMutation, FollowUserMutationVariables>) =>
  useDocumentMutation(FollowUserDocument, options);

export const UnfollowUserDocument = /* @__PURE__ */ createDocument<UnfollowUserMutation, UnfollowUserMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"unfollowUser"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"userId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"unfollowUser"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"userId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"userId"}}}]}]}});
export const UNFOLLOW_USER = UnfollowUserDocument;
export const useUnfollowUserMutation = (options?: MutationOptions<UnfollowUserMutation, UnfollowUserMutationVariables>) =>
  useDocumentMutation(UnfollowUserDocument, options);

export const UserFollowersPagedDocument = /* @__PURE__ */ createDocument<UserFollowersPagedQuery, UserFollowersPagedQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"userFollowersPaged"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"userId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"nextPageCursor"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userFollowersPaged"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"userId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"userId"}}},{"kind":"Argument","name":{"kind":"Name","value":"nextPageCursor"},"value":{"kind":"Variable","name":{"kind":"Name","value":"nextPageCursor"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"relationships"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"followingUser"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"squareAvatarURL"}},{"kind":"Field","name":{"kind":"Name","value":"publicLocationName"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"userId"}},{"kind":"Field","name":{"kind":"Name","value":"isFollowedByMe"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"nextPageCursor"}},{"kind":"Field","name":{"kind":"Name","value":"userId"}}]}}]}});
export const USERS_FOLLOWERS = UserFollowersPagedDocument;
export const useUserFollowersPagedQuery = (options: QueryOptions<UserFollowersPagedQuery, UserFollowersPagedQueryVariables>) =>
  useDocumentQuery(UserFollowersPagedDocument, options);
export const useUserFollowersPagedLazyQuery = (options?: LazyQueryOptions<UserFollowersPagedQuery, UserFollowersPagedQueryVariables>) =>
  useDocumentLazyQuery(UserFollowersPagedDocument, options);

export const UserFollowingPagedDocument = /* @__PURE__ */ createDocument<UserFollowingPagedQuery, UserFollowingPagedQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"userFollowingPaged"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"userId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"nextPageCursor"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userFollowingsPaged"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"userId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"userId"}}},{"kind":"Argument","name":{"kind":"Name","value":"nextPageCursor"},"value":{"kind":"Variable","name":{"kind":"Name","value":"nextPageCursor"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"relationships"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"followsUser"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"squareAvatarURL"}},{"kind":"Field","name":{"kind":"Name","value":"publicLocationName"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"userId"}},{"kind":"Field","name":{"kind":"Name","value":"isFollowedByMe"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"nextPageCursor"}},{"kind":"Field","name":{"kind":"Name","value":"userId"}}]}}]}});
export const USERS_FOLLOWING = UserFollowingPagedDocument;
export const useUserFollowingPagedQuery = (options: QueryOptions<UserFollowingPagedQuery, UserFollowingPagedQueryVariables>) =>
  useDocumentQuery(UserFollowingPagedDocument, options);
export const useUserFollowingPagedLazyQuery = (options?: LazyQueryOptions<UserFollowingPagedQuery, UserFollowingPagedQueryVariables>) =>
  useDocumentLazyQuery(UserFollowingPagedDocument, options);