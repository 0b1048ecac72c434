/*
 * Reports how a seller is offered, chooses and pays for a posting package. The place given to the
 * hook supplies the screen name, and PaidPostingContext supplies the category, session and chosen
 * package. All interface events pass through one inner log function that adds these shared fields.
 * A completed purchase takes another path and goes only to the attribution service.
 */
import { useContext } from 'react';
import { logAppsflyerEvent } from '../appsflyer';
import { type EventParams, logEvent } from '../logEvent';
import type { AnalyticsPostFlowStep } from '../post-flow/AnalyticsPostFlowStep';
import { LDPostFlowAnalyticsController } from '../post-flow/LDPostFlowAnalyticsController';
import { PostFlowElement } from '../post-flow/postFlowNames';
import { AnalyticsActionType, AnalyticsElementType } from '../uiEvent';
import { PaidPostingContext } from './PaidPostingContext';

export const LD_POSTFLOW_PPP_EVENT = 'postflow_ppp_event';

/**
 * Only these two product types count as purchases for attribution. The partial record makes a
 * lookup possibly undefined, which trackPurchaseComplete has to handle.
 */
const purchaseEvents: Partial<Record<string, string>> = {
  LISTING_SUBSCRIPTION: 'listing_subscription_purchase',
  LISTING_FEE_SINGLE: 'listing_ppp_purchase',
};

const { Click, Show } = AnalyticsActionType;
const { Banner, Button, ListItem } = AnalyticsElementType;

/** Where the packages are offered: on a step of posting, or on a screen of their own. */
type Place = { postFlowStep: AnalyticsPostFlowStep } | { screenName: string };

export const usePurchasePostAnalytics = (place: Place) => {
  const { categoryId, postSessionId, selectedPurchaseOption } = useContext(PaidPostingContext);
  // The fallback object lets the hook run before a package is chosen; type and price are then
  // undefined.
  const { productInfo, priceToDisplay } = selectedPurchaseOption ?? {};

  // The caller's fields are spread last, so a field given there would replace a shared one of the
  // same name.
  const log = (params: EventParams): void =>
    logEvent(LD_POSTFLOW_PPP_EVENT, {
      screen_name:
        'postFlowStep' in place
          ? LDPostFlowAnalyticsController.screenNameForStep(place.postFlowStep)
          : place.screenName,
      is_paywall: true,
      category_id: categoryId,
      flow_session_id: postSessionId,
      ...params,
    });

  return {
    trackPostsRemainingBannerShown: (): void =>
      log({ action_type: Show, element_name: PostFlowElement.PostsRemainingBanner, element_type: Banner }),

    trackPurchasePostButton: (actionType: AnalyticsActionType, elementName: string): void =>
      log({ action_type: actionType, element_name: elementName, element_type: Button }),

    trackPurchasePostOptionShown: (options: string | undefined): void =>
      log({ action_type: Show, element_type: ListItem, ppp_options: options }),

    trackPurchasePostOptionSelected: (purchaseType: string | undefined, options: string | undefined): void =>
      log({
        action_type: Click,
        element_name: PostFlowElement.PackageOption,
        element_type: ListItem,
        ppp_purchase_type: purchaseType,
        ppp_options: options,
      }),

    // Takes the package from the context, unlike trackPurchasePostOptionSelected, which is told
    // it. The iOS sku wins, and the Android one is used when that is missing or empty.
    trackConfirmAndPostClicked: (): void =>
      log({
        action_type: Click,
        element_name: PostFlowElement.ConfirmAndPost,
        ppp_purchase_type: productInfo?.type,
        ppp_options: productInfo?.paymentDataIos?.sku || productInfo?.paymentDataAndroid?.sku,
      }),

    trackPurchaseComplete: (): void => {
      const eventName = purchaseEvents[productInfo?.type ?? ''];
      // Without a known purchase type or a price there is no revenue to report, so the call ends
      // silently.
      if (!eventName || !priceToDisplay) return;
      // The amount keeps only digits, points and minus signs, so '$1,204.99' becomes '1204.99'. It
      // remains text.
      logAppsflyerEvent(eventName, {
        af_content_id: categoryId,
        af_revenue: priceToDisplay.replace(/[^\d.-]/g, ''),
        af_currency: 'USD',
      });
    },
  };
};
