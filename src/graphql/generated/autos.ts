import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type GetAutosYearMakeModelQueryVariables = Types.Exact<{
  syncToken?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type GetAutosYearMakeModelQuery = { __typename?: 'Query', vehicles: { __typename?: 'VehicleCatalogue', syncToken: string | null, noChange: boolean | null, vehicleYears: Array<{ __typename?: 'VehicleYear', name: string | null, vehicleMakes: Array<{ __typename?: 'VehicleMake', name: string | null, vehicleModels: Array<{ __typename?: 'VehicleModel', name: string | null }> | null }> | null }> | null } | null };

export type CreateProxyNumberMutationVariables = Types.Exact<{
  data: Types.ProxyNumberInput;
}>;


export type CreateProxyNumberMutation = { __typename?: 'Mutation', createProxyNumber: { __typename?: 'ProxyNumber', proxyNumber: string | null, expirationTime: string | null } | null };

export type GetVehicleTrimsQueryVariables = Types.Exact<{
  year: Types.Scalars['String']['input'];
  make: Types.Scalars['String']['input'];
  model: Types.Scalars['String']['input'];
}>;


export type GetVehicleTrimsQuery = { __typename?: 'Query', vehicleStyles: { __typename?: 'VehicleStyles', trims: Array<{ __typename?: 'VehicleTrim', name: string | null, vehicles: Array<{ __typename?: 'VehicleVariant', id: string, name: string | null }> | null }> | null } | null };

export type GetVehicleFeaturesQueryVariables = Types.Exact<{
  id: Types.Scalars['ID']['input'];
}>;


export type GetVehicleFeaturesQuery = { __typename?: 'Query', vehicleFeatures: { __typename?: 'VehicleFeatures', optionCategories: Array<{ __typename?: 'VehicleOptionCategory', label: string | null, options: Array<{ __typename?: 'VehicleOption', key: string, label: string | null, selected: boolean | null }> | null }> | null } | null };

export type GetVehicleInstantOfferQueryVariables = Types.Exact<{
  zip?: Types.InputMaybe<Types.Scalars['String']['input']>;
  listingId: Types.Scalars['ID']['input'];
  miles?: Types.InputMaybe<Types.Scalars['Int']['input']>;
  year?: Types.InputMaybe<Types.Scalars['Int']['input']>;
}>;


export type GetVehicleInstantOfferQuery = { __typename?: 'Query', getAutosInstantOffer: { __typename?: 'AutosInstantOffer', showModal: boolean | null, modalData: { __typename?: 'AutosInstantOfferModal', buttons: Array<{ __typename?: 'AutosInstantOfferButton', type: string | null, actionUrl: string | null }> | null } | null } | null };

export const GetAutosYearMakeModelDocument = /* @__PURE__ */ createDocument<GetAutosYearMakeModelQuery, GetAutosYearMakeModelQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetAutosYearMakeModel"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"syncToken"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"vehicles"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"syncToken"},"value":{"kind":"Variable","name":{"kind":"Name","value":"syncToken"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"syncToken"}},{"kind":"Field","name":{"kind":"Name","value":"noChange"}},{"kind":"Field","name":{"kind":"Name","value":"vehicleYears"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"vehicleMakes"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"vehicleModels"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}}]}}]}}]}}]}}]}});
export const AUTOS_YEAR_MAKE_MODEL_QUERY = GetAutosYearMakeModelDocument;
export const useGetAutosYearMakeModelQuery = (options?: QueryOptions<GetAutosYearMakeModelQuery, GetAutosYearMakeModelQueryVariables>) =>
  useDocumentQuery(GetAutosYearMakeModelDocument, options);
export const useGetAutosYearMakeModelLazyQuery = (options?: LazyQueryOptions<GetAutosYearMakeModelQuery, GetAutosYearMakeModelQueryVariables>) =>
  useDocumentLazyQuery(GetAutosYearMakeModelDocument, options);

export const CreateProxyNumberDocument = /* @__PURE__ */ createDocument<CreateProxyNumberMutation, CreateProxyNumberMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreateProxyNumber"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"data"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ProxyNumberInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createProxyNumber"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"Variable","name":{"kind":"Name","value":"data"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"proxyNumber"}},{"kind":"Field","name":{"kind":"Name","value":"expirationTime"}}]}}]}});
export const AUTOS_CREATE_PROXY_NUMBER = CreateProxyNumberDocument;
export const useCreateProxyNumberMutation = (options?: MutationOptions<CreateProxyNumberMutation, CreateProxyNumberMutationVariables>) =>
  useDocumentMutation(CreateProxyNumberDocument, options);

export const GetVehicleTrimsDocument = /* @__PURE__ */ createDocument<GetVehicleTrimsQuery, GetVehicleTrimsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetVehicleTrims"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"year"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"make"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"model"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"vehicleStyles"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"year"},"value":{"kind":"Variable","name":{"kind":"Name","value":"year"}}},{"kind":"Argument","name":{"kind":"Name","value":"make"},"value":{"kind":"Variable","name":{"kind":"Name","value":"make"}}},{"kind":"Argument","name":{"kind":"Name","value":"model"},"value":{"kind":"Variable","name":{"kind":"Name","value":"model"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"trims"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"vehicles"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}}]}}]}}]}}]}});
export const GET_VEHICLE_TRIMS = GetVehicleTrimsDocument;
export const useGetVehicleTrimsQuery = (options: QueryOptions<GetVehicleTrimsQuery, GetVehicleTrimsQueryVariables>) =>
  useDocumentQuery(GetVehicleTrimsDocument, options);
export const useGetVehicleTrimsLazyQuery = (options?: LazyQueryOptions<GetVehicleTrimsQuery, GetVehicleTrimsQueryVariables>) =>
  useDocumentLazyQuery(GetVehicleTrimsDocument, options);

export const GetVehicleFeaturesDocument = /* @__PURE__ */ createDocument<GetVehicleFeaturesQuery, GetVehicleFeaturesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetVehicleFeatures"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"vehicleFeatures"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"optionCategories"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"options"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"key"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"selected"}}]}}]}}]}}]}});
export const GET_VEHICLE_FEATURES = GetVehicleFeaturesDocument;
export const useGetVehicleFeaturesQuery = (options: QueryOptions<GetVehicleFeaturesQuery, GetVehicleFeaturesQueryVariables>) =>
  useDocumentQuery(GetVehicleFeaturesDocument, options);
export const useGetVehicleFeaturesLazyQuery = (options?: LazyQueryOptions<GetVehicleFeaturesQuery, GetVehicleFeaturesQueryVariables>) =>
  useDocumentLazyQuery(GetVehicleFeaturesDocument, options);

export const GetVehicleInstantOfferDocument = /* @__PURE__ */ createDocument<GetVehicleInstantOfferQuery, GetVehicleInstantOfferQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetVehicleInstantOffer"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"zip"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"miles"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"year"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getAutosInstantOffer"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"zip"},"value":{"kind":"Variable","name":{"kind":"Name","value":"zip"}}},{"kind":"Argument","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}}},{"kind":"Argument","name":{"kind":"Name","value":"miles"},"value":{"kind":"Variable","name":{"kind":"Name","value":"miles"}}},{"kind":"Argument","name":{"kind":"Name","value":"year"},"value":{"kind":"Variable","name":{"kind":"Name","value":"year"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"showModal"}},{"kind":"Field","name":{"kind":"Name","value":"modalData"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"buttons"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"actionUrl"}}]}}]}}]}}]}});
export const GET_VEHICLE_INSTANT_OFFER = GetVehicleInstantOfferDocument;
export const useGetVehicleInstantOfferQuery = (options: QueryOptions<GetVehicleInstantOfferQuery, GetVehicleInstantOfferQueryVariables>) =>
  useDocumentQuery(GetVehicleInstantOfferDocument, options);
export const useGetVehicleInstantOfferLazyQuery = (options?: LazyQueryOptions<GetVehicleInstantOfferQuery, GetVehicleInstantOfferQueryVariables>) =>
  useDocumentLazyQuery(GetVehicleInstantOfferDocument, options);