import { transformListingDetail } from '@/data/transforms/transformListingDetail';
import { useChatNavigation } from '@/domain/chat/useChatNavigation';
import { useShareItem } from '@/domain/listing/useShareItem';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { useTemporaryNavigation } from '@/navigation/useTemporaryNavigation';
import { useItemDetailData } from './ItemDetailDataContext';

/** What buyers can do about the open item. The screens ask for the sign-in by themselves. */
export function useItemDetailActions() {
  const { listing, loadedListing } = useItemDetailData();
  const { navigateToChat } = useChatNavigation();
  const { navigateToMakeOffer } = useTemporaryNavigation();
  const { shareItem } = useShareItem();
  return {
    handleAsk: () => navigateToChat({ listingId: listing.listingId ?? undefined }),
    handleMakeOffer() {
      const offered = transformListingDetail(loadedListing);
      if (offered) navigateToMakeOffer({ listing: offered, originScreenName: ItemDetailRoute.ItemDetail });
    },
    handleShareItem: () => shareItem(listing),
  };
}
