import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type StartPurchaseMutationVariables = Types.Exact<{
  input: Types.StartPurchaseInput;
}>;


export type StartPurchaseMutation = { __typename?: 'Mutation', startPurchase: { __typename?: 'PurchaseOrder', orderId: string, sku: string, offerId: string | null, state: Types.PurchaseState } | null };

export type CompletePurchaseMutationVariables = Types.Exact<{
  orderId: Types.Scalars['ID']['input'];
  proof?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type CompletePurchaseMutation = { __typename?: 'Mutation', completePurchase: Types.PurchaseState | null };

export type RestorePurchasesMutationVariables = Types.Exact<{
  proofs: Array<Types.Scalars['String']['input']> | Types.Scalars['String']['input'];
}>;


export type RestorePurchasesMutation = { __typename?: 'Mutation', restorePurchases: { __typename?: 'RestoredPurchases', titles: Array<string>, isForOtherAccount: boolean } | null };

export const StartPurchaseDocument = /* @__PURE__ */ createDocument<StartPurchaseMutation, StartPurchaseMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"StartPurchase"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"StartPurchaseInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"startPurchase"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"orderId"}},{"kind":"Field","name":{"kind":"Name","value":"sku"}},{"kind":"Field","name":{"kind":"Name","value":"offerId"}},{"kind":"Field","name":{"kind":"Name","value":"state"}}]}}]}});
export const useStartPurchaseMutation = (options?: MutationOptions<StartPurchaseMutation, StartPurchaseMutationVariables>) =>
  useDocumentMutation(StartPurchaseDocument, options);

export const CompletePurchaseDocument = /* @__PURE__ */ createDocument<CompletePurchaseMutation, CompletePurchaseMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CompletePurchase"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"orderId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"proof"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"completePurchase"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"orderId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"orderId"}}},{"kind":"Argument","name":{"kind":"Name","value":"proof"},"value":{"kind":"Variable","name":{"kind":"Name","value":"proof"}}}]}]}});
export const useCompletePurchaseMutation = (options?: MutationOptions<CompletePurchaseMutation, CompletePurchaseMutationVariables>) =>
  useDocumentMutation(CompletePurchaseDocument, options);

export const RestorePurchasesDocument = /* @__PURE__ */ createDocument<RestorePurchasesMutation, RestorePurchasesMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RestorePurchases"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"proofs"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"restorePurchases"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"proofs"},"value":{"kind":"Variable","name":{"kind":"Name","value":"proofs"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"titles"}},{"kind":"Field","name":{"kind":"Name","value":"isForOtherAccount"}}]}}]}});
export const useRestorePurchasesMutation = (options?: MutationOptions<RestorePurchasesMutation, RestorePurchasesMutationVariables>) =>
  useDocumentMutation(RestorePurchasesDocument, options);