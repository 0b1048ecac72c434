import {
  LD_PROMOTION_SUBSCRIPTION_PURCHASED_EVENT,
  LD_PROMOTION_SUBSCRIPTION_TRIAL_EVENT,
} from '@/analytics/eventNames';
import { LDAnalyticsPromotions } from '@/analytics/promotions/LDAnalyticsPromotions';
import {
  PromotionPurchaseType,
  PromotionScreenElement,
  PromotionScreenName,
} from '@/analytics/promotions/promotionNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useBeaconEventCallback } from '@/analytics/useBeaconEventCallback';
import { useLogOnce } from '@/analytics/useLogOnce';
import { getPaymentsByOS } from '@/domain/purchase/getPaymentsByOS';
import { useLegalPages } from '@/domain/purchase/useLegalPages';
import { useRestorePurchases } from '@/domain/purchase/useRestorePurchases';
import { useGetMySellingListing } from '@/domain/selling/useGetMySellingListing';
import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import {
  type PremiumIapSubscriptionFragment,
  useFetchPromotionUserContextQuery,
} from '@/graphql/generated/promotions';
import { useRouteParams } from '@/navigation/useRouteParams';
import { getMonthlyAndYearlyProducts } from './plans/getMonthlyAndYearlyProducts';
import { isTrialOffered } from './plans/isTrialOffered';
import { usePromote } from './usePromote';

export type VantaroPlan = PremiumIapSubscriptionFragment;

export interface PromoteListingParams {
  listing?: SellingListingFragment;
  listingId?: string;
  originScreen?: string;
  fetchUponSuccess?: () => unknown;
}

const { Click, Show } = AnalyticsActionType;
const {
  Back,
  Cancel,
  GetVantaro,
  LearnMore,
  LindoraTerms,
  PrivacyPolicy,
  RestoreSubscription,
  StartFreeTrial,
} = PromotionScreenElement;

/** What both screens that sell the subscription know, do and log. */
export function useVantaroScreen() {
  const { originScreen = '', fetchUponSuccess, ...params } = useRouteParams<PromoteListingParams>();
  const listingId = params.listing?.listingId ?? params.listingId;
  const { listing = params.listing, loading: isOfferLoading } = useGetMySellingListing(
    listingId,
    !params.listing?.itemActions?.promoHierarchy,
  );
  const { data, loading, error, refetch } = useFetchPromotionUserContextQuery();
  const promote = usePromote();
  const sendBeacon = useBeaconEventCallback();
  const { openTerms, openPrivacy } = useLegalPages();
  const restore = useRestorePurchases();
  const plans = data?.fetchMyOfferSellingData?.userContext?.subscriptionsToAcquire;
  const { monthly, yearly } = getMonthlyAndYearlyProducts(plans);
  const isFreeTrialAvailable = isTrialOffered(listing);
  const screenName = isFreeTrialAvailable
    ? PromotionScreenName.VantaroFreeTrial
    : PromotionScreenName.Vantaro;
  const mainElement = isFreeTrialAvailable ? StartFreeTrial : GetVantaro;

  const log = (actionType: AnalyticsActionType, element: PromotionScreenElement) =>
    LDAnalyticsPromotions.logPromoteButtonEvent(actionType, element, screenName, originScreen);
  useLogOnce(
    () => {
      const shown = [mainElement, Back, Cancel, LearnMore, LindoraTerms, PrivacyPolicy, RestoreSubscription];
      for (const element of shown) log(Show, element);
    },
    !isOfferLoading && plans && screenName,
  );

  const buyPlan = (plan: VantaroPlan | undefined) => {
    const payment = getPaymentsByOS(plan);
    if (!plan?.promoType || !payment) return undefined;
    log(Click, mainElement);
    const type =
      plan === yearly ? PromotionPurchaseType.SingleItemYearlySubs : PromotionPurchaseType.SingleItemSubs;
    const price = payment.priceToDisplay ?? '';
    return promote({
      what: {
        promoType: plan.promoType,
        subscriptionTerm: plan.subscriptionTerm,
        listingId,
      },
      refetch,
      fetchUponSuccess,
      report: () => {
        const eventName = isFreeTrialAvailable
          ? LD_PROMOTION_SUBSCRIPTION_TRIAL_EVENT
          : LD_PROMOTION_SUBSCRIPTION_PURCHASED_EVENT;
        LDAnalyticsPromotions.logSubscriptionPurchased(type, eventName, price, originScreen);
        sendBeacon('SELLER_PROMOTE_PURCHASE', { promoType: `subscription_${type}`, price });
      },
    });
  };

  return {
    listing,
    listingId,
    originScreen,
    fetchUponSuccess,
    plans,
    monthly,
    yearly,
    isFreeTrialAvailable,
    screenName,
    loading,
    error,
    refetch,
    buyPlan,
    onTermsPressed: () => {
      log(Click, LindoraTerms);
      openTerms();
    },
    onPrivacyPolicyPressed: () => {
      log(Click, PrivacyPolicy);
      openPrivacy();
    },
    onRestorePressed: () => {
      log(Click, RestoreSubscription);
      restore();
    },
  };
}
