import { type PropsWithChildren, useState } from 'react';
import { useIntl } from 'react-intl';
import { PaidPostingContext } from '@/analytics/promotions/PaidPostingContext';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useListingDraft } from '../selling/draft/ListingDraftContext';
import { getPaymentsByOS } from './getPaymentsByOS';
import { type PurchasePost, PurchasePostContext } from './PurchasePostContext';
import { payForPost } from './payForPost';
import { paywallMessages } from './paywall.messages';
import {
  findFirstChoice,
  findSameOption,
  isContactSalesSelected,
  isSubscription,
  type PurchaseOption,
} from './purchaseOptions';
import { usePaywallLegalCopy } from './usePaywallLegalCopy';
import { usePurchaseEvaluation } from './usePurchaseEvaluation';
import { useStorePurchase } from './useStorePurchase';

/** Post fee of the draft, and what the seller has chosen to pay. */
export function PurchasePostProvider({ children }: PropsWithChildren) {
  const { formatMessage } = useIntl();
  const { categoryId, listingId, postSessionId } = useListingDraft().draft;
  const { evaluation, loading, reevaluate } = usePurchaseEvaluation();
  const { buy } = useStorePurchase();
  const { stopLoading } = useLoadingState();
  const [purchasing, setPurchasing] = useState(false);
  const [paidSessionId, setPaidSessionId] = useState<string>();
  const [choice, setChoice] = useState<{ option?: PurchaseOption; among: typeof evaluation }>();

  const isPostFeePaid = paidSessionId === postSessionId;
  const options = (!isPostFeePaid && evaluation?.purchaseOptions) || [];
  const subscriptions = options.filter(isSubscription);
  const preferredOptions = options.filter(({ preferred }) => preferred);
  const isCleared = choice?.among === evaluation && choice && !choice.option;
  const selected = isCleared
    ? undefined
    : (findSameOption(options, choice?.option) ?? findFirstChoice(options));

  const { ctaTitle } = usePaywallLegalCopy({
    isSubscriptionSelected: isSubscription(selected),
    optionsToRender: isSubscription(selected) ? subscriptions : preferredOptions,
  });
  const buttonTitle = isContactSalesSelected(selected) ? formatMessage(paywallMessages.contact) : ctaTitle;

  async function takeFee(onPaid?: () => void) {
    setPurchasing(true);
    const sku = getPaymentsByOS(selected?.productInfo)?.sku;
    const isBought = await buy({ sku, categoryId, listingId, postId: postSessionId });
    if (isBought) {
      stopLoading();
      setPaidSessionId(postSessionId);
      onPaid?.();
    }
    setPurchasing(false);
    return isBought;
  }

  const postWithFee: PurchasePost['payForPost'] = async (post, onPaid) => {
    if (!selected) return post();
    if (!isContactSalesSelected(selected)) return payForPost(post, () => takeFee(onPaid));
    await LDCommonNavs.presentWebView(selected.productInfo?.link?.href ?? '');
    return undefined;
  };

  return (
    <PurchasePostContext
      value={{
        purchasePostData: evaluation,
        subscriptionOptions: subscriptions.length ? subscriptions : undefined,
        preferredOptions,
        selectedPurchaseOption: selected,
        selectPurchaseOption: (option) => setChoice({ option, among: evaluation }),
        purchasePostButtonTitle: selected && buttonTitle,
        purchasePostPurchasing: purchasing,
        evaluatingPurchasePost: loading,
        reevaluatePurchasePost: reevaluate,
        isPostFeePaid,
        payForPost: postWithFee,
      }}
    >
      <PaidPostingContext value={{ categoryId, postSessionId, selectedPurchaseOption: selected }}>
        {children}
      </PaidPostingContext>
    </PurchasePostContext>
  );
}
