import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type UserLocationQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type UserLocationQuery = { __typename?: 'Query', userApproximateLocation: { __typename?: 'ApproximateLocation', state: string | null } | null };

export const UserLocationDocument = /* @__PURE__ */ createDocument<UserLocationQuery, UserLocationQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"UserLocation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userApproximateLocation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"state"}}]}}]}});
export const USER_LOCATION_QUERY = UserLocationDocument;
export const useUserLocationQuery = (options?: QueryOptions<UserLocationQuery, UserLocationQueryVariables>) =>
  useDocumentQuery(UserLocationDocument, options);
export const useUserLocationLazyQuery = (options?: LazyQueryOptions<UserLocationQuery, UserLocationQueryVariables>) =>
  useDocumentLazyQuery(UserLocationDocument, options);