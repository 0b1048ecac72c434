import { logAppsflyerEvent } from '../appsflyer';
import { logBrazeEvent } from '../braze';
import { logEvent } from '../logEvent';
import type { AnalyticsActionType } from '../uiEvent';
import type { CheckoutFlowElementName } from './checkoutNames';
import { LDAnalyticsBuyerFlow } from './LDAnalyticsBuyerFlow';
import { LdAnalyticsSellerShippingFlow } from './LdAnalyticsSellerShippingFlow';

jest.mock('../logEvent', () => ({ logEvent: jest.fn() }));
jest.mock('../appsflyer', () => ({ logAppsflyerEvent: jest.fn() }));
jest.mock('../braze', () => ({ logBrazeEvent: jest.fn() }));

beforeEach(jest.clearAllMocks);

test.each<[AnalyticsActionType, CheckoutFlowElementName, string[]]>([
  ['Click', 'Send', ['ask_flow_send_click']],
  ['Click', 'ShipToMe', ['makeoffer_flow_bid_click']],
  ['Click', 'MakeOffer', ['makeoffer_flow_bid_click']],
  ['Click', 'Cancel', []],
  ['Show', 'Send', []],
])('a buyer\'s %s of "%s" tells the attribution service %j', (actionType, elementName, attributed) => {
  const event = {
    eventName: 'buyer_ask_flow_ui_event',
    screenName: 'BuyerAsk',
    actionType,
    elementName,
    listingId: 'a-7',
    fullPrice: false,
  } as const;
  LDAnalyticsBuyerFlow.logUIEvent(event);
  expect(jest.mocked(logEvent).mock.calls).toEqual([
    [
      'buyer_ask_flow_ui_event',
      {
        screen_name: 'BuyerAsk',
        action_type: actionType,
        element_name: elementName,
        listing_id: 'a-7',
        full_price: false,
      },
    ],
  ]);
  expect(jest.mocked(logAppsflyerEvent).mock.calls).toEqual(attributed.map((name) => [name, event]));
});

test.each([
  [true, 'LocalAndShipping'],
  [false, 'ShippingOnly'],
  [undefined, 'ShippingOnly'],
])(
  'all services hear of a declined offer; with pickup %s the listing is "%s"',
  (localPickupEnabled, type) => {
    const listing = {
      listingId: 'a-7',
      price: '12',
      isFirmOnPrice: true,
      owner: { id: 3 },
      fulfillmentDetails: { localPickupEnabled, buyItNowEnabled: false },
      listingCategory: { categoryV2: { l1Id: '5' } },
    };
    LdAnalyticsSellerShippingFlow.trackSellerOfferDeclined('SellerAcceptOrDeclineOffer', listing, 9, '10');
    for (const log of [logEvent, logBrazeEvent, logAppsflyerEvent]) {
      expect(log).toHaveBeenCalledWith('seller_declined_offer', {
        listing_id: 'a-7',
        buyer_id: '9',
        seller_id: '3',
        seller_type: 'Consumer',
        type,
        engagement_type: 'OfferAccepted',
        full_price: true,
        price: '12',
        buynow_enabled: false,
        offer_price: '10',
        category_id_L1: '5',
        category_id_L2: '',
        origin_screen_name: 'SellerAcceptOrDeclineOffer',
      });
    }
  },
);
