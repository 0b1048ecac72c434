import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type GetAutoCategorizationQueryVariables = Types.Exact<{
  title: Types.Scalars['String']['input'];
  postSessionId: Types.Scalars['String']['input'];
}>;


export type GetAutoCategorizationQuery = { __typename?: 'Query', autoCategorizeListing: { __typename?: 'AutoCategorization', action: Types.AutoCategorizationAction | null, categoryId: string | null, categoryAttributeMap: Array<{ __typename?: 'CategoryAttributeValue', attributeName: string | null, attributeValue: Array<string> | null }> | null } | null };

export const GetAutoCategorizationDocument = /* @__PURE__ */ createDocument<GetAutoCategorizationQuery, GetAutoCategorizationQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetAutoCategorization"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"title"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"postSessionId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"autoCategorizeListing"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"title"},"value":{"kind":"Variable","name":{"kind":"Name","value":"title"}}},{"kind":"Argument","name":{"kind":"Name","value":"postSessionId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"postSessionId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"action"}},{"kind":"Field","name":{"kind":"Name","value":"categoryId"}},{"kind":"Field","name":{"kind":"Name","value":"categoryAttributeMap"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"attributeName"}},{"kind":"Field","name":{"kind":"Name","value":"attributeValue"}}]}}]}}]}});
export const GET_AUTO_CATEGORIZATION = GetAutoCategorizationDocument;
export const useGetAutoCategorizationQuery = (options: QueryOptions<GetAutoCategorizationQuery, GetAutoCategorizationQueryVariables>) =>
  useDocumentQuery(GetAutoCategorizationDocument, options);
export const useGetAutoCategorizationLazyQuery = (options?: LazyQueryOptions<GetAutoCategorizationQuery, GetAutoCategorizationQueryVariables>) =>
  useDocumentLazyQuery(GetAutoCategorizationDocument, options);