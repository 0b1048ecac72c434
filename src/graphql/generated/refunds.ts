import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type ShippingReturnFragment = { __typename?: 'ReturnView', returnView: Types.ReturnViewState | null, returnData: { __typename?: 'ReturnData', returnId: string, paymentId: string | null, itemId: string | null, listingId: string | null, itemTitle: string | null, itemPrice: number | null, sellerPayout: number | null, returnAmount: number | null, buyerDebitAmount: number | null, itemImageUrl: string | null, buyerName: string | null, buyerEmail: string | null, buyerImageUrl: string | null, inspectionExpirationTime: string | null, buyerRequestReturnWindowDays: number | null, buyerRequestReturnExpirationTime: string | null, sellerAcceptReturnWindowDays: number | null, sellerAcceptReturnExpirationTime: string | null, buyerRequestReturnTime: string | null, returnReason: string | null, returnReasonDescription: string | null, inspectionWindowDays: number | null, sellerImageUrl: string | null, showCanSendPhotosLabel: boolean | null, buyerProtectionClaimWindowDays: number | null, buyerProtectionClaimExpirationTime: string | null, returnReasonOptions: Array<{ __typename?: 'ReturnReasonOption', title: string | null, subtitle: string | null, returnFlow: string | null, bpClaimReason: string | null }> | null } | null };

export type BuyerShippingReturnViewQueryVariables = Types.Exact<{
  returnId: Types.Scalars['String']['input'];
}>;


export type BuyerShippingReturnViewQuery = { __typename?: 'Query', getReturnBuyerView: { __typename?: 'ReturnView', returnView: Types.ReturnViewState | null, returnData: { __typename?: 'ReturnData', returnId: string, paymentId: string | null, itemId: string | null, listingId: string | null, itemTitle: string | null, itemPrice: number | null, sellerPayout: number | null, returnAmount: number | null, buyerDebitAmount: number | null, itemImageUrl: string | null, buyerName: string | null, buyerEmail: string | null, buyerImageUrl: string | null, inspectionExpirationTime: string | null, buyerRequestReturnWindowDays: number | null, buyerRequestReturnExpirationTime: string | null, sellerAcceptReturnWindowDays: number | null, sellerAcceptReturnExpirationTime: string | null, buyerRequestReturnTime: string | null, returnReason: string | null, returnReasonDescription: string | null, inspectionWindowDays: number | null, sellerImageUrl: string | null, showCanSendPhotosLabel: boolean | null, buyerProtectionClaimWindowDays: number | null, buyerProtectionClaimExpirationTime: string | null, returnReasonOptions: Array<{ __typename?: 'ReturnReasonOption', title: string | null, subtitle: string | null, returnFlow: string | null, bpClaimReason: string | null }> | null } | null } | null };

export type BuyerRequestRefundMutationVariables = Types.Exact<{
  returnId: Types.Scalars['String']['input'];
  reasonDescription: Types.Scalars['String']['input'];
}>;


export type BuyerRequestRefundMutation = { __typename?: 'Mutation', returnBuyerRequest: boolean | null };

export type BuyerCloseRefundMutationVariables = Types.Exact<{
  returnId: Types.Scalars['String']['input'];
}>;


export type BuyerCloseRefundMutation = { __typename?: 'Mutation', returnBuyerClose: boolean | null };

export type SellerShippingReturnViewQueryVariables = Types.Exact<{
  returnId: Types.Scalars['String']['input'];
}>;


export type SellerShippingReturnViewQuery = { __typename?: 'Query', getReturnSellerView: { __typename?: 'ReturnView', returnView: Types.ReturnViewState | null, returnData: { __typename?: 'ReturnData', returnId: string, paymentId: string | null, itemId: string | null, listingId: string | null, itemTitle: string | null, itemPrice: number | null, sellerPayout: number | null, returnAmount: number | null, buyerDebitAmount: number | null, itemImageUrl: string | null, buyerName: string | null, buyerEmail: string | null, buyerImageUrl: string | null, inspectionExpirationTime: string | null, buyerRequestReturnWindowDays: number | null, buyerRequestReturnExpirationTime: string | null, sellerAcceptReturnWindowDays: number | null, sellerAcceptReturnExpirationTime: string | null, buyerRequestReturnTime: string | null, returnReason: string | null, returnReasonDescription: string | null, inspectionWindowDays: number | null, sellerImageUrl: string | null, showCanSendPhotosLabel: boolean | null, buyerProtectionClaimWindowDays: number | null, buyerProtectionClaimExpirationTime: string | null, returnReasonOptions: Array<{ __typename?: 'ReturnReasonOption', title: string | null, subtitle: string | null, returnFlow: string | null, bpClaimReason: string | null }> | null } | null } | null };

export type SellerAcceptRefundMutationVariables = Types.Exact<{
  returnId: Types.Scalars['String']['input'];
}>;


export type SellerAcceptRefundMutation = { __typename?: 'Mutation', returnSellerAccept: { __typename?: 'ReturnView', returnData: { __typename?: 'ReturnData', sellerAcceptReturnExpirationTime: string | null } | null } | null };

export type SellerDeclineRefundMutationVariables = Types.Exact<{
  returnId: Types.Scalars['String']['input'];
  declineReturnReason?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type SellerDeclineRefundMutation = { __typename?: 'Mutation', returnSellerDecline: boolean | null };

export const ShippingReturnFragmentDoc = /* @__PURE__ */ createDocument<ShippingReturnFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"shippingReturn"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ReturnView"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"returnView"}},{"kind":"Field","name":{"kind":"Name","value":"returnData"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"returnId"}},{"kind":"Field","name":{"kind":"Name","value":"paymentId"}},{"kind":"Field","name":{"kind":"Name","value":"itemId"}},{"kind":"Field","name":{"kind":"Name","value":"listingId"}},{"kind":"Field","name":{"kind":"Name","value":"itemTitle"}},{"kind":"Field","name":{"kind":"Name","value":"itemPrice"}},{"kind":"Field","name":{"kind":"Name","value":"sellerPayout"}},{"kind":"Field","name":{"kind":"Name","value":"returnAmount"}},{"kind":"Field","name":{"kind":"Name","value":"buyerDebitAmount"}},{"kind":"Field","name":{"kind":"Name","value":"itemImageUrl"}},{"kind":"Field","name":{"kind":"Name","value":"buyerName"}},{"kind":"Field","name":{"kind":"Name","value":"buyerEmail"}},{"kind":"Field","name":{"kind":"Name","value":"buyerImageUrl"}},{"kind":"Field","name":{"kind":"Name","value":"inspectionExpirationTime"}},{"kind":"Field","name":{"kind":"Name","value":"buyerRequestReturnWindowDays"}},{"kind":"Field","name":{"kind":"Name","value":"buyerRequestReturnExpirationTime"}},{"kind":"Field","name":{"kind":"Name","value":"sellerAcceptReturnWindowDays"}},{"kind":"Field","name":{"kind":"Name","value":"sellerAcceptReturnExpirationTime"}},{"kind":"Field","name":{"kind":"Name","value":"buyerRequestReturnTime"}},{"kind":"Field","name":{"kind":"Name","value":"returnReason"}},{"kind":"Field","name":{"kind":"Name","value":"returnReasonDescription"}},{"kind":"Field","name":{"kind":"Name","value":"inspectionWindowDays"}},{"kind":"Field","name":{"kind":"Name","value":"sellerImageUrl"}},{"kind":"Field","name":{"kind":"Name","value":"showCanSendPhotosLabel"}},{"kind":"Field","name":{"kind":"Name","value":"buyerProtectionClaimWindowDays"}},{"kind":"Field","name":{"kind":"Name","value":"buyerProtectionClaimExpirationTime"}},{"kind":"Field","name":{"kind":"Name","value":"returnReasonOptions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"subtitle"}},{"kind":"Field","name":{"kind":"Name","value":"returnFlow"}},{"kind":"Field","name":{"kind":"Name","value":"bpClaimReason"}}]}}]}}]}});

export const BuyerShippingReturnViewDocument = /* @__PURE__ */ createDocument<BuyerShippingReturnViewQuery, BuyerShippingReturnViewQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"BuyerShippingReturnView"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"returnId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getReturnBuyerView"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"returnId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"returnId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"shippingReturn"}}]}}]}}, [ShippingReturnFragmentDoc]);
export const GET_BUYER_RETURN_VIEW = BuyerShippingReturnViewDocument;
export const useBuyerShippingReturnViewQuery = (options: QueryOptions<BuyerShippingReturnViewQuery, BuyerShippingReturnViewQueryVariables>) =>
  useDocumentQuery(BuyerShippingReturnViewDocument, options);
export const useBuyerShippingReturnViewLazyQuery = (options?: LazyQueryOptions<BuyerShippingReturnViewQuery, BuyerShippingReturnViewQueryVariables>) =>
  useDocumentLazyQuery(BuyerShippingReturnViewDocument, options);

export const BuyerRequestRefundDocument = /* @__PURE__ */ createDocument<BuyerRequestRefundMutation, BuyerRequestRefundMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"BuyerRequestRefund"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"returnId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"reasonDescription"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"returnBuyerRequest"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"returnId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"returnId"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"reasonDescription"},"value":{"kind":"Variable","name":{"kind":"Name","value":"reasonDescription"}}}]}}]}]}});
export const BUYER_REQUEST_REFUND = BuyerRequestRefundDocument;
export const useBuyerRequestRefundMutation = (options?: MutationOptions<BuyerRequestRefundMutation, BuyerRequestRefundMutationVariables>) =>
  useDocumentMutation(BuyerRequestRefundDocument, options);

export const BuyerCloseRefundDocument = /* @__PURE__ */ createDocument<BuyerCloseRefundMutation, BuyerCloseRefundMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"BuyerCloseRefund"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"returnId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"returnBuyerClose"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"returnId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"returnId"}}}]}]}});
export const BUYER_CLOSE_REFUND = BuyerCloseRefundDocument;
export const useBuyerCloseRefundMutation = (options?: MutationOptions<BuyerCloseRefundMutation, BuyerCloseRefundMutationVariables>) =>
  useDocumentMutation(BuyerCloseRefundDocument, options);

export const SellerShippingReturnViewDocument = /* @__PURE__ */ createDocument<SellerShippingReturnViewQuery, SellerShippingReturnViewQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"SellerShippingReturnView"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"returnId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getReturnSellerView"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"returnId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"returnId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"shippingReturn"}}]}}]}}, [ShippingReturnFragmentDoc]);
export const GET_SELLER_RETURN_VIEW = SellerShippingReturnViewDocument;
export const useSellerShippingReturnViewQuery = (options: QueryOptions<SellerShippingReturnViewQuery, SellerShippingReturnViewQueryVariables>) =>
  useDocumentQuery(SellerShippingReturnViewDocument, options);
export const useSellerShippingReturnViewLazyQuery = (options?: LazyQueryOptions<SellerShippingReturnViewQuery, SellerShippingReturnViewQueryVariables>) =>
  useDocumentLazyQuery(SellerShippingReturnViewDocument, options);

export const SellerAcceptRefundDocument = /* @__PURE__ */ createDocument<SellerAcceptRefundMutation, SellerAcceptRefundMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SellerAcceptRefund"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"returnId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"returnSellerAccept"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"returnId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"returnId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"returnData"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"sellerAcceptReturnExpirationTime"}}]}}]}}]}});
export const SELLER_ACCEPT_REFUND = SellerAcceptRefundDocument;
export const useSellerAcceptRefundMutation = (options?: MutationOptions<SellerAcceptRefundMutation, SellerAcceptRefundMutationVariables>) =>
  useDocumentMutation(SellerAcceptRefundDocument, options);

export const SellerDeclineRefundDocument = /* @__PURE__ */ createDocument<SellerDeclineRefundMutation, SellerDeclineRefundMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SellerDeclineRefund"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"returnId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"declineReturnReason"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"returnSellerDecline"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"returnId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"returnId"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"declineReturnReason"},"value":{"kind":"Variable","name":{"kind":"Name","value":"declineReturnReason"}}}]}}]}]}});
export const SELLER_DECLINE_REFUND = SellerDeclineRefundDocument;
export const useSellerDeclineRefundMutation = (options?: MutationOptions<SellerDeclineRefundMutation, SellerDeclineRefundMutationVariables>) =>
  useDocumentMutation(SellerDeclineRefundDocument, options);