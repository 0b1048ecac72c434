import { getItemDetailType } from '@/domain/listing/getItemDetailType';
import { UserSellerType } from '@/graphql/generated/schema';
import { useDiscussionData } from './discussion/DiscussionDataContext';

/** What events about a buyer tell of the open conversation and its listing. */
export function useBaseBuyerEventParams() {
  const { listing, seller, userId } = useDiscussionData();
  return {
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
  };
}
