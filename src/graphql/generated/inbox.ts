import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { FlatBingAdFragmentDoc } from './ad-tiles';
import { AdSettingFieldsFragmentDoc } from './ad-tiles';
import { GoogleDisplayAdFragmentDoc } from './ad-tiles';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type InboxAlertFragment = { __typename?: 'Alert', id: string, type: string, objectId: string | null, listingId: string | null, isOwnListing: boolean | null, title: string | null, notificationText: string | null, dateAdded: string | null, read: boolean | null, seen: boolean | null, pinned: boolean | null, contentThumbnails: Array<string>, displayAvatar: string | null, notificationSource: Types.NotificationSender | null, actionPath: string | null, eventMetadata: unknown | null, sender: { __typename?: 'User', id: number, profile: { __typename?: 'UserProfile', isAutosDealer: boolean | null, isBusinessAccount: boolean | null, isCertaloVerified: boolean | null, isPremium: boolean | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null } | null } | null, visualTags: Array<{ __typename?: 'VisualTag', tag: string | null, type: string | null, displayText: string | null }> | null };

export type GetInboxAlertsQueryVariables = Types.Exact<{
  input: Types.InboxAlertsInput;
}>;


export type GetInboxAlertsQuery = { __typename?: 'Query', inboxAlerts: { __typename?: 'InboxAlerts', alerts: Array<{ __typename?: 'Alert', id: string, type: string, objectId: string | null, listingId: string | null, isOwnListing: boolean | null, title: string | null, notificationText: string | null, dateAdded: string | null, read: boolean | null, seen: boolean | null, pinned: boolean | null, contentThumbnails: Array<string>, displayAvatar: string | null, notificationSource: Types.NotificationSender | null, actionPath: string | null, eventMetadata: unknown | null, alertRows: Array<{ __typename?: 'Alert', id: string, type: string, objectId: string | null, listingId: string | null, isOwnListing: boolean | null, title: string | null, notificationText: string | null, dateAdded: string | null, read: boolean | null, seen: boolean | null, pinned: boolean | null, contentThumbnails: Array<string>, displayAvatar: string | null, notificationSource: Types.NotificationSender | null, actionPath: string | null, eventMetadata: unknown | null, sender: { __typename?: 'User', id: number, profile: { __typename?: 'UserProfile', isAutosDealer: boolean | null, isBusinessAccount: boolean | null, isCertaloVerified: boolean | null, isPremium: boolean | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null } | null } | null, visualTags: Array<{ __typename?: 'VisualTag', tag: string | null, type: string | null, displayText: string | null }> | null }> | null, sender: { __typename?: 'User', id: number, profile: { __typename?: 'UserProfile', isAutosDealer: boolean | null, isBusinessAccount: boolean | null, isCertaloVerified: boolean | null, isPremium: boolean | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null } | null } | null, visualTags: Array<{ __typename?: 'VisualTag', tag: string | null, type: string | null, displayText: string | null }> | null }> | null, pinnedAlerts: Array<{ __typename?: 'Alert', id: string, type: string, objectId: string | null, listingId: string | null, isOwnListing: boolean | null, title: string | null, notificationText: string | null, dateAdded: string | null, read: boolean | null, seen: boolean | null, pinned: boolean | null, contentThumbnails: Array<string>, displayAvatar: string | null, notificationSource: Types.NotificationSender | null, actionPath: string | null, eventMetadata: unknown | null, sender: { __typename?: 'User', id: number, profile: { __typename?: 'UserProfile', isAutosDealer: boolean | null, isBusinessAccount: boolean | null, isCertaloVerified: boolean | null, isPremium: boolean | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null } | null } | null, visualTags: Array<{ __typename?: 'VisualTag', tag: string | null, type: string | null, displayText: string | null }> | null }> | null, ads: Array<
      | { __typename?: 'BingAd', ldAdId: string | null, adExperimentId: string | null, adNetwork: string | null, adRequestId: string | null, bingClientId: string | null, clickFeedbackUrl: string | null, clickReturnUrl: string | null, contentUrl: string | null, deepLinkEnabled: boolean | null, experimentDataHash: string | null, imageHeight: number | null, imageUrl: string | null, imageWidth: number | null, impressionFeedbackUrl: string | null, impressionUrls: Array<string> | null, viewableImpressionUrls: Array<string> | null, itemName: string | null, lowPrice: string | null, price: string | null, searchId: string | null, sellerName: string | null, adSettings: { __typename?: 'AdSettings', repeatClickRefractoryPeriodMillis: number | null, ctaType: Types.AdSettingsCtaType | null, ctaLabel: string | null, collapsible: boolean | null } | null, installmentInfo: { __typename?: 'InstallmentInfo', amount: string | null, description: string | null, downPayment: string | null } | null, templateFields: Array<{ __typename?: 'KeyValue', key: string | null, value: string | null }> | null }
      | { __typename?: 'GoogleDisplayAd', ldAdId: string | null, additionalSizes: Array<string> | null, adExperimentId: string | null, adHeight: number | null, adNetwork: string | null, adPage: number | null, adRequestId: string | null, adTileType: Types.AdTileType | null, adWidth: number | null, adaptive: boolean | null, channel: string | null, clickFeedbackUrl: string | null, clientId: string | null, contentUrl: string | null, neighboringContentUrls: Array<string> | null, displayAdType: string | null, experimentDataHash: string | null, formatIds: Array<string> | null, impressionFeedbackUrl: string | null, renderLocation: string | null, searchId: string | null, searchQuery: string | null, templateId: string | null, adSettings: { __typename?: 'AdSettings', repeatClickRefractoryPeriodMillis: number | null, timeout: number | null, collapsible: boolean | null, loadStrategy: Types.AdLoadStrategySetting | null, reloadEnabled: boolean | null, reloadCount: number | null } | null, customTargeting: Array<{ __typename?: 'KeyValues', key: string | null, values: Array<string> | null }> | null, errorDrawable: { __typename?: 'AdErrorDrawable', actionPath: string | null, listImage: { __typename?: 'Image', height: number | null, url: string | null, width: number | null } | null } | null, personalizationProperties: Array<{ __typename?: 'KeyValues', key: string | null, values: Array<string> | null }> | null, prebidConfigs: Array<{ __typename?: 'PrebidConfig', key: string | null, values: { __typename?: 'PrebidConfigValues', timeout: number | null, tamSlotUUID: string | null, liftoffPlacementIDs: Array<string> | null, nimbusPriceMapping: Array<Array<number | null> | null> | null, adPosition: string | null } | null }> | null }
    > | null, groupOptions: Array<{ __typename?: 'InboxOption', optionKey: string, label: string | null, isSelected: boolean | null }> | null, sortOptions: Array<{ __typename?: 'InboxOption', optionKey: string, label: string | null, isSelected: boolean | null }> | null } | null };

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

export const InboxAlertFragmentDoc = /* @__PURE__ */ createDocument<InboxAlertFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"inboxAlert"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Alert"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"objectId"}},{"kind":"Field","name":{"kind":"Name","value":"listingId"}},{"kind":"Field","name":{"kind":"Name","value":"isOwnListing"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"notificationText"}},{"kind":"Field","name":{"kind":"Name","value":"dateAdded"}},{"kind":"Field","name":{"kind":"Name","value":"read"}},{"kind":"Field","name":{"kind":"Name","value":"seen"}},{"kind":"Field","name":{"kind":"Name","value":"pinned"}},{"kind":"Field","name":{"kind":"Name","value":"contentThumbnails"}},{"kind":"Field","name":{"kind":"Name","value":"displayAvatar"}},{"kind":"Field","name":{"kind":"Name","value":"sender"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"profile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isAutosDealer"}},{"kind":"Field","name":{"kind":"Name","value":"isBusinessAccount"}},{"kind":"Field","name":{"kind":"Name","value":"isCertaloVerified"}},{"kind":"Field","name":{"kind":"Name","value":"isPremium"}},{"kind":"Field","name":{"kind":"Name","value":"notActive"}},{"kind":"Field","name":{"kind":"Name","value":"avatars"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"squareImage"}}]}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"notificationSource"}},{"kind":"Field","name":{"kind":"Name","value":"actionPath"}},{"kind":"Field","name":{"kind":"Name","value":"visualTags"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"tag"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"displayText"}}]}},{"kind":"Field","name":{"kind":"Name","value":"eventMetadata"}}]}});

export const GetInboxAlertsDocument = /* @__PURE__ */ createDocument<GetInboxAlertsQuery, GetInboxAlertsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetInboxAlerts"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"InboxAlertsInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"inboxAlerts"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"alerts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"inboxAlert"}},{"kind":"Field","name":{"kind":"Name","value":"alertRows"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"inboxAlert"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"pinnedAlerts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"inboxAlert"}}]}},{"kind":"Field","name":{"kind":"Name","value":"ads"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"flatBingAd"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"googleDisplayAd"}}]}},{"kind":"Field","name":{"kind":"Name","value":"groupOptions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"optionKey"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"isSelected"}}]}},{"kind":"Field","name":{"kind":"Name","value":"sortOptions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"optionKey"}},{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"isSelected"}}]}}]}}]}}, [InboxAlertFragmentDoc, FlatBingAdFragmentDoc, AdSettingFieldsFragmentDoc, GoogleDisplayAdFragmentDoc]);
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