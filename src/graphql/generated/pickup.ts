import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type MakePickupOfferMutationVariables = Types.Exact<{
  offerPrice: Types.Scalars['Float']['input'];
  itemId: Types.Scalars['String']['input'];
}>;


export type MakePickupOfferMutation = { __typename?: 'Mutation', makeOffer: boolean | null };

export const MakePickupOfferDocument = /* @__PURE__ */ createDocument<MakePickupOfferMutation, MakePickupOfferMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"MakePickupOffer"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"offerPrice"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Float"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"makeOffer"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"offerPrice"},"value":{"kind":"Variable","name":{"kind":"Name","value":"offerPrice"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"itemId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"itemId"}}}]}}]}]}});
export const MAKE_PICKUP_OFFER = MakePickupOfferDocument;
export const useMakePickupOfferMutation = (options?: MutationOptions<MakePickupOfferMutation, MakePickupOfferMutationVariables>) =>
  useDocumentMutation(MakePickupOfferDocument, options);