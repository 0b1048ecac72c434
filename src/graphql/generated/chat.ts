/*
 * Typed GraphQL operations for a chat: one user-profile fragment and five mutations. A mutation
 * consists of a variables type, a result type, a document that createDocument makes from a
 * ready-parsed syntax tree, and a hook that binds this document to Apollo's useMutation. A
 * component calls the hook during render and receives the mutate function with its state; the
 * request goes out when mutate is called. The fragment has no hook, because a fragment can't be
 * sent on its own. Result types are stated beside the trees, not derived from them, so a changed
 * field must change in both.
 */
import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { useMutation } from '@apollo/client/react';
/**
 * Every selected field can be null, nested objects included, so reads need optional chaining at
 * each level. The reviews list is null or holds non-null entries, yet an entry's average may still
 * be null. lastActive arrives as a string, not a Date. allowBuyerProfile is an alias set in the
 * fragment document and carries the value of isAutosDealer.
 */
export type GetChatDiscussionUserProfileDataFragment = { __typename?: 'UserProfile', userId: number | null, clickToCallEnabled: boolean | null, isAutosDealer: boolean | null, isBusinessAccount: boolean | null, isSubPrimeDealer: boolean | null, isCertaloVerified: boolean | null, isPremium: boolean | null, lastActive: string | null, name: string | null, sellerType: Types.UserSellerType | null, notActive: boolean | null, allowBuyerProfile: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null, businessInfo: { __typename?: 'BusinessInfo', reviews: Array<{ __typename?: 'ProfileReviews', average: number | null }> | null } | null, ratingSummary: { __typename?: 'RatingSummary', average: number | null, count: number | null } | null, location: { __typename?: 'ProfileLocation', publicName: string | null } | null, profileFeatures: { __typename?: 'ProfileFeatures', canClickToCall: boolean | null } | null };

/**
 * No discussion id is passed as a variable of its own here, in contrast to PostMessage; the id
 * comes back in the result.
 */
export type PostFirstMessageMutationVariables = Types.Exact<{
  input: Types.PostFirstMessageInput;
}>;


/**
 * Null is possible at two levels: the whole response object and discussionId inside it.
 * PostMessage declares its discussionId as a non-null String, so test this value before using it
 * for the next message.
 */
export type PostFirstMessageMutation = { __typename?: 'Mutation', postFirstMessage: { __typename?: 'PostFirstMessageResponse', discussionId: string | null } | null };

/**
 * Takes separate variables instead of one input object; the document puts them together into the
 * server's arguments. Only discussionId is required, so the types accept a call with no text,
 * photos or suggestion.
 */
export type PostMessageMutationVariables = Types.Exact<{
  text?: Types.InputMaybe<Types.Scalars['String']['input']>;
  discussionId: Types.Scalars['String']['input'];
  /**
   * The bare string in the union mirrors GraphQL's list coercion, by which a single value stands
   * for a list of one: 'a' is read as ['a'].
   */
  photoUuids?: Types.InputMaybe<Array<Types.Scalars['String']['input']> | Types.Scalars['String']['input']>;
  suggestedMessageId?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


/**
 * The server answers with a bare boolean, so no message id or content comes back. False and null
 * are both falsy; compare with === if the difference matters.
 */
export type PostMessageMutation = { __typename?: 'Mutation', postMessage: boolean | null };

export type UpdateDiscussionPinMutationVariables = Types.Exact<{
  input: Types.UpdateAlertPinningInput;
}>;


/**
 * The result key is the schema field updateAlertPinning, not the operation name, so success is
 * read from data.updateAlertPinning. A null object and success: false are separate outcomes.
 */
export type UpdateDiscussionPinMutation = { __typename?: 'Mutation', updateAlertPinning: { __typename?: 'SuccessResponse', success: boolean } | null };

export type UpdateReadDateMutationVariables = Types.Exact<{
  input: Types.UpdateReadDateInput;
}>;


/**
 * A nullable boolean sits directly under the field, without the success wrapper that the pin and
 * P2P mutations return.
 */
export type UpdateReadDateMutation = { __typename?: 'Mutation', updateReadDate: boolean | null };

export type UpdateP2PApprovalStatusMutationVariables = Types.Exact<{
  input: Types.UpdateP2PRequestStatusInput;
}>;


/**
 * As with pinning, operation and field differ in name: the P2P approval result is found under
 * updateP2PRequestStatus.
 */
export type UpdateP2PApprovalStatusMutation = { __typename?: 'Mutation', updateP2PRequestStatus: { __typename?: 'SuccessResponse', success: boolean } | null };

/**
 * The tree selects isAutosDealer twice, once plainly and once under the alias allowBuyerProfile.
 * Both keys therefore hold the same value in a response: isAutosDealer true gives
 * allowBuyerProfile true. The variables type is never because a fragment takes no variables
 * itself. The PURE mark lets a bundler drop the call when the constant is unused.
 */
export const GetChatDiscussionUserProfileDataFragmentDoc = /* @__PURE__ */ createDocument<GetChatDiscussionUserProfileDataFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"GetChatDiscussionUserProfileData"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"UserProfile"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userId"}},{"kind":"Field","name":{"kind":"Name","value":"avatars"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"squareImage"}}]}},{"kind":"Field","name":{"kind":"Name","value":"businessInfo"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reviews"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"average"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"clickToCallEnabled"}},{"kind":"Field","name":{"kind":"Name","value":"isAutosDealer"}},{"kind":"Field","alias":{"kind":"Name","value":"allowBuyerProfile"},"name":{"kind":"Name","value":"isAutosDealer"}},{"kind":"Field","name":{"kind":"Name","value":"isBusinessAccount"}},{"kind":"Field","name":{"kind":"Name","value":"isSubPrimeDealer"}},{"kind":"Field","name":{"kind":"Name","value":"isCertaloVerified"}},{"kind":"Field","name":{"kind":"Name","value":"isPremium"}},{"kind":"Field","name":{"kind":"Name","value":"lastActive"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"ratingSummary"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"average"}},{"kind":"Field","name":{"kind":"Name","value":"count"}}]}},{"kind":"Field","name":{"kind":"Name","value":"sellerType"}},{"kind":"Field","name":{"kind":"Name","value":"notActive"}},{"kind":"Field","name":{"kind":"Name","value":"location"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"publicName"}}]}},{"kind":"Field","name":{"kind":"Name","value":"profileFeatures"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"canClickToCall"}}]}}]}});

/**
 * The variable is named input but is passed to the field argument named data. Callers write
 * variables: { input: ... }; the argument name matters only inside the tree.
 */
export const PostFirstMessageDocument = /* @__PURE__ */ createDocument<PostFirstMessageMutation, PostFirstMessageMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"PostFirstMessage"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"PostFirstMessageInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"postFirstMessage"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"discussionId"}}]}}]}});
/**
 * Options given here are defaults for the hook; Apollo also accepts options, variables among them,
 * when mutate is called.
 */
export const usePostFirstMessageMutation = (options?: useMutation.Options<PostFirstMessageMutation, PostFirstMessageMutationVariables>) =>
  useMutation(PostFirstMessageDocument, options);

/**
 * discussionId, text and suggestedMessageId are gathered into the data argument, while photoUuids
 * travels beside it as a second argument. By GraphQL's rules, an optional variable that isn't
 * supplied leaves its object field or argument out, which differs from sending null.
 */
export const PostMessageDocument = /* @__PURE__ */ createDocument<PostMessageMutation, PostMessageMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"PostMessage"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"text"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"discussionId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"photoUuids"}},"type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"suggestedMessageId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"postMessage"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"discussionId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"discussionId"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"text"},"value":{"kind":"Variable","name":{"kind":"Name","value":"text"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"suggestedMessageId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"suggestedMessageId"}}}]}},{"kind":"Argument","name":{"kind":"Name","value":"photoUuids"},"value":{"kind":"Variable","name":{"kind":"Name","value":"photoUuids"}}}]}]}});
/**
 * Variables are flat for this hook, for example { discussionId, text }; wrapping them in input, as
 * the other four hooks need, doesn't match the declared variables.
 */
export const usePostMessageMutation = (options?: useMutation.Options<PostMessageMutation, PostMessageMutationVariables>) =>
  useMutation(PostMessageDocument, options);

/**
 * Here the argument is itself called input, so variable and argument names agree. Only success is
 * selected, so the response doesn't carry the new pin state.
 */
export const UpdateDiscussionPinDocument = /* @__PURE__ */ createDocument<UpdateDiscussionPinMutation, UpdateDiscussionPinMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UpdateDiscussionPin"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UpdateAlertPinningInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateAlertPinning"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}});
export const useUpdateDiscussionPinMutation = (options?: useMutation.Options<UpdateDiscussionPinMutation, UpdateDiscussionPinMutationVariables>) =>
  useMutation(UpdateDiscussionPinDocument, options);

/**
 * updateReadDate has no nested selection because it returns a scalar; GraphQL forbids subfields on
 * a boolean. Its input goes in as data.
 */
export const UpdateReadDateDocument = /* @__PURE__ */ createDocument<UpdateReadDateMutation, UpdateReadDateMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UpdateReadDate"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UpdateReadDateInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateReadDate"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}});
export const useUpdateReadDateMutation = (options?: useMutation.Options<UpdateReadDateMutation, UpdateReadDateMutationVariables>) =>
  useMutation(UpdateReadDateDocument, options);

/**
 * The variable's type must name the schema's UpdateP2PRequestStatusInput exactly, although the
 * operation speaks of approval status.
 */
export const UpdateP2PApprovalStatusDocument = /* @__PURE__ */ createDocument<UpdateP2PApprovalStatusMutation, UpdateP2PApprovalStatusMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UpdateP2PApprovalStatus"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UpdateP2PRequestStatusInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateP2PRequestStatus"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}});
/**
 * The response says only whether the change succeeded, so the caller must refresh any P2P status
 * it displays.
 */
export const useUpdateP2PApprovalStatusMutation = (options?: useMutation.Options<UpdateP2PApprovalStatusMutation, UpdateP2PApprovalStatusMutationVariables>) =>
  useMutation(UpdateP2PApprovalStatusDocument, options);
