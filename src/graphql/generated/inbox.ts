import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type InboxAlertFragment = { __typename?: 'Alert', id: string, type: string, objectId: string | null, listingId: string | null, title: string | null, notificationText: string | null, dateAdded: string | null, read: boolean | null, pinned: boolean | null, contentThumbnails: Array<string>, displayAvatar: string | null, notificationSource: Types.NotificationSender | null, actionPath: string | null, eventMetadata: unknown | null, sender: { __typename?: 'User', id: number, profile: { __typename?: 'UserProfile', isAutosDealer: boolean | null, isBusinessAccount: boolean | null, isCertaloVerified: boolean | null, isPremium: boolean | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null } | null } | null, visualTags: Array<{ __typename?: 'VisualTag', tag: string | null, type: string | null, displayText: string | null }> | null };

export type GetInboxAlertsQueryVariables = Types.Exact<{
  input: Types.InboxAlertsInput;
}>;


export type GetInboxAlertsQuery = { __typename?: 'Query', inboxAlerts: { __typename?: 'InboxAlerts', alerts: Array<{ __typename?: 'Alert', id: string, type: string, objectId: string | null, listingId: string | null, title: string | null, notificationText: string | null, dateAdded: string | null, read: boolean | null, pinned: boolean | null, contentThumbnails: Array<string>, displayAvatar: string | null, notificationSource: Types.NotificationSender | null, actionPath: string | null, eventMetadata: unknown | null, alertRows: Array<{ __typename?: 'Alert', id: string, type: string, objectId: string | null, listingId: string | null, title: string | null, notificationText: string | null, dateAdded: string | null, read: boolean | null, pinned: boolean | null, contentThumbnails: Array<string>, displayAvatar: string | null, notificationSource: Types.NotificationSender | null, actionPath: string | null, eventMetadata: unknown | null, sender: { __typename?: 'User', id: number, profile: { __typename?: 'UserProfile', isAutosDealer: boolean | null, isBusinessAccount: boolean | null, isCertaloVerified: boolean | null, isPremium: boolean | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null } | null } | null, visualTags: Array<{ __typename?: 'VisualTag', tag: string | null, type: string | null, displayText: string | null }> | null }> | null, sender: { __typename?: 'User', id: number, profile: { __typename?: 'UserProfile', isAutosDealer: boolean | null, isBusinessAccount: boolean | null, isCertaloVerified: boolean | null, isPremium: boolean | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null } | null } | null, visualTags: Array<{ __typename?: 'VisualTag', tag: string | null, type: string | null, displayText: string | null }> | null }> | null, pinnedAlerts: Array<{ __typename?: 'Alert', id: string, type: string, objectId: string | null, listingId: string | null, title: string | null, notificationText: string | null, dateAdded: string | null, read: boolean | null, pinned: boolean | null, contentThumbnails: Array<string>, displayAvatar: string | null, notificationSource: Types.NotificationSender | null, actionPath: string | null, eventMetadata: unknown | null, sender: { __typename?: 'User', id: number, profile: { __typename?: 'UserProfile', isAutosDealer: boolean | null, isBusinessAccount: boolean | null, isCertaloVerified: boolean | null, isPremium: boolean | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null } | null } | null, visualTags: Array<{ __typename?: 'VisualTag', tag: string | null, type: string | null, displayText: string | null }> | null }> | null, groupOptions: Array<{ __typename?: 'InboxOption', optionKey: string, label: string | null, isSelected: boolean | null }> | null, sortOptions: Array<{ __typename?: 'InboxOption', optionKey: string, label: string | null, isSelected: boolean | null }> | null } | null };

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

export type BulkMarkAlertsReadMutationVariables = Types.Exact<{
  alertIds: Array<Types.Scalars['ID']['input']> | Types.Scalars['ID']['input'];
}>;


export type BulkMarkAlertsReadMutation = { __typename?: 'Mutation', bulkMarkAlertsRead: boolean | null };

export type BulkMarkAlertsUnreadMutationVariables = Types.Exact<{
  alertIds: Array<Types.Scalars['ID']['input']> | Types.Scalars['ID']['input'];
}>;


export type BulkMarkAlertsUnreadMutation = { __typename?: 'Mutation', bulkMarkAlertsUnread: boolean | null };

export const InboxAlertFragmentDoc = /* @__PURE__ */ createDocument<InboxAlertFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"inboxAlert"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Alert"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"objectId"}},{"kind":"Field","name":{"kind":"Name","value":"listingId"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"notificationText"}},{"kind":"Field","name":{"kind":"Name","value":"dateAdded"}},{"kind":"Field","name":{"kind":"Name","value":"read"}},{"kind":"Field","name":{"kind":"Name","value":"pinned"}},{"kind":"Field","name":{"kind":"Name","value":"contentThumbnails"}},{"kind":"Field","name":{"kind":"Name","value":"displayAvatar"}},{"kind":"Field","name":{"kind":"Name","value":"sender"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"profile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isAutosDealer"}},{"kind":"Field","name":{"kind":"Name","value":"isBusinessAccount"}},{"kind":"Field","name":{"kind":"Name","value":"isCertaloVerified"}},{"kind":"Field","name":{"kind":"Name","value":"isPremium"}},{"kind":"Field","name":{"kind":"Name","value":"notActive"}},{"kind":"Field","name":{"kind":"Name","value":"avatars"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"squareImage"}}]}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"notificationSource"}},{"kind":"Field","name":{"kind":"Name","value":"actionPath"}},{"kind":"Field","name":{"kind":"Name","value":"visualTags"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"tag"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"displayText"}}]}},{"kind":"Field","name":{"kind":"Name","value":"eventMetadata"}}]}});

export const GetInboxAlertsDocument = /* @__PURE__ */ createDocument<GetInboxAlertsQuery, GetInboxAlertsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetInboxAlerts"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"InboxAlertsInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"inboxAlerts"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"alerts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"inboxAlert"}},{"kind":"Field","name":{"kind":"Name","value":"alertRows"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"inboxAlert"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"pinnedAlerts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"inboxAlert"}}]}},{"kind":"Field","name":{"kind":"Name","value":"groupOptions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"optionKey"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"isSelected"}}]}},{"kind":"Field","name":{"kind":"Name","value":"sortOptions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"optionKey"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"isSelected"}}]}}]}}]}}, [InboxAlertFragmentDoc]);
export const useGetInboxAlertsQuery = (options: QueryOptions<GetInboxAlertsQuery, GetInboxAlertsQueryVariables>) =>
  useDocumentQuery(GetInboxAlertsDocument, options);
export const useGetInboxAlertsLazyQuery = (options?: LazyQueryOptions<GetInboxAlertsQuery, GetInboxAlertsQueryVariables>) =>
  useDocumentLazyQuery(GetInboxAlertsDocument, options);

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

export const BulkMarkAlertsReadDocument = /* @__PURE__ */ createDocument<BulkMarkAlertsReadMutation, BulkMarkAlertsReadMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"BulkMarkAlertsRead"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"alertIds"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"bulkMarkAlertsRead"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"alertIds"},"value":{"kind":"Variable","name":{"kind":"Name","value":"alertIds"}}}]}]}});
export const useBulkMarkAlertsReadMutation = (options?: MutationOptions<BulkMarkAlertsReadMutation, BulkMarkAlertsReadMutationVariables>) =>
  useDocumentMutation(BulkMarkAlertsReadDocument, options);

export const BulkMarkAlertsUnreadDocument = /* @__PURE__ */ createDocument<BulkMarkAlertsUnreadMutation, BulkMarkAlertsUnreadMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"BulkMarkAlertsUnread"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"alertIds"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"bulkMarkAlertsUnread"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"alertIds"},"value":{"kind":"Variable","name":{"kind":"Name","value":"alertIds"}}}]}]}});
export const useBulkMarkAlertsUnreadMutation = (options?: MutationOptions<BulkMarkAlertsUnreadMutation, BulkMarkAlertsUnreadMutationVariables>) =>
  useDocumentMutation(BulkMarkAlertsUnreadDocument, options);