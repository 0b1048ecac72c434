import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type UpdateAppQueryVariables = Types.Exact<{
  appversion: Types.Scalars['String']['input'];
}>;


export type UpdateAppQuery = { __typename?: 'Query', updateApp: { __typename?: 'AppUpdate', updateType: string | null, appStoreUrl: string | null, playStoreUrl: string | null } | null };

export const UpdateAppDocument = /* @__PURE__ */ createDocument<UpdateAppQuery, UpdateAppQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"UpdateApp"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"appversion"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateApp"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"appVersion"},"value":{"kind":"Variable","name":{"kind":"Name","value":"appversion"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateType"}},{"kind":"Field","name":{"kind":"Name","value":"appStoreUrl"}},{"kind":"Field","name":{"kind":"Name","value":"playStoreUrl"}}]}}]}});
export const UPDATE_APP = UpdateAppDocument;
export const useUpdateAppQuery = (options: QueryOptions<UpdateAppQuery, UpdateAppQueryVariables>) =>
  useDocumentQuery(UpdateAppDocument, options);
export const useUpdateAppLazyQuery = (options?: LazyQueryOptions<UpdateAppQuery, UpdateAppQueryVariables>) =>
  useDocumentLazyQuery(UpdateAppDocument, options);