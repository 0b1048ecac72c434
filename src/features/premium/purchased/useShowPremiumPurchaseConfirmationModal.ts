import { useEffect, useRef } from 'react';
import type { PremiumSubscriptionFragment } from '@/graphql/generated/premium';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { navigationRef } from '@/navigation/navigationRef';
import { PremiumRoute } from '@/navigation/routes/premium';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/** The thanks and the page below it. */
export const CONFIRMATION_AND_LANDING_PAGE = 2;

const ROUTE = PremiumRoute.PremiumPurchaseConfirmationModal;

/** For the page on which the membership is bought: it stays below the thanks and closes with them. */
export function useShowPremiumPurchaseConfirmationModal() {
  const navigation = useStackNavigation();
  const { stopLoading } = useLoadingState();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    /** With a time in milliseconds the thanks close by themselves. */
    presentConfirmationModal(
      subscriptionDescription: PremiumSubscriptionFragment['subscriptionDescription'],
      timeout = 0,
    ) {
      stopLoading();
      navigation.navigate(ROUTE, { subscriptionDescription });
      if (!timeout) return;
      timer.current = setTimeout(() => {
        // What has been opened above them since stays, and so do they.
        if (navigationRef.getCurrentRoute()?.name === ROUTE) navigation.pop(CONFIRMATION_AND_LANDING_PAGE);
      }, timeout);
    },
  };
}
