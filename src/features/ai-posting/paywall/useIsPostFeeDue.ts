import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';

/** Not yet known and already paid both count as no fee: the server refuses what isn't paid for. */
export function useIsPostFeeDue() {
  const { purchasePostData, selectedPurchaseOption } = usePurchasePost();
  return purchasePostData?.purchaseState === 'MANDATORY_POST_FEE' && selectedPurchaseOption !== undefined;
}
