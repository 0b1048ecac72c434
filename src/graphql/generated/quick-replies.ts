import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type GetQuickRepliesQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetQuickRepliesQuery = { __typename?: 'Query', quickReplies: Array<{ __typename?: 'QuickReply', replyId: string, title: string | null, message: string | null }> | null };

export type CreateQuickReplyMutationVariables = Types.Exact<{
  input: Types.CreateQuickReplyInput;
}>;


export type CreateQuickReplyMutation = { __typename?: 'Mutation', createQuickReply: { __typename?: 'QuickReply', replyId: string, title: string | null, message: string | null } | null };

export type EditQuickReplyMutationVariables = Types.Exact<{
  input: Types.EditQuickReplyInput;
}>;


export type EditQuickReplyMutation = { __typename?: 'Mutation', editQuickReply: { __typename?: 'QuickReply', replyId: string, title: string | null, message: string | null } | null };

export type DeleteQuickReplyMutationVariables = Types.Exact<{
  input: Types.DeleteQuickReplyInput;
}>;


export type DeleteQuickReplyMutation = { __typename?: 'Mutation', deleteQuickReply: { __typename?: 'QuickReply', replyId: string } | null };

export const GetQuickRepliesDocument = /* @__PURE__ */ createDocument<GetQuickRepliesQuery, GetQuickRepliesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetQuickReplies"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"quickReplies"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"replyId"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"message"}}]}}]}});
export const useGetQuickRepliesQuery = (options?: QueryOptions<GetQuickRepliesQuery, GetQuickRepliesQueryVariables>) =>
  useDocumentQuery(GetQuickRepliesDocument, options);
export const useGetQuickRepliesLazyQuery = (options?: LazyQueryOptions<GetQuickRepliesQuery, GetQuickRepliesQueryVariables>) =>
  useDocumentLazyQuery(GetQuickRepliesDocument, options);

export const CreateQuickReplyDocument = /* @__PURE__ */ createDocument<CreateQuickReplyMutation, CreateQuickReplyMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreateQuickReply"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"CreateQuickReplyInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createQuickReply"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"replyId"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"message"}}]}}]}});
export const useCreateQuickReplyMutation = (options?: MutationOptions<CreateQuickReplyMutation, CreateQuickReplyMutationVariables>) =>
  useDocumentMutation(CreateQuickReplyDocument, options);

export const EditQuickReplyDocument = /* @__PURE__ */ createDocument<EditQuickReplyMutation, EditQuickReplyMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"EditQuickReply"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"EditQuickReplyInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"editQuickReply"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"replyId"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"message"}}]}}]}});
export const useEditQuickReplyMutation = (options?: MutationOptions<EditQuickReplyMutation, EditQuickReplyMutationVariables>) =>
  useDocumentMutation(EditQuickReplyDocument, options);

export const DeleteQuickReplyDocument = /* @__PURE__ */ createDocument<DeleteQuickReplyMutation, DeleteQuickReplyMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DeleteQuickReply"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"DeleteQuickReplyInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteQuickReply"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"replyId"}}]}}]}});
export const useDeleteQuickReplyMutation = (options?: MutationOptions<DeleteQuickReplyMutation, DeleteQuickReplyMutationVariables>) =>
  useDocumentMutation(DeleteQuickReplyDocument, options);