import { useInboxActions } from '@/domain/inbox/useInboxActions';
import { type InboxAlertFragment, useGetInboxAlertsLazyQuery } from '@/graphql/generated/inbox-alerts';
import { AlertType } from '@/graphql/generated/schema';

/** Takes a notification out of the inbox once what it asks for is done. */
export function useFindAndArchiveNotification() {
  // The inbox that is known may be older than the notification that led here.
  const [getAlerts] = useGetInboxAlertsLazyQuery({ fetchPolicy: 'network-only' });
  const { archiveAlerts } = useInboxActions();
  return {
    /** Rejects when the inbox can't be read or changed. */
    async findAndRemoveNotification(matches: (alert: InboxAlertFragment) => boolean) {
      const { data } = await getAlerts({ variables: { input: { type: AlertType.Notifications } } });
      const found = data?.inboxAlerts?.alerts?.find((alert) => alert.id && matches(alert));
      if (found) await archiveAlerts([found.id]);
    },
  };
}
