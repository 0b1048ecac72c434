import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type GetUnreadAlertCountQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetUnreadAlertCountQuery = { __typename?: 'Query', unreadNotificationCount: { __typename?: 'UnreadNotificationCount', total: number, notifications: number } | null };

export type ArchiveChatsMutationVariables = Types.Exact<{
  ids: Array<Types.Scalars['ID']['input']> | Types.Scalars['ID']['input'];
}>;


export type ArchiveChatsMutation = { __typename?: 'Mutation', archiveChats: boolean | null };

export type UpdatePinnedStatusMutationVariables = Types.Exact<{
  input: Types.UpdateAlertPinningInput;
}>;


export type UpdatePinnedStatusMutation = { __typename?: 'Mutation', updateAlertPinning: { __typename?: 'SuccessResponse', success: boolean } | null };

export type MarkNotificationReadMutationVariables = Types.Exact<{
  notificationData: Types.MarkNotificationReadInput;
}>;


export type MarkNotificationReadMutation = { __typename?: 'Mutation', markNotificationRead: boolean | null };

export type ClearUnseenChatCountMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type ClearUnseenChatCountMutation = { __typename?: 'Mutation', clearUnseenChatCount: boolean | null };

export type ClearUnseenNotificationsCountMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type ClearUnseenNotificationsCountMutation = { __typename?: 'Mutation', clearUnseenNotificationsCount: boolean | null };

export type BulkMarkAlertsReadMutationVariables = Types.Exact<{
  alertIds: Array<Types.Scalars['ID']['input']> | Types.Scalars['ID']['input'];
}>;


export type BulkMarkAlertsReadMutation = { __typename?: 'Mutation', bulkMarkAlertsRead: boolean | null };

export type BulkMarkAlertsUnreadMutationVariables = Types.Exact<{
  alertIds: Array<Types.Scalars['ID']['input']> | Types.Scalars['ID']['input'];
}>;


export type BulkMarkAlertsUnreadMutation = { __typename?: 'Mutation', bulkMarkAlertsUnread: boolean | null };

export const GetUnreadAlertCountDocument = /* @__PURE__ */ createDocument<GetUnreadAlertCountQuery, GetUnreadAlertCountQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetUnreadAlertCount"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"unreadNotificationCount"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"total"}},{"kind":"Field","name":{"kind":"Name","value":"notifications"}}]}}]}});
export const useGetUnreadAlertCountQuery = (options?: QueryOptions<GetUnreadAlertCountQuery, GetUnreadAlertCountQueryVariables>) =>
  useDocumentQuery(GetUnreadAlertCountDocument, options);
export const useGetUnreadAlertCountLazyQuery = (options?: LazyQueryOptions<GetUnreadAlertCountQuery, GetUnreadAlertCountQueryVariables>) =>
  useDocumentLazyQuery(GetUnreadAlertCountDocument, options);

export const ArchiveChatsDocument = /* @__PURE__ */ createDocument<ArchiveChatsMutation, ArchiveChatsMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ArchiveChats"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"ids"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"archiveChats"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"ids"},"value":{"kind":"Variable","name":{"kind":"Name","value":"ids"}}}]}]}});
export const useArchiveChatsMutation = (options?: MutationOptions<ArchiveChatsMutation, ArchiveChatsMutationVariables>) =>
  useDocumentMutation(ArchiveChatsDocument, options);

export const UpdatePinnedStatusDocument = /* @__PURE__ */ createDocument<UpdatePinnedStatusMutation, UpdatePinnedStatusMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UpdatePinnedStatus"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UpdateAlertPinningInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateAlertPinning"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}});
export const useUpdatePinnedStatusMutation = (options?: MutationOptions<UpdatePinnedStatusMutation, UpdatePinnedStatusMutationVariables>) =>
  useDocumentMutation(UpdatePinnedStatusDocument, options);

export const MarkNotificationReadDocument = /* @__PURE__ */ createDocument<MarkNotificationReadMutation, MarkNotificationReadMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"MarkNotificationRead"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"notificationData"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"MarkNotificationReadInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"markNotificationRead"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"notificationData"},"value":{"kind":"Variable","name":{"kind":"Name","value":"notificationData"}}}]}]}});
export const useMarkNotificationReadMutation = (options?: MutationOptions<MarkNotificationReadMutation, MarkNotificationReadMutationVariables>) =>
  useDocumentMutation(MarkNotificationReadDocument, options);

export const ClearUnseenChatCountDocument = /* @__PURE__ */ createDocument<ClearUnseenChatCountMutation, ClearUnseenChatCountMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ClearUnseenChatCount"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"clearUnseenChatCount"}}]}});
export const useClearUnseenChatCountMutation = (options?: MutationOptions<ClearUnseenChatCountMutation, ClearUnseenChatCountMutationVariables>) =>
  useDocumentMutation(ClearUnseenChatCountDocument, options);

export const ClearUnseenNotificationsCountDocument = /* @__PURE__ */ createDocument<ClearUnseenNotificationsCountMutation, ClearUnseenNotificationsCountMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ClearUnseenNotificationsCount"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"clearUnseenNotificationsCount"}}]}});
export const useClearUnseenNotificationsCountMutation = (options?: MutationOptions<ClearUnseenNotificationsCountMutation, ClearUnseenNotificationsCountMutationVariables>) =>
  useDocumentMutation(ClearUnseenNotificationsCountDocument, options);

export const BulkMarkAlertsReadDocument = /* @__PURE__ */ createDocument<BulkMarkAlertsReadMutation, BulkMarkAlertsReadMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"BulkMarkAlertsRead"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"alertIds"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"bulkMarkAlertsRead"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"alertIds"},"value":{"kind":"Variable","name":{"kind":"Name","value":"alertIds"}}}]}]}});
export const useBulkMarkAlertsReadMutation = (options?: MutationOptions<BulkMarkAlertsReadMutation, BulkMarkAlertsReadMutationVariables>) =>
  useDocumentMutation(BulkMarkAlertsReadDocument, options);

export const BulkMarkAlertsUnreadDocument = /* @__PURE__ */ createDocument<BulkMarkAlertsUnreadMutation, BulkMarkAlertsUnreadMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"BulkMarkAlertsUnread"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"alertIds"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"bulkMarkAlertsUnread"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"alertIds"},"value":{"kind":"Variable","name":{"kind":"Name","value":"alertIds"}}}]}]}});
export const useBulkMarkAlertsUnreadMutation = (options?: MutationOptions<BulkMarkAlertsUnreadMutation, BulkMarkAlertsUnreadMutationVariables>) =>
  useDocumentMutation(BulkMarkAlertsUnreadDocument, options);