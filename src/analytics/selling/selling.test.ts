import { logAppsflyerEvent } from '../appsflyer';
import { logBrazeEvent } from '../braze';
import { logEvent } from '../logEvent';
import { LDSellingAnalyticsController as selling } from './LDSellingAnalyticsController';

jest.mock('../logEvent', () => ({ logEvent: jest.fn() }));
jest.mock('../appsflyer', () => ({ logAppsflyerEvent: jest.fn() }));
jest.mock('../braze', () => ({ logBrazeEvent: jest.fn() }));

const lastParams = () => jest.mocked(logEvent).mock.lastCall?.[1];

test('a shown row counts nothing as none; a pressed one leaves it out', () => {
  const row = { itemId: '7', isPromoted: true };
  selling.trackSellingUIEventShow('MarkSold', row);
  const shown = {
    screen_name: 'MyListings',
    element_name: 'MarkSold',
    element_type: 'Button',
    action_type: 'Show',
    item_id: '7',
    num_views: 0,
    num_conversations: 0,
    soldPill: false,
    promoPill: true,
    vantaroPill: false,
    promoExpiredPill: false,
  };
  expect(lastParams()).toEqual(shown);

  selling.trackSellingUIEventClick('MarkSold', row);
  expect(lastParams()).toEqual({
    ...shown,
    action_type: 'Click',
    num_views: undefined,
    num_conversations: undefined,
  });
});

test.each([
  [
    'a listing that a dealer ships',
    {
      id: '7',
      listingId: 'a-7',
      price: '12.5',
      isFirmOnPrice: true,
      owner: { id: 3, profile: { isAutosDealer: true } },
      listingCategory: { categoryV2: { l1Id: '5', l2Id: '12' } },
      fulfillmentDetails: { shippingEnabled: true, buyItNowEnabled: true },
      locationDetails: { locationName: 'Bellevue' },
      photos: [{}, {}],
    },
    {
      item_id: 'a-7',
      listing_id: 'a-7',
      seller_id: '3',
      seller_type: 'AutoDealer',
      fulfillment_options: 'LocalAndShipping',
      buy_now_enabled: 'true',
      price: '12.5',
      category_id_L1: '5',
      category_id_L2: '12',
      category_id_L3: '',
      firm_price: 'true',
      is_shippable: 'true',
      location: 'Bellevue',
      photos_uploaded: 2,
    },
  ],
  [
    'a listing of which little is known',
    { id: '7', owner: { id: '3' } },
    {
      item_id: '7',
      listing_id: '',
      seller_id: '3',
      seller_type: 'Consumer',
      fulfillment_options: 'LocalOnly',
      buy_now_enabled: 'false',
      price: '',
      category_id_L1: '',
      category_id_L2: '',
      category_id_L3: '',
      firm_price: 'false',
      is_shippable: 'false',
      location: '',
      photos_uploaded: 0,
    },
  ],
])('all services hear that %s is sold', (_, listing, params) => {
  selling.trackMarkSoldEvent(listing, 'ShippingMakeOffer', true, 'SellerConfirmAcceptOffer', '12', 9);
  const sale = {
    ...params,
    buyer_id: 9,
    engagement_type: 'ShippingMakeOffer',
    full_price: true,
    offer_price: '12',
    origin_screen_name: 'SellerConfirmAcceptOffer',
  };
  for (const log of [logEvent, logBrazeEvent, logAppsflyerEvent]) {
    expect(log).toHaveBeenLastCalledWith('item_marked_sold', sale);
  }
});
