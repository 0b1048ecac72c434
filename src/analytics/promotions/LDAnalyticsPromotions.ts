/*
 * Turns presses, dialogues and purchases around promoted items into analytics events. Two curried
 * helpers fix what a group of calls shares, the event and screen in one case and the element type
 * in the other, and the exported object holds the finished loggers. Interface events go through
 * logEvent with parameters from buildUIEventParams, while purchases go through logFunnelEvent with
 * their type and price. Nothing is kept between calls, so they may come in any order.
 */
import {
  LD_ITEM_DASHBOARD_UI_EVENT,
  LD_MY_ACCOUNT_UI_EVENT,
  LD_PROMOTION_PURCHASED_EVENT,
  type LD_PROMOTION_SUBSCRIPTION_PURCHASED_EVENT,
  type LD_PROMOTION_SUBSCRIPTION_TRIAL_EVENT,
  LD_SELL_FASTER_UI_EVENT,
  LD_SELLING_DASHBOARD_UI_EVENT,
  LD_SWAP_PROMOTION_UI_EVENT,
} from '../eventNames';
import { logEvent } from '../logEvent';
import { logFunnelEvent } from '../logFunnelEvent';
import { type AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '../uiEvent';
import {
  type PromotionPurchaseLength,
  type PromotionPurchaseType,
  type PromotionScreenElement,
  PromotionScreenName,
} from './promotionNames';

const { Button, Carousel, Dialogue } = AnalyticsElementType;

/**
 * Passed as one object because the two item ids have the same type and would be easy to exchange
 * as positional arguments.
 */
type SwappedPromotion = {
  screenName: PromotionScreenName;
  elementName: PromotionScreenElement;
  elementType: AnalyticsElementType;
  actionType: AnalyticsActionType;
  originScreen: string;
  oldItemId: string | number;
  newItemId: string | number;
};

/**
 * Limits the caller to these two event names. Only their types are needed here, which is why both
 * constants are imported with "type".
 */
type SubscriptionEvent =
  typeof LD_PROMOTION_SUBSCRIPTION_PURCHASED_EVENT | typeof LD_PROMOTION_SUBSCRIPTION_TRIAL_EVENT;

/** For the buttons of one screen, which nobody reaches from different places. */
const logButtonOn =
  (eventName: string, screenName: PromotionScreenName) =>
  (actionType: AnalyticsActionType, elementName: PromotionScreenElement, itemId?: string): void =>
    logEvent(eventName, {
      ...buildUIEventParams(screenName, elementName, Button, actionType),
      origin_screen_name: '',
      item_id: itemId,
    });

/**
 * The element type is fixed first, so buttons, carousels and the dialogue share one event and
 * differ only in that field. Callers give the action before the element, whereas
 * buildUIEventParams takes the action last.
 */
const logSellFaster =
  (elementType: AnalyticsElementType) =>
  (
    actionType: AnalyticsActionType,
    elementName: PromotionScreenElement,
    screenName: PromotionScreenName,
    originScreenName: string,
  ): void =>
    logEvent(LD_SELL_FASTER_UI_EVENT, {
      ...buildUIEventParams(screenName, elementName, elementType, actionType),
      origin_screen_name: originScreenName,
    });

export const LDAnalyticsPromotions = {
  logItemPerformanceButtonEvent: logButtonOn(LD_ITEM_DASHBOARD_UI_EVENT, PromotionScreenName.ItemPerformance),
  logPromotionResultsButtonEvent: logButtonOn(
    LD_SELLING_DASHBOARD_UI_EVENT,
    PromotionScreenName.PromotionResults,
  ),
  logManageVantaroButtonEvent: logButtonOn(LD_MY_ACCOUNT_UI_EVENT, PromotionScreenName.ManageVantaro),

  logPromoteButtonEvent: logSellFaster(Button),
  logPromoteCarouselEvent: logSellFaster(Carousel),
  /** Every place of the subscription is taken. */
  logMISDialogEvent: (
    actionType: AnalyticsActionType,
    elementName: PromotionScreenElement,
    originScreenName: string,
  ): void =>
    logSellFaster(Dialogue)(
      actionType,
      elementName,
      PromotionScreenName.SellFasterSubscribed,
      originScreenName,
    ),

  // The old item is the one that loses its promotion: oldItemId 7 and newItemId 9 are sent as
  // swapped out 7 and swapped in 9.
  logSwapPromotionEvent: (swap: SwappedPromotion): void =>
    logEvent(LD_SWAP_PROMOTION_UI_EVENT, {
      ...buildUIEventParams(swap.screenName, swap.elementName, swap.elementType, swap.actionType),
      origin_screen_name: swap.originScreen,
      swapped_out_promoted_item_id: swap.oldItemId,
      swapped_in_promoted_item_id: swap.newItemId,
    }),

  // Type and length are independent arguments, so the caller must keep them in agreement, for
  // example 'Promote 3 days' with '3_day'. The price is sent as the text it was given.
  logAlaCartePurchase: (
    type: PromotionPurchaseType,
    price: string,
    length: PromotionPurchaseLength,
    originScreenName: string,
  ): void =>
    logFunnelEvent(LD_PROMOTION_PURCHASED_EVENT, {
      type,
      price,
      length,
      origin_screen_name: originScreenName,
    }),

  // The caller decides whether this counts as a purchase or as the start of a trial by the event
  // name it passes; the parameters are the same for both.
  logSubscriptionPurchased: (
    type: PromotionPurchaseType,
    eventName: SubscriptionEvent,
    price: string,
    originScreenName: string,
  ): void => logFunnelEvent(eventName, { type, price, origin_screen_name: originScreenName }),
};
