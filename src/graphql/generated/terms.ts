import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type GetTermsOfServiceQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetTermsOfServiceQuery = { __typename?: 'Query', termsOfService: { __typename?: 'TermsOfService', activationDateGlobal: string | null, privacyPolicy: string | null, terms: string | null } | null };

export type AcceptTermsOfServiceMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type AcceptTermsOfServiceMutation = { __typename?: 'Mutation', acceptTermsOfService: boolean | null };

export const GetTermsOfServiceDocument = /* @__PURE__ */ createDocument<GetTermsOfServiceQuery, GetTermsOfServiceQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetTermsOfService"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"termsOfService"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"activationDateGlobal"}},{"kind":"Field","name":{"kind":"Name","value":"privacyPolicy"}},{"kind":"Field","name":{"kind":"Name","value":"terms"}}]}}]}});
export const GET_TERMS_OF_SERVICE = GetTermsOfServiceDocument;
export const useGetTermsOfServiceQuery = (options?: QueryOptions<GetTermsOfServiceQuery, GetTermsOfServiceQueryVariables>) =>
  useDocumentQuery(GetTermsOfServiceDocument, options);
export const useGetTermsOfServiceLazyQuery = (options?: LazyQueryOptions<GetTermsOfServiceQuery, GetTermsOfServiceQueryVariables>) =>
  useDocumentLazyQuery(GetTermsOfServiceDocument, options);

export const AcceptTermsOfServiceDocument = /* @__PURE__ */ createDocument<AcceptTermsOfServiceMutation, AcceptTermsOfServiceMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AcceptTermsOfService"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"acceptTermsOfService"}}]}});
export const ACCEPT_TERMS_OF_SERVICE = AcceptTermsOfServiceDocument;
export const useAcceptTermsOfServiceMutation = (options?: MutationOptions<AcceptTermsOfServiceMutation, AcceptTermsOfServiceMutationVariables>) =>
  useDocumentMutation(AcceptTermsOfServiceDocument, options);