import { useState } from 'react';
import { LDAnalyticsPromotions } from '@/analytics/promotions/LDAnalyticsPromotions';
import {
  PromotionPurchaseType,
  PromotionScreenElement,
  PromotionScreenName,
} from '@/analytics/promotions/promotionNames';
import { MyListingsScreenName } from '@/analytics/selling/myListingsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useBeaconEventCallback } from '@/analytics/useBeaconEventCallback';
import { getPaymentsByOS } from '@/domain/purchase/getPaymentsByOS';
import { useLegalPages } from '@/domain/purchase/useLegalPages';
import { useRestorePurchases } from '@/domain/purchase/useRestorePurchases';
import { useFetchStandalonePromotionQuery } from '@/graphql/generated/promotions';
import { useCloseWhen } from '@/navigation/useCloseWhen';
import { getMonthlyAndYearlyProducts } from '../plans/getMonthlyAndYearlyProducts';
import { usePromote } from '../usePromote';
import type { PlanKey } from './PromoteVerticalTileOption';

interface SellMoreParams {
  listingId: string;
  fetchUponSuccess?: () => unknown;
}

/** The offer for one listing, what is chosen of it, and what the buttons do. */
export function useSellMoreSellFasterScreen({ listingId, fetchUponSuccess }: SellMoreParams) {
  const { data, loading, error, refetch } = useFetchStandalonePromotionQuery({
    variables: { source: 'standalone', listingId },
  });
  const { itemActions, userContext } = data?.availablePromosForListing ?? {};
  const options = getMonthlyAndYearlyProducts(userContext?.subscriptionsToAcquire);
  const hasOffer = Boolean(options.monthly ?? options.yearly);
  useCloseWhen(!loading && !hasOffer && !error);

  const [choice, setChoice] = useState<PlanKey>('yearly');
  const other = choice === 'yearly' ? 'monthly' : 'yearly';
  const selectedOption = options[choice] ? choice : other;

  const promote = usePromote();
  const sendBeacon = useBeaconEventCallback();
  const { openTerms, openPrivacy } = useLegalPages();
  const restore = useRestorePurchases();
  const logClick = (element: PromotionScreenElement) =>
    LDAnalyticsPromotions.logPromoteButtonEvent(
      AnalyticsActionType.Click,
      element,
      PromotionScreenName.Vantaro,
      MyListingsScreenName.MyListings,
    );

  const buy = () => {
    const plan = options[selectedOption];
    const price = getPaymentsByOS(plan)?.priceToDisplay;
    if (!plan || !price) return undefined;
    const type =
      selectedOption === 'yearly'
        ? PromotionPurchaseType.SingleItemYearlySubs
        : PromotionPurchaseType.SingleItemSubs;
    return promote({
      what: { promoType: plan.promoType, subscriptionTerm: plan.subscriptionTerm, listingId },
      refetch,
      fetchUponSuccess,
      report: () => sendBeacon('SELLER_PROMOTE_PURCHASE', { promoType: `subscription_${type}`, price }),
    });
  };

  return {
    hasOffer,
    error: loading ? undefined : error,
    refetch,
    /** The first one is what is sold here. */
    offer: itemActions?.promoHierarchy?.[0],
    options,
    selectedOption,
    handleSelectPromoOption: setChoice,
    buy,
    onTermsPressed: () => {
      logClick(PromotionScreenElement.LindoraTerms);
      openTerms();
    },
    onPrivacyPressed: () => {
      logClick(PromotionScreenElement.PrivacyPolicy);
      openPrivacy();
    },
    onRestorePressed: () => {
      logClick(PromotionScreenElement.RestoreSubscription);
      restore();
    },
  };
}
