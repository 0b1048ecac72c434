import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type GetSearchAlertsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetSearchAlertsQuery = { __typename?: 'Query', searchAlerts: { __typename?: 'SearchAlerts', alerts: Array<{ __typename?: 'SearchAlert', alertId: string, query: string | null, filters: string | null, vertical: string | null }> | null } | null };

export type CreateSearchAlertMutationVariables = Types.Exact<{
  searchParams: Array<Types.SearchParam> | Types.SearchParam;
}>;


export type CreateSearchAlertMutation = { __typename?: 'Mutation', createSearchAlert: string | null };

export type DeleteSearchAlertByIdMutationVariables = Types.Exact<{
  id: Types.Scalars['ID']['input'];
  source?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type DeleteSearchAlertByIdMutation = { __typename?: 'Mutation', deleteSearchAlert: string | null };

export const GetSearchAlertsDocument = /* @__PURE__ */ createDocument<GetSearchAlertsQuery, GetSearchAlertsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetSearchAlerts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"searchAlerts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"alerts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"alertId"}},{"kind":"Field","name":{"kind":"Name","value":"query"}},{"kind":"Field","name":{"kind":"Name","value":"filters"}},{"kind":"Field","name":{"kind":"Name","value":"vertical"}}]}}]}}]}});
export const useGetSearchAlertsQuery = (options?: QueryOptions<GetSearchAlertsQuery, GetSearchAlertsQueryVariables>) =>
  useDocumentQuery(GetSearchAlertsDocument, options);
export const useGetSearchAlertsLazyQuery = (options?: LazyQueryOptions<GetSearchAlertsQuery, GetSearchAlertsQueryVariables>) =>
  useDocumentLazyQuery(GetSearchAlertsDocument, options);

export const CreateSearchAlertDocument = /* @__PURE__ */ createDocument<CreateSearchAlertMutation, CreateSearchAlertMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreateSearchAlert"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"searchParams"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"SearchParam"}}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createSearchAlert"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"searchParams"},"value":{"kind":"Variable","name":{"kind":"Name","value":"searchParams"}}}]}]}});
export const useCreateSearchAlertMutation = (options?: MutationOptions<CreateSearchAlertMutation, CreateSearchAlertMutationVariables>) =>
  useDocumentMutation(CreateSearchAlertDocument, options);

export const DeleteSearchAlertByIdDocument = /* @__PURE__ */ createDocument<DeleteSearchAlertByIdMutation, DeleteSearchAlertByIdMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DeleteSearchAlertById"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"source"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteSearchAlert"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}},{"kind":"Argument","name":{"kind":"Name","value":"source"},"value":{"kind":"Variable","name":{"kind":"Name","value":"source"}}}]}]}});
export const useDeleteSearchAlertByIdMutation = (options?: MutationOptions<DeleteSearchAlertByIdMutation, DeleteSearchAlertByIdMutationVariables>) =>
  useDocumentMutation(DeleteSearchAlertByIdDocument, options);