import { useApolloClient } from '@apollo/client/react';
import { PushPermissionRunnerKeys } from '@/domain/permissions/push/pushPromptOccasions';
import { SAVED_ITEM_PROMPT_TEXT } from '@/domain/permissions/push/pushPrompts.messages';
import { useFirstTimeNotificationRequest } from '@/domain/permissions/push/useFirstTimeNotificationRequest';
import { SAVED_LISTS } from '@/graphql/generated/saved-lists';

/** Asks for notifications after the first item that somebody saves. */
export function useSavedItemNotificationRequest() {
  const client = useApolloClient();
  return useFirstTimeNotificationRequest({
    runnerKey: PushPermissionRunnerKeys.FirstSavedItem,
    dialogText: SAVED_ITEM_PROMPT_TEXT,
    checkIsFirst: async () => {
      const { data } = await client.query({ query: SAVED_LISTS, fetchPolicy: 'no-cache' });
      const total = data?.savedLists?.reduce((sum, { itemCount }) => sum + (itemCount ?? 0), 0);
      return total === 1;
    },
  });
}
