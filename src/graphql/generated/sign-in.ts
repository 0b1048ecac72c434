import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type GetFederatedLoginInfoQueryVariables = Types.Exact<{
  clientType: Types.Scalars['String']['input'];
  provider: Types.Scalars['String']['input'];
}>;


export type GetFederatedLoginInfoQuery = { __typename?: 'Query', federatedLoginInfo: { __typename?: 'FederatedLoginInfo', scope: Array<string> | null, clientId: string | null, state: string | null, redirectUri: string | null } | null };

export const GetFederatedLoginInfoDocument = /* @__PURE__ */ createDocument<GetFederatedLoginInfoQuery, GetFederatedLoginInfoQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetFederatedLoginInfo"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"clientType"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"provider"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"federatedLoginInfo"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"clientType"},"value":{"kind":"Variable","name":{"kind":"Name","value":"clientType"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"provider"},"value":{"kind":"Variable","name":{"kind":"Name","value":"provider"}}}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"scope"}},{"kind":"Field","name":{"kind":"Name","value":"clientId"}},{"kind":"Field","name":{"kind":"Name","value":"state"}},{"kind":"Field","name":{"kind":"Name","value":"redirectUri"}}]}}]}});
export const useGetFederatedLoginInfoQuery = (options: QueryOptions<GetFederatedLoginInfoQuery, GetFederatedLoginInfoQueryVariables>) =>
  useDocumentQuery(GetFederatedLoginInfoDocument, options);
export const useGetFederatedLoginInfoLazyQuery = (options?: LazyQueryOptions<GetFederatedLoginInfoQuery, GetFederatedLoginInfoQueryVariables>) =>
  useDocumentLazyQuery(GetFederatedLoginInfoDocument, options);