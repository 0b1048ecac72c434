import { logAppsflyerEvent } from '../appsflyer';
import { logBrazeEvent } from '../braze';
import { logEvent } from '../logEvent';
import type { BuyerEngagementType } from './itemDetailNames';
import { LDItemDetailAnalyticsController } from './LDItemDetailAnalyticsController';
import { originTileTypeFromFeedTile } from './originTileTypeFromFeedTile';

jest.mock('../logEvent', () => ({ logEvent: jest.fn() }));
jest.mock('../appsflyer', () => ({ logAppsflyerEvent: jest.fn() }));
jest.mock('../braze', () => ({ logBrazeEvent: jest.fn() }));

const namesOf = (log: typeof logEvent) => jest.mocked(log).mock.calls.map(([name]) => name);

beforeEach(jest.clearAllMocks);

test.each([
  ['Ask', ['Itemdetail_ask_click']],
  ['ShareTop', ['itemdetail_share_click']],
  ['ShareBelow', ['itemdetail_share_click']],
  ['MakeOffer', ['Itemdetail_bid_click']],
  ['BuyNow', ['Itemdetail_bid_click']],
  ['SaveTop', []],
])('a click on "%s" tells the attribution service %j', (elementName, attributed) => {
  const context = { itemId: 7, listingId: 'a-7', originScreenName: 'Search' };
  LDItemDetailAnalyticsController.trackItemDetailUIEventClick(elementName, context, {
    extraParams: { position: 2 },
  });
  const params = {
    screen_name: 'ItemDetail',
    element_name: elementName,
    element_type: 'Button',
    action_type: 'Click',
    position: 2,
    item_id: '7',
    listing_id: 'a-7',
    origin_screen_name: 'Search',
  };
  expect(jest.mocked(logEvent).mock.calls).toEqual([['item_detail_ui_event', params]]);
  expect(jest.mocked(logAppsflyerEvent).mock.calls).toEqual(attributed.map((name) => [name, params]));
});

test.each<[BuyerEngagementType, string[]]>([
  ['AskSuggested', ['buyer_engagement_made', 'buyer_offer_made']],
  ['AskFreeform', ['buyer_engagement_made', 'buyer_offer_made']],
  ['MakeLocalOffer', ['buyer_offer_made']],
  ['Call', ['buyer_offer_made']],
  ['MakeShippingOffer', []],
  ['BuyNow', []],
])('of "%s" attribution hears %j, marketing always', (engagementType, attributed) => {
  const event = { engagementType, categoryL1: '5', offerPrice: '' };
  LDItemDetailAnalyticsController.trackBuyerEngagementMade('MakeOffer', event);
  LDItemDetailAnalyticsController.trackBuyerOfferMade('MakeOffer', event);
  expect(namesOf(logBrazeEvent)).toEqual(['buyer_engagement_made', 'buyer_offer_made']);
  expect(namesOf(logAppsflyerEvent)).toEqual(attributed);
  expect(logEvent).toHaveBeenLastCalledWith('buyer_offer_made', {
    screen_name: 'ItemDetail',
    element_name: 'MakeOffer',
    element_type: 'Button',
    action_type: 'Click',
    engagement_type: engagementType,
    category_id_L1: '5',
  });
});

test.each([
  [{ tileType: 'LISTING', listing: { flags: ['SOLD_OUT', 'SHOW_SHIPPING_ICON'] } }, 'Shipping'],
  [{ tileType: 'LISTING', listing: { flags: null } }, 'Local'],
  [{ tileType: 'AD_1P', listing: { flags: ['SHOW_SHIPPING_ICON'] } }, 'First_Party'],
  [{ tileType: 'JOB' }, undefined],
])('%j is an origin of type %s', (tile, type) => {
  expect(originTileTypeFromFeedTile(tile)).toBe(type);
});
