import { logAppsflyerEvent } from '../appsflyer';
import { logEvent } from '../logEvent';
import { type Maybe, toEventParams } from '../toEventParams';
import { AnalyticsActionType, type AnalyticsElementType } from '../uiEvent';
import {
  CheckoutFlowElementName,
  type CheckoutFlowScreenName,
  type GoogleAdAttributionEventName,
} from './checkoutNames';

type Id = string | number;

type BuyerFlowEvent = { eventName: string } & Maybe<{
  screenName: CheckoutFlowScreenName;
  actionType: AnalyticsActionType;
  elementType: AnalyticsElementType;
  elementName: CheckoutFlowElementName;
  listingId: string;
  /** The item id is for the attribution service only. */
  itemId: string;
  buyerId: Id;
  sellerId: Id;
  originScreenName: string;
  /** How the listing can change hands. */
  type: string;
  price: string;
  offerPrice: string;
  /** Whether the offer is the full price that the seller asks. */
  fullPrice: boolean;
}>;

type Purchase = {
  eventName: GoogleAdAttributionEventName;
  value: string | number;
  currency?: string;
  itemId: Id;
  orderId: Id;
};

/** The clicks that tell what an advertisement was worth. */
const attributedClicks: Partial<Record<CheckoutFlowElementName, string>> = {
  [CheckoutFlowElementName.Send]: 'ask_flow_send_click',
  [CheckoutFlowElementName.ShipToMe]: 'makeoffer_flow_bid_click',
  [CheckoutFlowElementName.MakeOffer]: 'makeoffer_flow_bid_click',
};

export const LDAnalyticsBuyerFlow = {
  logUIEvent: (event: BuyerFlowEvent): void => {
    const { eventName, itemId, ...fields } = event;
    logEvent(eventName, toEventParams(fields));
    const isClick = event.actionType === AnalyticsActionType.Click;
    const attributedName = isClick && event.elementName && attributedClicks[event.elementName];
    if (attributedName) logAppsflyerEvent(attributedName, event);
  },

  logGoogleAdAttributionEvent: ({ eventName, value, currency, itemId, orderId }: Purchase): void =>
    logEvent(eventName, { value, currency: currency || 'USD', itemId, orderId }),
};
