import { logAppsflyerEvent } from '../appsflyer';
import { CheckoutFlowEventName } from './checkoutNames';

type ShippingFlow = {
  sourceScreenName?: string;
  editablePrice: boolean;
  preloadedAddress: boolean;
  listingId?: string | null;
  succeeded: boolean;
};

/** Tells the attribution service how an offer for a shipped item ended. */
export const logCompletedShippingFlow = (flow: ShippingFlow): void =>
  logAppsflyerEvent(CheckoutFlowEventName.CompletedBuyerShippingFlow, {
    is_shippable: 'true',
    source: flow.sourceScreenName,
    editable_price: String(flow.editablePrice),
    preloaded_address: String(flow.preloadedAddress),
    listing_id: flow.listingId ?? '',
    type: flow.succeeded ? 'success' : 'error',
  });
