import { useIntl } from 'react-intl';
import { ABLY_SUBSCRIPTION_MSG_NEW_CHAT_MESSAGE } from '@/data/realtime/messageNames';
import { AlertType } from '@/graphql/generated/schema';
import { Pinned } from '@/kit/core/icons/Pinned';
import { AlertGroupBar } from './group/AlertGroupBar';
import { inboxMessages as messages } from './inbox.messages';
import { InboxTab } from './list/InboxTab';
import { SecondaryScreen } from './SecondaryScreen';
import { useInboxState } from './state/InboxStateContext';
import { InboxStateProvider } from './state/InboxStateProvider';
import { TestIds } from './testIds';
import { useInboxLifecycle } from './useInboxLifecycle';

const NAME = 'InboxPinnedMessages';

/** The server keeps no more pinned conversations than these. */
const MOST_PINNED = 25;

export function InboxPinnedMessagesScreen() {
  return (
    <InboxStateProvider inboxType={AlertType.Inbox}>
      <PinnedMessages />
    </InboxStateProvider>
  );
}

function PinnedMessages() {
  const { formatMessage } = useIntl();
  const { inboxPinnedAlerts = [] } = useInboxState();
  useInboxLifecycle({ ablyMessage: ABLY_SUBSCRIPTION_MSG_NEW_CHAT_MESSAGE, routeName: NAME });
  return (
    <SecondaryScreen
      name={NAME}
      title={formatMessage(messages.pinnedTitle)}
      testId={TestIds.INBOX_PINNED_MESSAGES_SCREEN}
    >
      <AlertGroupBar
        count={inboxPinnedAlerts.length}
        countIcon={<Pinned testId={TestIds.PINNED_ICON} />}
        maxCount={MOST_PINNED}
        unread={inboxPinnedAlerts.filter(({ read }) => !read).length}
      />
      <InboxTab baseTestID={NAME} tabType="Pinned" />
    </SecondaryScreen>
  );
}
