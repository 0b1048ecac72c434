import { useIntl } from 'react-intl';
import { useChatFeatures, useP2PChatExperiment } from '@/domain/chat/useChatFeatures';
import { useChatNavigation } from '@/domain/chat/useChatNavigation';
import { P2PChatElementName, useP2PChatAnalytics } from '@/domain/chat/useP2pChat';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { FloatingActionButton } from '@/kit/core/FloatingActionButton';
import { PlusOutlined } from '@/kit/core/icons/PlusOutlined';
import { inboxMessages as messages } from './inbox.messages';
import { useInboxState } from './state/InboxStateContext';

/** Begins a chat that is about no listing. */
export function StartChatFab({ testId }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const { totalHeight } = useBottomTabBarStyle();
  const { inboxEntryEnabled } = useP2PChatExperiment();
  const { currentUserCanP2P } = useChatFeatures();
  const { logP2PClick } = useP2PChatAnalytics();
  const { inboxRows } = useInboxState();
  const { navigateToStartChat } = useChatNavigation();
  if (!inboxEntryEnabled || !currentUserCanP2P) return null;
  return (
    <FloatingActionButton
      title={formatMessage(messages.startChat)}
      icon={PlusOutlined}
      isSmall={Boolean(inboxRows?.length)}
      buttonProps={{ size: 'medium' }}
      cx={{ position: 'absolute', right: 16, bottom: totalHeight + 16 }}
      onClick={() => {
        logP2PClick(P2PChatElementName.StartButton);
        navigateToStartChat();
      }}
      testId={testId}
    />
  );
}
