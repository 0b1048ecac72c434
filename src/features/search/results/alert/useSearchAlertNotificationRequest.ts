import { useApolloClient } from '@apollo/client/react';
import { PushPermissionRunnerKeys } from '@/domain/permissions/push/pushPromptOccasions';
import { SEARCH_ALERT_PROMPT_TEXT } from '@/domain/permissions/push/pushPrompts.messages';
import { useFirstTimeNotificationRequest } from '@/domain/permissions/push/useFirstTimeNotificationRequest';
import { GetSearchAlertsDocument } from '@/graphql/generated/search-alerts';

/** Asks for notifications after the first search alert that somebody sets. */
export function useSearchAlertNotificationRequest() {
  const client = useApolloClient();
  return useFirstTimeNotificationRequest({
    runnerKey: PushPermissionRunnerKeys.FirstSearchAlert,
    dialogText: SEARCH_ALERT_PROMPT_TEXT,
    checkIsFirst: async () => {
      const { data } = await client.query({ query: GetSearchAlertsDocument, fetchPolicy: 'no-cache' });
      const alerts = data?.searchAlerts?.alerts;
      return alerts !== undefined && alerts !== null && alerts.length <= 1;
    },
  });
}
