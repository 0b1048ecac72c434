import { BuyerEngagementType, ItemDetailElementName } from '@/analytics/item-detail/itemDetailNames';
import { LDItemDetailAnalyticsController } from '@/analytics/item-detail/LDItemDetailAnalyticsController';
import { getItemDetailType } from '@/domain/listing/getItemDetailType';
import { UserSellerType } from '@/graphql/generated/schema';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

/** Logs that a buyer has turned to a seller, and whether in words of his own. */
export function useTrackFirstMessage() {
  const { listing, seller, userId } = useDiscussionData();
  return (isSuggested: boolean) =>
    LDItemDetailAnalyticsController.trackBuyerEngagementMade(ItemDetailElementName.Ask, {
      engagementType: isSuggested ? BuyerEngagementType.AskSuggested : BuyerEngagementType.AskFreeform,
      itemId: listing?.itemId,
      listingId: listing?.id,
      buyerId: userId,
      sellerId: seller && String(seller.id),
      sellerType: seller?.isAutosDealer ? UserSellerType.AutoDealer : UserSellerType.Consumer,
      type: getItemDetailType(listing?.fulfillmentDetails),
      fullPrice: Boolean(listing?.isFirmOnPrice),
      buynowEnabled: Boolean(listing?.isBuyNowEnabled),
      price: listing?.formattedPrice,
      categoryL1: listing?.listingCategory?.categoryV2?.l1Id,
      categoryL2: listing?.listingCategory?.categoryV2?.l2Id,
    });
}
