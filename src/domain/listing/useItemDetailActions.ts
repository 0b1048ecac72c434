import { useChatNavigation } from '@/domain/chat/useChatNavigation';

/** What buyers can do about an item. The conversation asks for the sign-in by itself. */
export function useItemDetailActions(listing: { listingId?: string } | undefined) {
  const { navigateToChat } = useChatNavigation();
  return { handleAsk: () => navigateToChat({ listingId: listing?.listingId }) };
}
