import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import type { ListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';

export const useIsShippingAllowedForDraft = () => (_draft: ListingDraft, flowState: ListingFlowState) =>
  flowState.shippability?.allowShipping === true;
