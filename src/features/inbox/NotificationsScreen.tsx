import { useIntl } from 'react-intl';
import { AlertTabType, NotificationsElementName } from '@/analytics/inboxNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { ABLY_SUBSCRIPTION_MSG_NEW_NOTIFICATION } from '@/data/realtime/messageNames';
import { withAuth } from '@/domain/session/withAuth';
import { Screen } from '@/frame/Screen';
import { AlertType } from '@/graphql/generated/schema';
import { RefreshPlaceContext } from '@/kit/core/list/RefreshPlaceContext';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { LDNavigation } from '@/navigation/LDNavigation';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { InboxBulkActionBar } from './bulk/InboxBulkActionBar';
import { InboxHeaderActions } from './header/InboxHeaderActions';
import { inboxMessages as messages } from './inbox.messages';
import { InboxTab } from './list/InboxTab';
import { InboxStateProvider } from './state/InboxStateProvider';
import { useInboxAnalytics } from './useInboxAnalytics';
import { useInboxLifecycle } from './useInboxLifecycle';

/** What the marketplace tells: price drops, finds, views. */
export const NotificationsScreen = withAuth(function NotificationsScreen() {
  return (
    <InboxStateProvider inboxType={AlertType.Notifications}>
      <NotificationsScreenInternal />
    </InboxStateProvider>
  );
});

function NotificationsScreenInternal() {
  const { formatMessage } = useIntl();
  const { logUIEvent } = useInboxAnalytics();
  useInboxLifecycle({
    ablyMessage: ABLY_SUBSCRIPTION_MSG_NEW_NOTIFICATION,
    routeName: NotificationsRoute.Notifications,
  });

  function goBack() {
    logUIEvent({
      alertType: AlertTabType.NOTIFICATION,
      screenName: NotificationsRoute.Notifications,
      elementName: NotificationsElementName.Close,
      elementType: AnalyticsElementType.Button,
      actionType: AnalyticsActionType.Click,
    });
    LDNavigation.goBack();
  }

  return (
    <Screen name={NotificationsRoute.Notifications}>
      <ScreenHeader
        gutter
        leftAction={<BackButton onClick={goBack} testId="BackButton" />}
        title={formatMessage(messages.notificationsTitle)}
        TitleProps={{ variant: 'h4' }}
        rightAction={<InboxHeaderActions />}
      />
      <ScreenContent>
        <InboxBulkActionBar />
        <RefreshPlaceContext value="header">
          <InboxTab baseTestID="notifications-screen" tabType="Notifications" />
        </RefreshPlaceContext>
      </ScreenContent>
    </Screen>
  );
}
