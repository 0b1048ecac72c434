import { route } from './route';

export const ItemDetailRoute = { ItemDetail: 'ItemDetail' } as const;

export const ItemDetailActionPath = { ItemDetail: 'item/detail/:listingId' } as const;

export const MotorsRoute = {
  EstimatePaymentCalculator: route<{ listingId: string; formattedPrice?: string }>(
    '/estimate-payment-calculator',
  ),
} as const;

export const AutosRoute = {
  AutosStartVerifiedCheckout: route<{
    listingId: string;
    buyerId: string;
    sellerId: string;
    discussionId?: string;
  }>('AutosStartVerifiedCheckout'),
  /** Checkout on the partner's page for this sale. */
  AutosVerifiedCheckout: route<{ landingUrl: string }>('AutosVerifiedCheckout'),
} as const;

export const AutosActionPath = {
  AutosStartVerifiedCheckout: 'autos/verified-checkout/start/:listingId/:buyerId/:sellerId/:discussionId?',
} as const;

const warrantyPage = 'https://warranty.lindora.test/lindora-evp-coverage/?paid=1042&subpaid=';

/** The coverage page of the vehicle-warranty partner; a placement is appended, so that visits can be told apart. */
export const BASE_WARRANTY_URL = warrantyPage;
export const APP_ABOVE_VEHICLE_HISTORY = `${warrantyPage}app_above_veh_history`;
export const APP_ABOVE_DESCRIPTION = `${warrantyPage}app_above_desc`;
