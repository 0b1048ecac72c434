import { useChatNavigation } from '@/domain/chat/useChatNavigation';
import { type SharedItem, useShareItem } from './useShareItem';

/** What buyers can do about an item. The conversation asks for the sign-in by itself. */
export function useItemDetailActions(listing: SharedItem = {}) {
  const { navigateToChat } = useChatNavigation();
  const { shareItem } = useShareItem();
  return {
    handleAsk: () => navigateToChat({ listingId: listing.listingId ?? undefined }),
    handleShareItem: () => shareItem(listing),
  };
}
