import { useChatNavigation } from '@/domain/chat/useChatNavigation';
import { useShareItem } from '@/domain/listing/useShareItem';
import { useItemDetailData } from './ItemDetailDataContext';

/** What buyers can do about the open item. The conversation asks for the sign-in by itself. */
export function useItemDetailActions() {
  const { listing } = useItemDetailData();
  const { navigateToChat } = useChatNavigation();
  const { shareItem } = useShareItem();
  return {
    handleAsk: () => navigateToChat({ listingId: listing.listingId ?? undefined }),
    handleShareItem: () => shareItem(listing),
  };
}
