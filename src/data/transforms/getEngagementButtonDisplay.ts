import type { ListingView } from './transformListingDetail';

/**
 * What buyers can do about an item. Sellers who take calls, and car dealers, talk about the price instead of reading
 * offers; a firm price that can be paid at once leaves nothing to offer, unless buyer and seller meet.
 */
export function getEngagementButtonDisplay(
  listing: ListingView | undefined,
  isAskHidden = false,
  showClickToCall = listing?.owner?.profile?.clickToCallEnabled ?? false,
) {
  const showAsk =
    listing !== undefined && !isAskHidden && !listing.isSold && !listing.isRemoved && !listing.isUnlisted;
  if (!showAsk) {
    return { showAsk, showClickToCall, showBuyNow: false, showChat: false, showMakeOffer: false };
  }
  const { isAutosDealer, isFirmOnPrice, isLocal } = listing;
  const isPaidAtOnce = listing.canShipToBuyer && listing.buyNowEnabled;
  const isTalkedAbout = isAutosDealer || showClickToCall;
  // `isLocal` is null when unknown, which counts as local.
  const isMetFor = isLocal === true || isLocal === null;
  return {
    showAsk,
    showClickToCall,
    showBuyNow: isPaidAtOnce && !isTalkedAbout,
    showChat: isTalkedAbout,
    showMakeOffer: !isTalkedAbout && !(isFirmOnPrice && isPaidAtOnce && !isMetFor),
  };
}
