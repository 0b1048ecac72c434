import { useIntl } from 'react-intl';
import { AlertTabType, NotificationsElementName } from '@/analytics/inboxNames';
import { usePerformanceView } from '@/analytics/performance/PerformanceView';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { ABLY_SUBSCRIPTION_MSG_NEW_CHAT_MESSAGE } from '@/data/realtime/messageNames';
import { useNotificationsNavigation } from '@/domain/inbox/useNotificationsNavigation';
import { PremiumBanner } from '@/domain/premium/PremiumBanner';
import { useBottomTab } from '@/frame/bottom-tab/BottomTabProvider';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { Screen } from '@/frame/Screen';
import { withAuth } from '@/frame/withAuth';
import { AlertType } from '@/graphql/generated/schema';
import { RefreshPlaceContext } from '@/kit/core/list/RefreshPlaceContext';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { InboxBulkActionBar } from './bulk/InboxBulkActionBar';
import { useActionBarPlace } from './bulk/useActionBarPlace';
import { GroupToggle } from './header/GroupToggle';
import { InboxHeaderActions } from './header/InboxHeaderActions';
import { NotificationInvitation } from './header/NotificationInvitation';
import { NotificationsButton } from './header/NotificationsButton';
import { inboxMessages as messages } from './inbox.messages';
import { InboxTab } from './list/InboxTab';
import { StartChatFab } from './StartChatFab';
import { useInboxState } from './state/InboxStateContext';
import { InboxStateProvider } from './state/InboxStateProvider';
import { useInboxAnalytics } from './useInboxAnalytics';
import { useInboxLifecycle } from './useInboxLifecycle';

const TEST_ID = 'inbox-screen';
const BY_LISTING = 'listing';

/** The tab with the person's conversations. */
export const InboxScreen = withAuth(function InboxScreen() {
  return (
    <InboxStateProvider inboxType={AlertType.Inbox}>
      <InboxScreenInternal />
    </InboxStateProvider>
  );
});

function InboxScreenInternal() {
  const { formatMessage } = useIntl();
  const { totalHeight } = useBottomTabBarStyle();
  const { setScrollToTop } = useBottomTab();
  const { logUIEvent } = useInboxAnalytics();
  const { navigateToNotifications } = useNotificationsNavigation();
  const { inboxRows, inboxGroupOptions, isEditing, setIsEditing, updateDisplayOption } = useInboxState();
  useInboxLifecycle({
    ablyMessage: ABLY_SUBSCRIPTION_MSG_NEW_CHAT_MESSAGE,
    routeName: NotificationsRoute.Inbox,
  });

  const place = useActionBarPlace();
  usePerformanceView({ interactive: inboxRows !== undefined });

  function openNotifications() {
    logUIEvent({
      alertType: AlertTabType.NOTIFICATION,
      screenName: NotificationsRoute.Inbox,
      elementName: NotificationsElementName.NotificationIcon,
      elementType: AnalyticsElementType.Button,
      actionType: AnalyticsActionType.Click,
    });
    setIsEditing(false);
    navigateToNotifications();
  }

  return (
    <Screen name={NotificationsRoute.Inbox} edges={['top', 'left', 'right']}>
      <ScreenHeader
        gutter
        title={formatMessage(messages.inboxTitle)}
        rightAction={
          <InboxHeaderActions
            lateAction={
              <GroupToggle
                groupOption={
                  inboxRows?.length
                    ? inboxGroupOptions.find(({ optionKey }) => optionKey === BY_LISTING)
                    : undefined
                }
                updateInboxGroupOption={(optionKey) => {
                  setIsEditing(false);
                  updateDisplayOption('groupOption', optionKey);
                }}
              />
            }
          >
            <NotificationsButton onClick={openNotifications} testId={`${TEST_ID}.NotificationsButton`} />
          </InboxHeaderActions>
        }
        testId={`${TEST_ID}.InboxHeader`}
      />
      <ScreenContent cx={{ paddingBottom: totalHeight }}>
        {place === 'aboveList' && <InboxBulkActionBar />}
        <RefreshPlaceContext value="header">
          <InboxTab
            baseTestID={TEST_ID}
            tabType="Messages"
            header={
              <>
                <PremiumBanner variant="Inbox" />
                <NotificationInvitation />
                {place === 'inHeader' && <InboxBulkActionBar />}
              </>
            }
            setScrollToTop={(scrollToTop) => setScrollToTop(NotificationsRoute.Inbox, scrollToTop)}
          />
        </RefreshPlaceContext>
      </ScreenContent>
      {!isEditing && <StartChatFab testId={`${TEST_ID}.StartChatFab`} />}
    </Screen>
  );
}
