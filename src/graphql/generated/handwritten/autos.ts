import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
export type GetAutosYearMakeModelQueryVariables = Types.Exact<{
  syncToken?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type GetAutosYearMakeModelQuery = { __typename?: 'Query', vehicles: { __typename?: 'VehicleCatalogue', syncToken: string | null, noChange: boolean | null, vehicleYears: Array<{ __typename?: 'VehicleYear', name: string | null, vehicleMakes: Array<{ __typename?: 'VehicleMake', name: string | null, vehicleModels: Array<{ __typename?: 'VehicleModel', name: string | null }> | null }> | null }> | null } | null };

export type CreateProxyNumberMutationVariables = Types.Exact<{
  data: Types.ProxyNumberInput;
}>;


export type CreateProxyNumberMutation = { __typename?: 'Mutation', createProxyNumber: { __typename?: 'ProxyNumber', proxyNumber: string | null, expirationTime: string | null } | null };

export const AUTOS_YEAR_MAKE_MODEL_QUERY = /* @__PURE__ */ createDocument<GetAutosYearMakeModelQuery, GetAutosYearMakeModelQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetAutosYearMakeModel"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"syncToken"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"vehicles"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"syncToken"},"value":{"kind":"Variable","name":{"kind":"Name","value":"syncToken"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"syncToken"}},{"kind":"Field","name":{"kind":"Name","value":"noChange"}},{"kind":"Field","name":{"kind":"Name","value":"vehicleYears"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"vehicleMakes"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"vehicleModels"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}}]}}]}}]}}]}}]}});

export const AUTOS_CREATE_PROXY_NUMBER = /* @__PURE__ */ createDocument<CreateProxyNumberMutation, CreateProxyNumberMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreateProxyNumber"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"data"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ProxyNumberInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createProxyNumber"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"Variable","name":{"kind":"Name","value":"data"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"proxyNumber"}},{"kind":"Field","name":{"kind":"Name","value":"expirationTime"}}]}}]}});