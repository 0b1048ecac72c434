import { useApolloClient } from '@apollo/client/react';
import {
  useArchiveChatsMutation,
  useBulkMarkAlertsReadMutation,
  useBulkMarkAlertsUnreadMutation,
  useMarkNotificationReadMutation,
  useUpdatePinnedStatusMutation,
} from '@/graphql/generated/inbox';
import { UpdateAlertPinningAction } from '@/graphql/generated/schema';

/** What people do with the rows of their inbox. Each action rejects if the server refuses or can't be reached. */
export function useInboxActions() {
  const { cache } = useApolloClient();
  const [archive, { loading: archiveAlertsLoading }] = useArchiveChatsMutation();
  const [pin, { loading: pinAlertLoading }] = useUpdatePinnedStatusMutation();
  const [markRead] = useMarkNotificationReadMutation();
  const [bulkMarkRead, { loading: bulkReadLoading }] = useBulkMarkAlertsReadMutation();
  const [bulkMarkUnread, { loading: bulkUnreadLoading }] = useBulkMarkAlertsUnreadMutation();

  /** Read alerts change wherever they are listed: among the rows, the pinned ones or those of a group. */
  function setRead(alertIds: readonly string[], read: boolean) {
    for (const id of alertIds) {
      cache.modify({ id: cache.identify({ __typename: 'Alert', id }), fields: { read: () => read } });
    }
  }

  return {
    archiveAlertsLoading,
    pinAlertLoading,
    bulkUpdateAlertReadLoading: bulkReadLoading || bulkUnreadLoading,

    async archiveAlerts(ids: string[]) {
      await archive({ variables: { ids } });
      for (const id of ids) cache.evict({ id: cache.identify({ __typename: 'Alert', id }) });
      cache.gc();
    },

    async pinAlert(alertId: string, isPinned: boolean) {
      const action = isPinned ? UpdateAlertPinningAction.Unpin : UpdateAlertPinningAction.Pin;
      await pin({ variables: { input: { alertId, action } } });
    },

    /** Marks an alert as read. `eventMetadata` is what the server gave with it. */
    async markAlertRead(alertId: string, eventMetadata?: unknown) {
      await markRead({ variables: { notificationData: { alertId, eventMetadata } } });
      setRead([alertId], true);
    },

    async bulkUpdateAlertRead(read: boolean, alertIds: string[]) {
      await (read ? bulkMarkRead : bulkMarkUnread)({ variables: { alertIds } });
      setRead(alertIds, read);
    },
  };
}
