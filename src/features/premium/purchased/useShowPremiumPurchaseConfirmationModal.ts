import type { PremiumSubscriptionFragment } from '@/graphql/generated/premium';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { PremiumRoute } from '@/navigation/routes/premium';
import { useStackNavigation } from '@/navigation/useStackNavigation';

export type PurchasedPremium = Pick<PremiumSubscriptionFragment, 'subscriptionDescription'> & {
  /** Milliseconds after which the thanks close by themselves. */
  timeout?: number;
};

/** For the page on which the membership is bought: the thanks take its place, so that no way back leads to the offer. */
export function useShowPremiumPurchaseConfirmationModal() {
  const navigation = useStackNavigation();
  const { stopLoading } = useLoadingState();
  return {
    presentConfirmationModal(
      subscriptionDescription: PurchasedPremium['subscriptionDescription'],
      timeout?: number,
    ) {
      stopLoading();
      // People who have gone elsewhere meanwhile aren't interrupted.
      if (!navigation.isFocused()) return;
      navigation.replace(PremiumRoute.PremiumPurchaseConfirmationModal, { subscriptionDescription, timeout });
    },
  };
}
