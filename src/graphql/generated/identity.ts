import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type CertaloApplicationQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type CertaloApplicationQuery = { __typename?: 'Query', certaloApplication: { __typename?: 'CertaloApplication', applicantId: string | null, sdkToken: string | null } | null };

export type SubmitCertaloVerificationMutationVariables = Types.Exact<{
  token: Types.Scalars['ID']['input'];
  scanService: Types.Scalars['String']['input'];
  userAcceptedToS: Types.Scalars['Boolean']['input'];
  challengeId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
}>;


export type SubmitCertaloVerificationMutation = { __typename?: 'Mutation', submitCertaloVerification: boolean | null };

export const CertaloApplicationDocument = /* @__PURE__ */ createDocument<CertaloApplicationQuery, CertaloApplicationQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"CertaloApplication"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"certaloApplication"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"applicantId"}},{"kind":"Field","name":{"kind":"Name","value":"sdkToken"}}]}}]}});
export const CERTALO_APPLICATION_QUERY = CertaloApplicationDocument;
export const useCertaloApplicationQuery = (options?: QueryOptions<CertaloApplicationQuery, CertaloApplicationQueryVariables>) =>
  useDocumentQuery(CertaloApplicationDocument, options);
export const useCertaloApplicationLazyQuery = (options?: LazyQueryOptions<CertaloApplicationQuery, CertaloApplicationQueryVariables>) =>
  useDocumentLazyQuery(CertaloApplicationDocument, options);

export const SubmitCertaloVerificationDocument = /* @__PURE__ */ createDocument<SubmitCertaloVerificationMutation, SubmitCertaloVerificationMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SubmitCertaloVerification"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"token"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"scanService"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"userAcceptedToS"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"challengeId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"submitCertaloVerification"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"token"},"value":{"kind":"Variable","name":{"kind":"Name","value":"token"}}},{"kind":"Argument","name":{"kind":"Name","value":"scanService"},"value":{"kind":"Variable","name":{"kind":"Name","value":"scanService"}}},{"kind":"Argument","name":{"kind":"Name","value":"userAcceptedToS"},"value":{"kind":"Variable","name":{"kind":"Name","value":"userAcceptedToS"}}},{"kind":"Argument","name":{"kind":"Name","value":"challengeId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"challengeId"}}}]}]}});
export const SUBMIT_CERTALO_VERIFICATION_MUTATION = SubmitCertaloVerificationDocument;
export const useSubmitCertaloVerificationMutation = (options?: MutationOptions<SubmitCertaloVerificationMutation, SubmitCertaloVerificationMutationVariables>) =>
  useDocumentMutation(SubmitCertaloVerificationDocument, options);