import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type SaveCarBuyerProfileMutationVariables = Types.Exact<{
  buyerProfile: Types.BuyerProfileInput;
  itemId?: Types.InputMaybe<Types.ItemIdInput>;
  listingId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
}>;


export type SaveCarBuyerProfileMutation = { __typename?: 'Mutation', saveCarBuyerProfile: boolean | null };

export type SaveAndSendCarBuyerProfileMutationVariables = Types.Exact<{
  buyerProfile: Types.BuyerProfileInput;
  itemId?: Types.InputMaybe<Types.ItemIdInput>;
  listingId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
}>;


export type SaveAndSendCarBuyerProfileMutation = { __typename?: 'Mutation', saveAndSendCarBuyerProfile: boolean | null };

export type SendExistingCarBuyerProfileMutationVariables = Types.Exact<{
  itemId?: Types.InputMaybe<Types.ItemIdInput>;
  listingId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
}>;


export type SendExistingCarBuyerProfileMutation = { __typename?: 'Mutation', sendExistingCarBuyerProfile: boolean | null };

export type NudgeForCarBuyerProfileMutationVariables = Types.Exact<{
  itemId?: Types.InputMaybe<Types.ItemIdInput>;
  listingId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
}>;


export type NudgeForCarBuyerProfileMutation = { __typename?: 'Mutation', nudgeForCarBuyerProfile: boolean | null };

export type DiscusssionCarBuyerProfileQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type DiscusssionCarBuyerProfileQuery = { __typename?: 'Query', autoBuyerProfile: { __typename?: 'AutoBuyerProfile', phoneNumber: string | null, email: string | null, name: string | null } | null };

export const SaveCarBuyerProfileDocument = /* @__PURE__ */ createDocument<SaveCarBuyerProfileMutation, SaveCarBuyerProfileMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"saveCarBuyerProfile"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"buyerProfile"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"BuyerProfileInput"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ItemIdInput"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"saveCarBuyerProfile"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"buyerProfile"},"value":{"kind":"Variable","name":{"kind":"Name","value":"buyerProfile"}}},{"kind":"Argument","name":{"kind":"Name","value":"itemId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}}},{"kind":"Argument","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}}}]}]}});
export const SAVE_CAR_BUYER_PROFILE = SaveCarBuyerProfileDocument;
export const useSaveCarBuyerProfileMutation = (options?: MutationOptions<SaveCarBuyerProfileMutation, SaveCarBuyerProfileMutationVariables>) =>
  useDocumentMutation(SaveCarBuyerProfileDocument, options);

export const SaveAndSendCarBuyerProfileDocument = /* @__PURE__ */ createDocument<SaveAndSendCarBuyerProfileMutation, SaveAndSendCarBuyerProfileMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"saveAndSendCarBuyerProfile"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"buyerProfile"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"BuyerProfileInput"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ItemIdInput"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"saveAndSendCarBuyerProfile"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"buyerProfile"},"value":{"kind":"Variable","name":{"kind":"Name","value":"buyerProfile"}}},{"kind":"Argument","name":{"kind":"Name","value":"itemId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}}},{"kind":"Argument","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}}}]}]}});
export const SAVE_AND_SEND_CAR_BUYER_PROFILE = SaveAndSendCarBuyerProfileDocument;
export const useSaveAndSendCarBuyerProfileMutation = (options?: MutationOptions<SaveAndSendCarBuyerProfileMutation, SaveAndSendCarBuyerProfileMutationVariables>) =>
  useDocumentMutation(SaveAndSendCarBuyerProfileDocument, options);

export const SendExistingCarBuyerProfileDocument = /* @__PURE__ */ createDocument<SendExistingCarBuyerProfileMutation, SendExistingCarBuyerProfileMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"sendExistingCarBuyerProfile"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ItemIdInput"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"sendExistingCarBuyerProfile"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"itemId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}}},{"kind":"Argument","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}}}]}]}});
export const SEND_EXISTING_CAR_BUYER_PROFILE = SendExistingCarBuyerProfileDocument;
export const useSendExistingCarBuyerProfileMutation = (options?: MutationOptions<SendExistingCarBuyerProfileMutation, SendExistingCarBuyerProfileMutationVariables>) =>
  useDocumentMutation(SendExistingCarBuyerProfileDocument, options);

export const NudgeForCarBuyerProfileDocument = /* @__PURE__ */ createDocument<NudgeForCarBuyerProfileMutation, NudgeForCarBuyerProfileMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"nudgeForCarBuyerProfile"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ItemIdInput"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"nudgeForCarBuyerProfile"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"itemId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}}},{"kind":"Argument","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}}}]}]}});
export const NUDGE_CAR_BUYER_PROFILE = NudgeForCarBuyerProfileDocument;
export const useNudgeForCarBuyerProfileMutation = (options?: MutationOptions<NudgeForCarBuyerProfileMutation, NudgeForCarBuyerProfileMutationVariables>) =>
  useDocumentMutation(NudgeForCarBuyerProfileDocument, options);

export const DiscusssionCarBuyerProfileDocument = /* @__PURE__ */ createDocument<DiscusssionCarBuyerProfileQuery, DiscusssionCarBuyerProfileQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"DiscusssionCarBuyerProfile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"autoBuyerProfile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"phoneNumber"}},{"kind":"Field","name":{"kind":"Name","value":"email"}},{"kind":"Field","name":{"kind":"Name","value":"name"}}]}}]}});
export const CAR_BUYER_PROFILE = DiscusssionCarBuyerProfileDocument;
export const useDiscusssionCarBuyerProfileQuery = (options?: QueryOptions<DiscusssionCarBuyerProfileQuery, DiscusssionCarBuyerProfileQueryVariables>) =>
  useDocumentQuery(DiscusssionCarBuyerProfileDocument, options);
export const useDiscusssionCarBuyerProfileLazyQuery = (options?: LazyQueryOptions<DiscusssionCarBuyerProfileQuery, DiscusssionCarBuyerProfileQueryVariables>) =>
  useDocumentLazyQuery(DiscusssionCarBuyerProfileDocument, options);