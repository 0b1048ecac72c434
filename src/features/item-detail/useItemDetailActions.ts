import { useExperiment } from '@/config/experiments/useExperiment';
import { transformListingDetail } from '@/data/transforms/transformListingDetail';
import { useProvideSimilarItemsAlert } from '@/domain/alerts/SimilarItemsAlertContext';
import { useChatNavigation } from '@/domain/chat/useChatNavigation';
import { generateBaseBuyerEventParamsFromListing } from '@/domain/listing/buyerEventParams';
import { useShareItem } from '@/domain/listing/useShareItem';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { ReportReasonType } from '@/graphql/generated/schema';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { ShippingOfferType } from '@/navigation/routes/shipping';
import { useReportNavigation } from '@/navigation/useReportNavigation';
import { useTemporaryNavigation } from '@/navigation/useTemporaryNavigation';
import { useItemDetailData } from './ItemDetailDataContext';

/** What buyers can do about the open item. The screens ask for the sign-in by themselves. */
export function useItemDetailActions() {
  const { listing, loadedListing } = useItemDetailData();
  const { navigateToChat } = useChatNavigation();
  const { user } = useCurrentUser();
  const { navigateToMakeOffer, navigateToSaveItem, navigateToShippingOffer } = useTemporaryNavigation();
  const { navigateToSelectReportReason } = useReportNavigation();
  const { shareItem } = useShareItem();
  const { handleItemSaveStateChanged } = useProvideSimilarItemsAlert();
  const setsAlerts = useExperiment('explore_-_similar_items_to_sold_items_in_chat').get('Similar alert ON');
  return {
    handleAsk: () => navigateToChat({ listingId: listing.listingId ?? undefined }),
    handleMakeOffer() {
      const offered = transformListingDetail(loadedListing);
      if (offered) navigateToMakeOffer({ listing: offered, originScreenName: ItemDetailRoute.ItemDetail });
    },
    handleBuyNow() {
      const bought = transformListingDetail(loadedListing);
      if (!bought) return;
      navigateToShippingOffer({
        listing: bought,
        sellerName: bought.owner?.profile?.name,
        offerPrice: Number(bought.price),
        offerType: bought.isMerchantListing ? ShippingOfferType.Merchant : ShippingOfferType.BuyNow,
        originScreenName: ItemDetailRoute.ItemDetail,
        navigateToChat: true,
        buyerEventBaseParams: generateBaseBuyerEventParamsFromListing(bought, user?.id),
      });
    },
    handleSaveItem() {
      if (!listing.listingId) return;
      const onClosed = setsAlerts ? handleItemSaveStateChanged : undefined;
      navigateToSaveItem({ listingId: listing.listingId, onClosed });
    },
    handleReportItem() {
      const id = listing.listingId ?? listing.id;
      if (id) navigateToSelectReportReason({ id, reportType: ReportReasonType.Item });
    },
    handleShareItem: () => shareItem(listing),
  };
}
