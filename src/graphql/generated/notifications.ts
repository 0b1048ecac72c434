import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type RegisterPushTokenMutationVariables = Types.Exact<{
  pushToken: Types.Scalars['String']['input'];
  sandboxApns?: Types.InputMaybe<Types.Scalars['Boolean']['input']>;
}>;


export type RegisterPushTokenMutation = { __typename?: 'Mutation', registerPushToken: boolean | null };

export type UserNotificationPrefsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type UserNotificationPrefsQuery = { __typename?: 'Query', userNotificationPreferences: Array<{ __typename?: 'NotificationPreferenceGroup', id: string, title: string | null, preferences: Array<{ __typename?: 'NotificationPreference', id: string, title: string | null, subtitle: string | null, channels: Array<{ __typename?: 'NotificationChannel', type: string, title: string | null, enabled: boolean | null, enabledSubtitle: string | null, disabledSubtitle: string | null }> | null }> | null }> | null };

export type UpdateNotificationPreferenceChannelMutationVariables = Types.Exact<{
  preferenceId: Types.Scalars['ID']['input'];
  channelType: Types.Scalars['String']['input'];
  enabled: Types.Scalars['Boolean']['input'];
}>;


export type UpdateNotificationPreferenceChannelMutation = { __typename?: 'Mutation', updateNotificationPreferenceChannel: boolean | null };

export const RegisterPushTokenDocument = /* @__PURE__ */ createDocument<RegisterPushTokenMutation, RegisterPushTokenMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RegisterPushToken"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"pushToken"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"sandboxApns"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"registerPushToken"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"pushToken"},"value":{"kind":"Variable","name":{"kind":"Name","value":"pushToken"}}},{"kind":"Argument","name":{"kind":"Name","value":"sandboxApns"},"value":{"kind":"Variable","name":{"kind":"Name","value":"sandboxApns"}}}]}]}});
export const useRegisterPushTokenMutation = (options?: MutationOptions<RegisterPushTokenMutation, RegisterPushTokenMutationVariables>) =>
  useDocumentMutation(RegisterPushTokenDocument, options);

export const UserNotificationPrefsDocument = /* @__PURE__ */ createDocument<UserNotificationPrefsQuery, UserNotificationPrefsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"UserNotificationPrefs"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userNotificationPreferences"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"preferences"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"subtitle"}},{"kind":"Field","name":{"kind":"Name","value":"channels"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"enabled"}},{"kind":"Field","name":{"kind":"Name","value":"enabledSubtitle"}},{"kind":"Field","name":{"kind":"Name","value":"disabledSubtitle"}}]}}]}}]}}]}});
export const useUserNotificationPrefsQuery = (options?: QueryOptions<UserNotificationPrefsQuery, UserNotificationPrefsQueryVariables>) =>
  useDocumentQuery(UserNotificationPrefsDocument, options);
export const useUserNotificationPrefsLazyQuery = (options?: LazyQueryOptions<UserNotificationPrefsQuery, UserNotificationPrefsQueryVariables>) =>
  useDocumentLazyQuery(UserNotificationPrefsDocument, options);

export const UpdateNotificationPreferenceChannelDocument = /* @__PURE__ */ createDocument<UpdateNotificationPreferenceChannelMutation, UpdateNotificationPreferenceChannelMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UpdateNotificationPreferenceChannel"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"preferenceId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"channelType"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"enabled"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateNotificationPreferenceChannel"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"preferenceId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"preferenceId"}}},{"kind":"Argument","name":{"kind":"Name","value":"channelType"},"value":{"kind":"Variable","name":{"kind":"Name","value":"channelType"}}},{"kind":"Argument","name":{"kind":"Name","value":"enabled"},"value":{"kind":"Variable","name":{"kind":"Name","value":"enabled"}}}]}]}});
export const useUpdateNotificationPreferenceChannelMutation = (options?: MutationOptions<UpdateNotificationPreferenceChannelMutation, UpdateNotificationPreferenceChannelMutationVariables>) =>
  useDocumentMutation(UpdateNotificationPreferenceChannelDocument, options);