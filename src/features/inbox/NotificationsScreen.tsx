import { useIntl } from 'react-intl';
import { AlertTabType, NotificationsElementName } from '@/analytics/inboxNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { ABLY_SUBSCRIPTION_MSG_NEW_NOTIFICATION } from '@/data/realtime/messageNames';
import { AlertType } from '@/graphql/generated/schema';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { InboxBulkActionBar } from './bulk/InboxBulkActionBar';
import { InboxHeaderActions } from './header/InboxHeaderActions';
import { inboxMessages as messages } from './inbox.messages';
import { InboxNotificationContentCard } from './list/InboxNotificationContentCard';
import { InboxTab } from './list/InboxTab';
import { SecondaryScreen } from './SecondaryScreen';
import { InboxStateProvider } from './state/InboxStateProvider';
import { useInboxAnalytics } from './useInboxAnalytics';
import { useInboxLifecycle } from './useInboxLifecycle';

/** What the marketplace tells: price drops, finds, views. */
export function NotificationsScreen() {
  return (
    <InboxStateProvider inboxType={AlertType.Notifications}>
      <NotificationsScreenInternal />
    </InboxStateProvider>
  );
}

function NotificationsScreenInternal() {
  const { formatMessage } = useIntl();
  const { logUIEvent } = useInboxAnalytics();
  useInboxLifecycle({
    ablyMessage: ABLY_SUBSCRIPTION_MSG_NEW_NOTIFICATION,
    routeName: NotificationsRoute.Notifications,
  });

  const logBack = () =>
    logUIEvent({
      alertType: AlertTabType.NOTIFICATION,
      screenName: NotificationsRoute.Notifications,
      elementName: NotificationsElementName.Close,
      elementType: AnalyticsElementType.Button,
      actionType: AnalyticsActionType.Click,
    });

  return (
    <SecondaryScreen
      name={NotificationsRoute.Notifications}
      title={formatMessage(messages.notificationsTitle)}
      onBack={logBack}
      rightAction={<InboxHeaderActions />}
    >
      <InboxBulkActionBar />
      <InboxTab
        baseTestID="notifications-screen"
        tabType="Notifications"
        header={<InboxNotificationContentCard />}
      />
    </SecondaryScreen>
  );
}
