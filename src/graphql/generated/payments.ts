import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type AddPaymentMethodMutationVariables = Types.Exact<{
  token: Types.Scalars['String']['input'];
  multifactorHeaderInfo?: Types.InputMaybe<Types.MultifactorHeaderInfo>;
}>;


export type AddPaymentMethodMutation = { __typename?: 'Mutation', addPaymentMethod: { __typename?: 'PaymentMethod', type: string | null, uuid: string | null } | null };

export type AddDepositMethodMutationVariables = Types.Exact<{
  token: Types.Scalars['String']['input'];
  instantPayout?: Types.InputMaybe<Types.Scalars['Boolean']['input']>;
  multifactorHeaderInfo?: Types.InputMaybe<Types.MultifactorHeaderInfo>;
}>;


export type AddDepositMethodMutation = { __typename?: 'Mutation', addDepositMethod: { __typename?: 'AddDepositMethodResponse', depositMethod: { __typename?: 'DepositMethod', type: string | null, supportsInstantPayouts: boolean | null } | null } | null };

export type KycMutationVariables = Types.Exact<{
  token: Types.Scalars['String']['input'];
  kycType?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type KycMutation = { __typename?: 'Mutation', kyc: Array<{ __typename?: 'InfoNeeded', actionPath: string | null }> | null };

export type PaymentAccountQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type PaymentAccountQuery = { __typename?: 'Query', paymentAccount: { __typename?: 'PaymentAccount', balance: string | null, infoNeeded: Array<{ __typename?: 'InfoNeeded', actionPath: string | null }> | null, paymentAccountDetails: { __typename?: 'PaymentAccountDetails', instantPayoutEnabled: boolean | null } | null, depositMethods: Array<{ __typename?: 'DepositMethod', uuid: string | null, type: string | null, lastFour: string | null, default: boolean | null, supportsInstantPayouts: boolean | null }> | null, paymentMethods: Array<{ __typename?: 'PaymentMethod', uuid: string | null, type: string | null, default: boolean | null, creditCard: { __typename?: 'CreditCard', cardType: string | null, lastFour: string | null, displayName: string | null } | null }> | null } | null };

export type InstantPayoutMutationVariables = Types.Exact<{
  enabled: Types.Scalars['Boolean']['input'];
}>;


export type InstantPayoutMutation = { __typename?: 'Mutation', instantPayout: { __typename?: 'InstantPayout', optInToInstantPayouts: boolean | null } | null };

export type FetchPaymentMethodsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type FetchPaymentMethodsQuery = { __typename?: 'Query', fetchPaymentMethods: Array<{ __typename?: 'PaymentMethod', uuid: string | null, type: string | null, default: boolean | null, creditCard: { __typename?: 'CreditCard', displayName: string | null, cardType: string | null, lastFour: string | null } | null }> | null };

export type SetDefaultPaymentMethodMutationVariables = Types.Exact<{
  id: Types.Scalars['String']['input'];
}>;


export type SetDefaultPaymentMethodMutation = { __typename?: 'Mutation', setDefaultPaymentMethod: boolean | null };

export type RemovePaymentMethodMutationVariables = Types.Exact<{
  id: Types.Scalars['String']['input'];
}>;


export type RemovePaymentMethodMutation = { __typename?: 'Mutation', removePaymentMethod: boolean | null };

export type AddVirtualWalletMutationVariables = Types.Exact<{
  walletType: Types.Scalars['String']['input'];
}>;


export type AddVirtualWalletMutation = { __typename?: 'Mutation', addVirtualWallet: { __typename?: 'PaymentMethod', uuid: string | null } | null };

export type PaymentHistoryQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type PaymentHistoryQuery = { __typename?: 'Query', paymentHistory: Array<{ __typename?: 'PaymentHistoryEntry', orderId: string | null, paymentUUID: string | null, itemImageUrl: string | null, sellerId: number | null, purchaseDate: string | null, itemTitle: string | null, purchaseAmount: string | null, payoutAmount: string | null, isShippingTransaction: boolean | null, isPaymentPending: boolean | null }> | null };

export type PaymentDetailQueryVariables = Types.Exact<{
  paymentId: Types.Scalars['String']['input'];
}>;


export type PaymentDetailQuery = { __typename?: 'Query', paymentDetail: { __typename?: 'PaymentDetail', viewInfo: { __typename?: 'PaymentDetailView', statusTitle: string | null } | null, paymentInfo: { __typename?: 'PaymentInfo', uuid: string | null, itemPrice: string | null, fees: string | null, payoutAmount: string | null } | null, shippingInfo: { __typename?: 'PaymentShippingInfo', buyerId: number | null, buyerName: string | null, buyerImageUrl: string | null, trackingUrl: string | null } | null, listing: { __typename?: 'Listing', id: string | null, listingId: string, title: string | null, price: string | null, photos: Array<{ __typename?: 'ListingPhoto', squareSmall: { __typename?: 'Image', url: string | null } | null }> | null } | null } | null };

export const AddPaymentMethodDocument = /* @__PURE__ */ createDocument<AddPaymentMethodMutation, AddPaymentMethodMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AddPaymentMethod"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"token"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"multifactorHeaderInfo"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"MultifactorHeaderInfo"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"addPaymentMethod"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"token"},"value":{"kind":"Variable","name":{"kind":"Name","value":"token"}}},{"kind":"Argument","name":{"kind":"Name","value":"multifactorHeaderInfo"},"value":{"kind":"Variable","name":{"kind":"Name","value":"multifactorHeaderInfo"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"uuid"}}]}}]}});
export const ADD_PAYMENT_METHOD_MUTATION = AddPaymentMethodDocument;
export const useAddPaymentMethodMutation = (options?: MutationOptions<AddPaymentMethodMutation, AddPaymentMethodMutationVariables>) =>
  useDocumentMutation(AddPaymentMethodDocument, options);

export const AddDepositMethodDocument = /* @__PURE__ */ createDocument<AddDepositMethodMutation, AddDepositMethodMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AddDepositMethod"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"token"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"instantPayout"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"multifactorHeaderInfo"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"MultifactorHeaderInfo"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"addDepositMethod"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"token"},"value":{"kind":"Variable","name":{"kind":"Name","value":"token"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"instantPayout"},"value":{"kind":"Variable","name":{"kind":"Name","value":"instantPayout"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"multifactorHeaderInfo"},"value":{"kind":"Variable","name":{"kind":"Name","value":"multifactorHeaderInfo"}}}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"depositMethod"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"supportsInstantPayouts"}}]}}]}}]}});
export const ADD_DEPOSIT_METHOD = AddDepositMethodDocument;
export const useAddDepositMethodMutation = (options?: MutationOptions<AddDepositMethodMutation, AddDepositMethodMutationVariables>) =>
  useDocumentMutation(AddDepositMethodDocument, options);

export const KycDocument = /* @__PURE__ */ createDocument<KycMutation, KycMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"KYC"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"token"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"kycType"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"kyc"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"token"},"value":{"kind":"Variable","name":{"kind":"Name","value":"token"}}},{"kind":"Argument","name":{"kind":"Name","value":"kycType"},"value":{"kind":"Variable","name":{"kind":"Name","value":"kycType"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"actionPath"}}]}}]}});
export const UPDATE_KYC = KycDocument;
export const useKycMutation = (options?: MutationOptions<KycMutation, KycMutationVariables>) =>
  useDocumentMutation(KycDocument, options);

export const PaymentAccountDocument = /* @__PURE__ */ createDocument<PaymentAccountQuery, PaymentAccountQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"PaymentAccount"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"paymentAccount"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"infoNeeded"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"actionPath"}}]}},{"kind":"Field","name":{"kind":"Name","value":"paymentAccountDetails"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"instantPayoutEnabled"}}]}},{"kind":"Field","name":{"kind":"Name","value":"balance"}},{"kind":"Field","name":{"kind":"Name","value":"depositMethods"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"uuid"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"lastFour"}},{"kind":"Field","name":{"kind":"Name","value":"default"}},{"kind":"Field","name":{"kind":"Name","value":"supportsInstantPayouts"}}]}},{"kind":"Field","name":{"kind":"Name","value":"paymentMethods"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"uuid"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"default"}},{"kind":"Field","name":{"kind":"Name","value":"creditCard"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"cardType"}},{"kind":"Field","name":{"kind":"Name","value":"lastFour"}},{"kind":"Field","name":{"kind":"Name","value":"displayName"}}]}}]}}]}}]}});
export const PAYMENT_ACCOUNT_QUERY = PaymentAccountDocument;
export const usePaymentAccountQuery = (options?: QueryOptions<PaymentAccountQuery, PaymentAccountQueryVariables>) =>
  useDocumentQuery(PaymentAccountDocument, options);
export const usePaymentAccountLazyQuery = (options?: LazyQueryOptions<PaymentAccountQuery, PaymentAccountQueryVariables>) =>
  useDocumentLazyQuery(PaymentAccountDocument, options);

export const InstantPayoutDocument = /* @__PURE__ */ createDocument<InstantPayoutMutation, InstantPayoutMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"InstantPayout"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"enabled"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"instantPayout"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"enabled"},"value":{"kind":"Variable","name":{"kind":"Name","value":"enabled"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"optInToInstantPayouts"}}]}}]}});
export const INSTANT_PAYOUT = InstantPayoutDocument;
export const useInstantPayoutMutation = (options?: MutationOptions<InstantPayoutMutation, InstantPayoutMutationVariables>) =>
  useDocumentMutation(InstantPayoutDocument, options);

export const FetchPaymentMethodsDocument = /* @__PURE__ */ createDocument<FetchPaymentMethodsQuery, FetchPaymentMethodsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"FetchPaymentMethods"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"fetchPaymentMethods"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"uuid"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"default"}},{"kind":"Field","name":{"kind":"Name","value":"creditCard"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"displayName"}},{"kind":"Field","name":{"kind":"Name","value":"cardType"}},{"kind":"Field","name":{"kind":"Name","value":"lastFour"}}]}}]}}]}});
export const FETCH_PAYMENT_METHODS = FetchPaymentMethodsDocument;
export const useFetchPaymentMethodsQuery = (options?: QueryOptions<FetchPaymentMethodsQuery, FetchPaymentMethodsQueryVariables>) =>
  useDocumentQuery(FetchPaymentMethodsDocument, options);
export const useFetchPaymentMethodsLazyQuery = (options?: LazyQueryOptions<FetchPaymentMethodsQuery, FetchPaymentMethodsQueryVariables>) =>
  useDocumentLazyQuery(FetchPaymentMethodsDocument, options);

export const SetDefaultPaymentMethodDocument = /* @__PURE__ */ createDocument<SetDefaultPaymentMethodMutation, SetDefaultPaymentMethodMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"setDefaultPaymentMethod"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"setDefaultPaymentMethod"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"paymentMethodUUID"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}]}]}});
export const SET_DEFAULT_PAYMENT_METHOD = SetDefaultPaymentMethodDocument;
export const useSetDefaultPaymentMethodMutation = (options?: MutationOptions<SetDefaultPaymentMethodMutation, SetDefaultPaymentMethodMutationVariables>) =>
  useDocumentMutation(SetDefaultPaymentMethodDocument, options);

export const RemovePaymentMethodDocument = /* @__PURE__ */ createDocument<RemovePaymentMethodMutation, RemovePaymentMethodMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RemovePaymentMethod"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"removePaymentMethod"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"paymentMethodUUID"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}]}]}});
export const REMOVE_PAYMENT_METHOD = RemovePaymentMethodDocument;
export const useRemovePaymentMethodMutation = (options?: MutationOptions<RemovePaymentMethodMutation, RemovePaymentMethodMutationVariables>) =>
  useDocumentMutation(RemovePaymentMethodDocument, options);

export const AddVirtualWalletDocument = /* @__PURE__ */ createDocument<AddVirtualWalletMutation, AddVirtualWalletMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AddVirtualWallet"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"walletType"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"addVirtualWallet"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"walletType"},"value":{"kind":"Variable","name":{"kind":"Name","value":"walletType"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"uuid"}}]}}]}});
export const ADD_VIRTUAL_WALLET = AddVirtualWalletDocument;
export const useAddVirtualWalletMutation = (options?: MutationOptions<AddVirtualWalletMutation, AddVirtualWalletMutationVariables>) =>
  useDocumentMutation(AddVirtualWalletDocument, options);

export const PaymentHistoryDocument = /* @__PURE__ */ createDocument<PaymentHistoryQuery, PaymentHistoryQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"PaymentHistory"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"paymentHistory"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"orderId"}},{"kind":"Field","name":{"kind":"Name","value":"paymentUUID"}},{"kind":"Field","name":{"kind":"Name","value":"itemImageUrl"}},{"kind":"Field","name":{"kind":"Name","value":"sellerId"}},{"kind":"Field","name":{"kind":"Name","value":"purchaseDate"}},{"kind":"Field","name":{"kind":"Name","value":"itemTitle"}},{"kind":"Field","name":{"kind":"Name","value":"purchaseAmount"}},{"kind":"Field","name":{"kind":"Name","value":"payoutAmount"}},{"kind":"Field","name":{"kind":"Name","value":"isShippingTransaction"}},{"kind":"Field","name":{"kind":"Name","value":"isPaymentPending"}}]}}]}});
export const PAYMENT_HISTORY = PaymentHistoryDocument;
export const usePaymentHistoryQuery = (options?: QueryOptions<PaymentHistoryQuery, PaymentHistoryQueryVariables>) =>
  useDocumentQuery(PaymentHistoryDocument, options);
export const usePaymentHistoryLazyQuery = (options?: LazyQueryOptions<PaymentHistoryQuery, PaymentHistoryQueryVariables>) =>
  useDocumentLazyQuery(PaymentHistoryDocument, options);

export const PaymentDetailDocument = /* @__PURE__ */ createDocument<PaymentDetailQuery, PaymentDetailQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"PaymentDetail"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"paymentId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"paymentDetail"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"paymentId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"paymentId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"viewInfo"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"statusTitle"}}]}},{"kind":"Field","name":{"kind":"Name","value":"paymentInfo"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"uuid"}},{"kind":"Field","name":{"kind":"Name","value":"itemPrice"}},{"kind":"Field","name":{"kind":"Name","value":"fees"}},{"kind":"Field","name":{"kind":"Name","value":"payoutAmount"}}]}},{"kind":"Field","name":{"kind":"Name","value":"shippingInfo"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"buyerId"}},{"kind":"Field","name":{"kind":"Name","value":"buyerName"}},{"kind":"Field","name":{"kind":"Name","value":"buyerImageUrl"}},{"kind":"Field","name":{"kind":"Name","value":"trackingUrl"}}]}},{"kind":"Field","name":{"kind":"Name","value":"listing"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"listingId"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"price"}},{"kind":"Field","name":{"kind":"Name","value":"photos"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"squareSmall"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"url"}}]}}]}}]}}]}}]}});
export const PAYMENT_DETAIL = PaymentDetailDocument;
export const usePaymentDetailQuery = (options: QueryOptions<PaymentDetailQuery, PaymentDetailQueryVariables>) =>
  useDocumentQuery(PaymentDetailDocument, options);
export const usePaymentDetailLazyQuery = (options?: LazyQueryOptions<PaymentDetailQuery, PaymentDetailQueryVariables>) =>
  useDocumentLazyQuery(PaymentDetailDocument, options);