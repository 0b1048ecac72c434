import { ABLY_SUBSCRIPTION_MSG_NEW_CHAT_MESSAGE } from '@/data/realtime/messageNames';
import { AlertType } from '@/graphql/generated/schema';
import { NotificationsRoute } from '@/navigation/routes/messages';
import type { ParamsOf } from '@/navigation/routes/route';
import { useScreenParams } from '@/navigation/useScreenParams';
import { AlertGroupBar } from './group/AlertGroupBar';
import { AlertGroupListingHeader } from './group/AlertGroupListingHeader';
import { InboxTab } from './list/InboxTab';
import { SecondaryScreen } from './SecondaryScreen';
import { useInboxState } from './state/InboxStateContext';
import { InboxStateProvider } from './state/InboxStateProvider';
import { isAlert } from './state/inboxRows';
import { TestIds } from './testIds';
import { useInboxLifecycle } from './useInboxLifecycle';

const NAME = 'GroupedInboxAlerts';

/** The conversations with all buyers of one listing. */
export function GroupedInboxAlertsScreen() {
  const params = useScreenParams(NotificationsRoute.GroupedInboxAlerts, 'listingId');
  if (!params) return null;
  return (
    <InboxStateProvider
      inboxType={AlertType.Inbox}
      inboxFilters={[{ key: 'listing', value: params.listingId }]}
    >
      <GroupedAlerts {...params} />
    </InboxStateProvider>
  );
}

function GroupedAlerts({
  listingId,
  listingTitle = '',
}: ParamsOf<typeof NotificationsRoute.GroupedInboxAlerts>) {
  const { inboxRows = [] } = useInboxState();
  useInboxLifecycle({ ablyMessage: ABLY_SUBSCRIPTION_MSG_NEW_CHAT_MESSAGE, routeName: NAME });
  const unread = inboxRows.filter((row) => isAlert(row) && !row.read).length;
  return (
    <SecondaryScreen name={NAME} title={listingTitle} testId={TestIds.GROUPED_INBOX_ALERTS_SCREEN}>
      <AlertGroupListingHeader listingId={listingId} title={listingTitle} />
      {inboxRows.length > 0 && <AlertGroupBar count={inboxRows.length} unread={unread} />}
      <InboxTab baseTestID={NAME} tabType="Grouped" />
    </SecondaryScreen>
  );
}
