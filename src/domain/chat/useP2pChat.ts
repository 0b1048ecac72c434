import { logEvent } from '@/analytics/logEvent';
import { MessageAnalyticsEventName } from '@/analytics/messageNames';
import { AnalyticsElementType, buildClickEventParams } from '@/analytics/uiEvent';
import { useScreen } from '@/kit/core/screen/ScreenContext';
import { useChatNavigation } from './useChatNavigation';

/** What led to a chat between two people. */
export const P2PChatElementName = {
  StartButton: 'startP2PButton',
  AccountRow: 'startP2PAccountRow',
} as const;
export type P2PChatElementName = (typeof P2PChatElementName)[keyof typeof P2PChatElementName];

export function useP2PChatAnalytics() {
  const { name } = useScreen();
  return {
    logP2PClick: (elementName: P2PChatElementName) =>
      logEvent(
        MessageAnalyticsEventName.Chat,
        buildClickEventParams(name, elementName, AnalyticsElementType.Button),
      ),
  };
}

interface P2pChat {
  otherUserId: string;
  /** What the chat is about, say a service. */
  associatedId?: string;
  associatedIdType?: string;
  firstMessagePlaceholder?: string;
  logClick?: boolean;
  elementName?: P2PChatElementName;
}

/** Opens a chat with somebody without a listing. Whether that is offered is for its entries to decide. */
export function useP2pChat() {
  const { navigateToChat } = useChatNavigation();
  const { logP2PClick } = useP2PChatAnalytics();
  return {
    navigateToP2pChat({ logClick = true, elementName = P2PChatElementName.StartButton, ...params }: P2pChat) {
      if (logClick) logP2PClick(elementName);
      navigateToChat(params);
    },
  };
}
