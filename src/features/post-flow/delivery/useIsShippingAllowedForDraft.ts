import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import type { ListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { useShippingDisabledReasonForDraft } from './useShippingDisabledReasonForDraft';

export function useIsShippingAllowedForDraft() {
  const findReason = useShippingDisabledReasonForDraft();
  return (draft: ListingDraft, flowState: ListingFlowState) => findReason(draft, flowState) === undefined;
}
