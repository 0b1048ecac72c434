import { usePerformanceNavigationTracking } from '@/analytics/performance/navigationTiming';
import { MessagesRoute } from '@/navigation/routes/messages';
import { useStackNavigation } from '@/navigation/useStackNavigation';

interface ChatParams {
  /** The listing, whose id counts before `listingId`. */
  listing?: { listingId?: string | null };
  listingId?: string | null;
  discussionId?: string;
  otherUserId?: string;
  /** What a chat without a listing is about, say a service. */
  associatedId?: string;
  associatedIdType?: string;
  firstMessagePlaceholder?: string;
}

/** Opens a conversation: an existing one, or one that begins with the first message. */
export function useChatNavigation() {
  const navigation = useStackNavigation();
  const { startNavigationTracking } = usePerformanceNavigationTracking();
  return {
    navigateToChat: ({ listing, ...params }: ChatParams) => {
      const listingId = (listing ?? params).listingId || undefined;
      startNavigationTracking(MessagesRoute.Discussion);
      navigation.navigate(MessagesRoute.Discussion, { ...params, listingId });
    },
    /** Opens the sheet in which the other person of a new chat is chosen. */
    navigateToStartChat: () => {
      startNavigationTracking(MessagesRoute.StartChat);
      navigation.navigate(MessagesRoute.StartChat, {});
    },
  };
}
