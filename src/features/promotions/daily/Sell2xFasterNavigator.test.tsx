import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { MY_OFFERS_LISTING_DASHBOARD_DATA } from '@/graphql/generated/listing-dashboard';
import { FetchPromotionUserContextDocument } from '@/graphql/generated/promotions';
import { CompletePurchaseDocument, StartPurchaseDocument } from '@/graphql/generated/purchases';
import { PurchaseState } from '@/graphql/generated/schema';
import { CoreRoute } from '@/navigation/routes/core';
import { PromotedSell2xFasterRoute } from '@/navigation/routes/selling';
import { platformStore } from '@/platform/services/platformStore';
import { Sell2xFasterNavigator } from './Sell2xFasterNavigator';

jest.spyOn(platformStore, 'buy').mockResolvedValue({ status: 'paid', proof: 'proof' });
jest.spyOn(platformStore, 'unfinished').mockResolvedValue([]);
jest.spyOn(platformStore, 'finish').mockResolvedValue();

const press = async (name: string) => {
  await routerIsFree();
  await userEvent.press(await screen.findByRole('button', { name }));
};

it('promotes the listing that a notification names, for the days that are offered', async () => {
  server.answer(StartPurchaseDocument, { startPurchase: { orderId: '1', sku: 'seller_ad_3d' } });
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Paid });
  const plan = { promoType: 'subscription_vantaro', subscriptionTerm: 'monthly' };
  server.answer(FetchPromotionUserContextDocument, {
    fetchMyOfferSellingData: { userContext: { subscriptionsToAcquire: [plan] } },
  });
  const promos = [{ promoType: 'seller_ad_3d', title: '3 days', subtitleToDisplay: '7.99' }];
  const listing = { id: '7', listingId: 'thing-7', title: 'Lamp', itemActions: { promos } };
  server.answer(MY_OFFERS_LISTING_DASHBOARD_DATA, { listingDashboardData: { listing } });
  await openScreen(Sell2xFasterNavigator, {
    route: PromotedSell2xFasterRoute.Sell2xFasterStack,
    params: { screen: PromotedSell2xFasterRoute.Subscriptions, params: { listingId: 'thing-7' } },
    user: {},
    leadsTo: [CoreRoute.RootBottomTab],
  });
  await userEvent.press(await screen.findByRole('radio', { name: 'Daily purchase selection' }));
  await press('Next');
  expect(await screen.findByRole('radio', { name: '3 days purchase selection' })).toBeChecked();
  expect(screen.queryByRole('radio', { name: /^1 day/ })).not.toBeOnTheScreen();
  await act(async () => {});
  await press('Next');
  await waitFor(() =>
    expect(server.sent('StartPurchase')[0]?.variables).toEqual({
      input: { promoType: 'seller_ad_3d', listingId: 'thing-7' },
    }),
  );
  expect(await screen.findByText(/"screen":"MyListings"/)).toBeOnTheScreen();
});
