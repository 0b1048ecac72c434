import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type AccountVanityUrlQueryVariables = Types.Exact<{
  userId: Types.Scalars['Int']['input'];
}>;


export type AccountVanityUrlQuery = { __typename?: 'Query', vanityUrl: { __typename?: 'VanityUrl', url: string | null } | null };

export type AccountVanityUrlCheckQueryVariables = Types.Exact<{
  url: Types.Scalars['String']['input'];
}>;


export type AccountVanityUrlCheckQuery = { __typename?: 'Query', vanityUrlCheck: { __typename?: 'VanityUrlCheck', available: boolean | null } | null };

export type AccountRegisterVanityUrlMutationVariables = Types.Exact<{
  url: Types.Scalars['String']['input'];
  linkType: Types.VanityLinkType;
}>;


export type AccountRegisterVanityUrlMutation = { __typename?: 'Mutation', registerVanityUrl: boolean | null };

export const AccountVanityUrlDocument = /* @__PURE__ */ createDocument<AccountVanityUrlQuery, AccountVanityUrlQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"AccountVanityUrl"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"userId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"vanityUrl"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"userId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"userId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"url"}}]}}]}});
export const ACCOUNT_VANITY_URL_QUERY = AccountVanityUrlDocument;
export const useAccountVanityUrlQuery = (options: QueryOptions<AccountVanityUrlQuery, AccountVanityUrlQueryVariables>) =>
  useDocumentQuery(AccountVanityUrlDocument, options);
export const useAccountVanityUrlLazyQuery = (options?: LazyQueryOptions<AccountVanityUrlQuery, AccountVanityUrlQueryVariables>) =>
  useDocumentLazyQuery(AccountVanityUrlDocument, options);

export const AccountVanityUrlCheckDocument = /* @__PURE__ */ createDocument<AccountVanityUrlCheckQuery, AccountVanityUrlCheckQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"AccountVanityUrlCheck"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"url"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"vanityUrlCheck"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"url"},"value":{"kind":"Variable","name":{"kind":"Name","value":"url"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"available"}}]}}]}});
export const ACCOUNT_VANITY_URL_CHECK_QUERY = AccountVanityUrlCheckDocument;
export const useAccountVanityUrlCheckQuery = (options: QueryOptions<AccountVanityUrlCheckQuery, AccountVanityUrlCheckQueryVariables>) =>
  useDocumentQuery(AccountVanityUrlCheckDocument, options);
export const useAccountVanityUrlCheckLazyQuery = (options?: LazyQueryOptions<AccountVanityUrlCheckQuery, AccountVanityUrlCheckQueryVariables>) =>
  useDocumentLazyQuery(AccountVanityUrlCheckDocument, options);

export const AccountRegisterVanityUrlDocument = /* @__PURE__ */ createDocument<AccountRegisterVanityUrlMutation, AccountRegisterVanityUrlMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"AccountRegisterVanityUrl"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"url"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"linkType"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"VanityLinkType"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"registerVanityUrl"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"url"},"value":{"kind":"Variable","name":{"kind":"Name","value":"url"}}},{"kind":"Argument","name":{"kind":"Name","value":"linkType"},"value":{"kind":"Variable","name":{"kind":"Name","value":"linkType"}}}]}]}});
export const ACCOUNT_REGISTER_VANITY_URL_MUTATION = AccountRegisterVanityUrlDocument;
export const useAccountRegisterVanityUrlMutation = (options?: MutationOptions<AccountRegisterVanityUrlMutation, AccountRegisterVanityUrlMutationVariables>) =>
  useDocumentMutation(AccountRegisterVanityUrlDocument, options);