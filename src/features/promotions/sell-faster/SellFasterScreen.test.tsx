import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { LD_PROMOTION_PURCHASED_EVENT } from '@/analytics/eventNames';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import {
  MY_OFFERS_LISTING_DASHBOARD_DATA,
  MY_OFFERS_SELLING,
  USE_ITEM_PROMO,
} from '@/graphql/generated/listing-dashboard';
import { FetchPromotionUserContextDocument } from '@/graphql/generated/promotions';
import { CompletePurchaseDocument, StartPurchaseDocument } from '@/graphql/generated/purchases';
import { PurchaseState } from '@/graphql/generated/schema';
import { CoreRoute } from '@/navigation/routes/core';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { platformStore } from '@/platform/services/platformStore';
import { recordedCalls } from '@/platform/services/recorder';
import { SellFasterScreen } from './SellFasterScreen';

jest.spyOn(platformStore, 'buy').mockResolvedValue({ status: 'paid', proof: 'proof' });
jest.spyOn(platformStore, 'unfinished').mockResolvedValue([]);
jest.spyOn(platformStore, 'finish').mockResolvedValue();

const payment = { paymentDataAndroid: { priceToDisplay: '3.99' } };
const promos = [
  { promoType: 'seller_ad_1d', title: '1 day', subtitleToDisplay: '3.99', ...payment },
  { promoType: 'seller_ad_3d', title: '3 days', subtitleToDisplay: '7.99', ...payment },
];

type Place = { inventoryPromoId: string; currentItemId?: string; currentItemTitle?: string };

async function open(inventoryPromos: Place[] = []) {
  const listing = { id: '7', listingId: 'lamp-7', title: 'Lamp', itemActions: { promos, inventoryPromos } };
  server.answer(MY_OFFERS_LISTING_DASHBOARD_DATA, { listingDashboardData: { listing } });
  server.answer(FetchPromotionUserContextDocument, { fetchMyOfferSellingData: null });
  await openScreen(SellFasterScreen, {
    route: LDNavigableRoute.SellFaster,
    params: { listingId: 'lamp-7' },
    user: {},
    screens: { [LDNavigableRoute.AffirmRejectDialog]: AffirmRejectDialogScreen },
    leadsTo: [CoreRoute.RootBottomTab, LDNavigableRoute.ErrorDialog],
  });
  await screen.findByText('Lamp');
}

const press = async (name: string) => {
  await routerIsFree();
  await userEvent.press(await screen.findByRole('button', { name }));
};

const isOnMyListings = async () => {
  await waitFor(() => expect(screen.getByText(/"screen":"MyListings"/)).toBeOnTheScreen());
};

it('promotes for a day, also when nothing can be loaded anew afterwards', async () => {
  server.answer(StartPurchaseDocument, { startPurchase: { orderId: '1', sku: 'seller_ad_1d' } });
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Paid });
  server.answer(MY_OFFERS_SELLING, () => refusal(500));
  await open();
  await userEvent.press(screen.getByRole('radio', { name: '1 day purchase selection' }));
  await press('Next');
  expect(await screen.findByText('Item promoted')).toBeOnTheScreen();
  expect(server.sent('StartPurchase')[0]?.variables).toEqual({
    input: { promoType: 'seller_ad_1d', listingId: 'lamp-7' },
  });
  expect(recordedCalls('firebaseAnalytics').map(({ details }) => details)).toContainEqual({
    name: LD_PROMOTION_PURCHASED_EVENT,
    params: expect.objectContaining({ type: 'Promote 1 day', length: '1_day', price: '3.99' }),
  });
  await isOnMyListings();
});

it.each([
  [
    'swaps the only place',
    [{ inventoryPromoId: 'a', currentItemId: '5', currentItemTitle: 'Chair' }],
    'a',
    5,
  ],
  ['takes a free place', [{ inventoryPromoId: 'a', currentItemId: '5' }, { inventoryPromoId: 'b' }], 'b', 0],
])('%s of a subscription once the seller agrees', async (_, places, promotionId, previousItemId) => {
  server.answer(USE_ITEM_PROMO, { useInventoryItemPromo: true });
  server.answer(MY_OFFERS_SELLING, { fetchMyOfferSellingData: { listings: [] } });
  await open(places);
  await press('Use Vantaro');
  expect(server.sent('useInventoryItemPromo')).toEqual([]);
  await press('Promote');
  await waitFor(() => expect(server.sent('useInventoryItemPromo')).toHaveLength(1));
  expect(server.sent('useInventoryItemPromo')[0]?.variables).toEqual({
    promotionId,
    updatedItemId: 7,
    previousItemId,
  });
  await isOnMyListings();
});

it('calls no promotion failed whose answer got lost', async () => {
  server.answer(USE_ITEM_PROMO, () => {
    if (server.sent('useInventoryItemPromo').length > 1) return { useInventoryItemPromo: true };
    throw new TypeError('Network request failed');
  });
  server.answer(MY_OFFERS_SELLING, { fetchMyOfferSellingData: { listings: [] } });
  await open([{ inventoryPromoId: 'a' }]);
  await press('Use Vantaro');
  await press('Promote');
  await isOnMyListings();
});

it('asks which item makes room when all places are taken', async () => {
  server.answer(USE_ITEM_PROMO, { useInventoryItemPromo: true });
  server.answer(MY_OFFERS_SELLING, { fetchMyOfferSellingData: { listings: [] } });
  await open([
    { inventoryPromoId: 'a', currentItemId: '5', currentItemTitle: 'Chair' },
    { inventoryPromoId: 'b', currentItemId: '6', currentItemTitle: 'Rug' },
  ]);
  await press('Use Vantaro');
  expect(await screen.findByText('All your promotions are in use')).toBeOnTheScreen();
  await press('Replace “Rug”');
  await press('Promote');
  await waitFor(() =>
    expect(server.sent('useInventoryItemPromo')[0]?.variables).toMatchObject({
      promotionId: 'b',
      previousItemId: 6,
    }),
  );
  await isOnMyListings();
});

it('has the subscription promote nothing twice', async () => {
  await open([{ inventoryPromoId: 'a', currentItemId: '7' }, { inventoryPromoId: 'b' }]);
  expect(screen.getByRole('button', { name: 'Use Vantaro' })).toBeDisabled();
});

it('says when the item could not be loaded, and tries again', async () => {
  server.answer(MY_OFFERS_LISTING_DASHBOARD_DATA, () => refusal(500));
  await openScreen(SellFasterScreen, {
    route: LDNavigableRoute.SellFaster,
    params: { listingId: 'lamp-7' },
    user: {},
  });
  const retry = await screen.findByRole('button', { name: 'Retry' });
  server.answer(MY_OFFERS_LISTING_DASHBOARD_DATA, {
    listingDashboardData: {
      listing: { id: '7', listingId: 'lamp-7', title: 'Lamp', itemActions: { promos } },
    },
  });
  await userEvent.press(retry);
  expect(await screen.findByText('Lamp')).toBeOnTheScreen();
});
