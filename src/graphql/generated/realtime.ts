import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type GetAblyConfigQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetAblyConfigQuery = { __typename?: 'Query', channel: { __typename?: 'RealtimeTokenRequest', keyName: string | null, ttl: number | null, timestamp: number | null, capability: string | null, clientId: string | null, nonce: string | null, mac: string | null } | null };

export const GetAblyConfigDocument = /* @__PURE__ */ createDocument<GetAblyConfigQuery, GetAblyConfigQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetAblyConfig"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"channel"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"keyName"}},{"kind":"Field","name":{"kind":"Name","value":"ttl"}},{"kind":"Field","name":{"kind":"Name","value":"timestamp"}},{"kind":"Field","name":{"kind":"Name","value":"capability"}},{"kind":"Field","name":{"kind":"Name","value":"clientId"}},{"kind":"Field","name":{"kind":"Name","value":"nonce"}},{"kind":"Field","name":{"kind":"Name","value":"mac"}}]}}]}});
export const GET_ABLY_CONFIG = GetAblyConfigDocument;
export const useGetAblyConfigQuery = (options?: QueryOptions<GetAblyConfigQuery, GetAblyConfigQueryVariables>) =>
  useDocumentQuery(GetAblyConfigDocument, options);
export const useGetAblyConfigLazyQuery = (options?: LazyQueryOptions<GetAblyConfigQuery, GetAblyConfigQueryVariables>) =>
  useDocumentLazyQuery(GetAblyConfigDocument, options);