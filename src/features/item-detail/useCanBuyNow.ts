import { useItemDetailData } from './ItemDetailDataContext';
import { useNextStep } from './useNextStep';

/** Whether the open item can be paid for at once, without asking its seller. */
export function useCanBuyNow() {
  const { loadedListing } = useItemDetailData();
  const nextStep = useNextStep();
  const isBought = nextStep === 'ask' || nextStep === 'offer';
  return isBought && loadedListing?.fulfillmentDetails?.showBuyNow === true;
}
