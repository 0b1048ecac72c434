/*
 * Gives components the trackers for premium and for promoted listings. Most are plain functions
 * made once by three small factories that fix the event or element and send through logEvent. The
 * hook adds two that need other hooks: a completed purchase goes to the funnel log and then to a
 * beacon, and one click goes to the live event client.
 */
import { LD_MY_ACCOUNT_UI_EVENT, LD_SELL_FASTER_UI_EVENT } from '../eventNames';
import { useNRTAnalytics } from '../live-events/useNRTAnalytics';
import { logEvent } from '../logEvent';
import { logFunnelEvent } from '../logFunnelEvent';
import { AnalyticsActionType, AnalyticsElementType } from '../uiEvent';
import { useBeaconEventCallback } from '../useBeaconEventCallback';
import {
  PromotedProductsElementName as Element,
  PromotedProductsEventType,
  PromotedProductsNRTEventType,
} from './promotedProductsNames';

const { Click } = AnalyticsActionType;
const { Banner, Button, Link } = AnalyticsElementType;
const { PremiumSubPurchaseEvent, PremiumUIEvent } = PromotedProductsEventType;

interface PremiumPurchase {
  screenName: string;
  price: string | null | undefined;
  isFreeTrial: boolean;
  isOffer: boolean;
}

const trackClick =
  (eventName: string, elementName: string, elementType: AnalyticsElementType) => (screenName: string) =>
    logEvent(eventName, {
      screen_name: screenName,
      element_name: elementName,
      action_type: Click,
      element_type: elementType,
    });

/**
 * The element is fixed here and the action is left to the caller, so one tracker can report both
 * the showing and the pressing of a banner.
 */
const trackBanner = (elementName: string) => (screenName: string, actionType: AnalyticsActionType) =>
  logEvent(PremiumUIEvent, {
    screen_name: screenName,
    action_type: actionType,
    element_name: elementName,
    element_type: Banner,
  });

/**
 * Takes screen, action and element in that order, unlike the loggers of LDAnalyticsPromotions,
 * which begin with the action.
 */
const trackButton =
  (eventName: string) => (screenName: string, actionType: AnalyticsActionType, elementName: string) =>
    logEvent(eventName, {
      screen_name: screenName,
      action_type: actionType,
      element_name: elementName,
      element_type: Button,
    });

/**
 * Built once when the module loads, so these functions keep their identity between renders and can
 * stand in dependency lists without causing reruns. The two added inside the hook are new on each
 * call.
 */
const trackers = {
  trackLearnMorePremiumClick: trackClick(LD_MY_ACCOUNT_UI_EVENT, Element.LearnMorePremium, Link),
  trackPremiumPurchaseClick: trackClick(PremiumUIEvent, Element.PurchasePremium, Button),
  trackPremiumTermsClick: trackClick(PremiumUIEvent, Element.LindoraTerms, Link),
  trackPremiumPrivacyClick: trackClick(PremiumUIEvent, Element.PrivacyPolicy, Link),
  trackPremiumBanner: trackBanner(Element.PremiumBanner),
  trackPremiumAccountEntryPoint: trackBanner(Element.PremiumAccountEntryPoint),
  trackPromotedCTA: trackButton(PremiumUIEvent),
  trackSellFasterCTA: trackButton(LD_SELL_FASTER_UI_EVENT),
};

/** The events of premium and of promoted listings. */
export function usePromotedAnalytics() {
  const liveEvents = useNRTAnalytics();
  const sendBeacon = useBeaconEventCallback();
  return {
    ...trackers,
    // A missing price does not stop the event: null or undefined is handed on as it is, together
    // with the trial and offer flags.
    trackPremiumPurchased({ screenName, price, isFreeTrial, isOffer }: PremiumPurchase) {
      logFunnelEvent(PremiumSubPurchaseEvent, {
        screen_name: screenName,
        element_name: Element.PurchasePremium,
        price,
        is_free_trial: isFreeTrial,
        is_offer: isOffer,
        action_type: Click,
        element_type: Button,
      });
      // Runs after the funnel event, so an exception thrown there would also keep the beacon from
      // being sent.
      sendBeacon('PREMIUM_PURCHASE');
    },
    // Reports through the live event client alone; trackSellFasterCTA is the separate call that
    // reaches logEvent.
    trackSellFasterClick: () =>
      liveEvents.logEvent({ type: PromotedProductsNRTEventType.SellFasterCTA, version: '0.1' }),
  };
}
