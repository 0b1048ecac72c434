import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { useIsShippingAllowedForDraft } from '../delivery/useIsShippingAllowedForDraft';

/** Whether the fee of the post is paid on a step of its own. */
export function useIsPostPaidLater(): boolean {
  const { draft } = useListingDraft();
  const { flowState } = useListingFlowState();
  const { selectedPurchaseOption } = usePurchasePost();
  const isShippingAllowed = useIsShippingAllowedForDraft();
  return Boolean(selectedPurchaseOption && draft.shippingEnabled && isShippingAllowed(draft, flowState));
}
