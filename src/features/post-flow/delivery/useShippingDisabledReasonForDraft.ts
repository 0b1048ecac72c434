import { isCarsAndTrucks } from '@/config/categories/categoryRules';
import { translate } from '@/config/texts/translate';
import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import type { ListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { useGetShippingPostingInfo } from '@/domain/shipping/useGetShippingPostingInfo';
import { shippingReasonMessages as messages } from './shippingReason.messages';

export interface ShippingDisabledReason {
  title?: string | null;
  body?: string | null;
}

/** Says why a draft can't be shipped, or nothing if it can. */
export function useShippingDisabledReasonForDraft() {
  const { data } = useGetShippingPostingInfo();
  const terms = data?.fetchShippingPostingInfo;

  const findReason = (
    { categoryId, price }: ListingDraft,
    { shippability }: ListingFlowState,
  ): ShippingDisabledReason | undefined => {
    const because = (message: keyof typeof messages, end = '') => ({
      body: translate(messages[message]) + end,
    });
    if (!terms || !categoryId || !price) return because('generic');
    if (isCarsAndTrucks(categoryId)) return because('tooBig');
    if (shippability && !shippability.allowShipping) {
      return shippability.shippingDisabledReason ?? because('tooBig');
    }
    const { shippingSellerMaxItemPrice: most, shippingSellerMinItemPrice: least } = terms;
    if (most && price > Number(most)) return because('tooExpensive', `${most}.`);
    if (least && price < Number(least)) return because('tooCheap', `${least}.`);
    return undefined;
  };

  return (draft: ListingDraft, flowState: ListingFlowState): ShippingDisabledReason | undefined => {
    const reason = findReason(draft, flowState);
    return reason && { title: translate(messages.title), ...reason };
  };
}
