import { screen, userEvent } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { MY_OFFERS_LISTING_DASHBOARD_DATA_ITEM_ID } from '@/graphql/generated/listing-dashboard';
import { ITEM_PERF_QUERY } from '@/graphql/generated/selling';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ItemPerformanceScreen } from './ItemPerformanceScreen';

function answer(itemState: number) {
  server.answer(ITEM_PERF_QUERY, {
    itemPerformance: {
      chartData: [
        {
          legendName: 'Views',
          color: '#008562',
          segments: [
            [
              { timestamp: '2026-03-01T12:00:00Z', value: 3 },
              { timestamp: '2026-03-02T12:00:00Z', value: 9 },
            ],
          ],
        },
      ],
      performanceMetaData: { itemId: '7', itemState, title: 'Lamp', chartSummary: 'Seen 12 times.' },
      purchasedPromos: { activePromos: null },
    },
  });
  server.answer(MY_OFFERS_LISTING_DASHBOARD_DATA_ITEM_ID, {
    fetchListingDashboardData: {
      listing: { id: '7', listingId: 'lamp-7', itemActions: { promos: [{ promoType: 'seller_ad_3d' }] } },
    },
  });
}

const open = () =>
  openScreen(ItemPerformanceScreen, {
    route: LDNavigableRoute.ItemPerformance,
    params: { listing: { id: '7' } },
    user: {},
    leadsTo: [LDNavigableRoute.SellFasterStack],
  });

it('shows how a listing has done, and offers to promote it while it is for sale', async () => {
  answer(3);
  await open();
  expect(await screen.findByRole('img', { name: 'Views: 12' })).toBeOnTheScreen();
  expect(screen.getByText('Seen 12 times.')).toBeVisible();
  await userEvent.press(screen.getByRole('button', { name: 'Sell 2x faster' }));
  expect(await screen.findByText(/"originScreen":"ItemPerformance"/)).toBeVisible();
});

it('only looks back once it is sold, and asks again after a failure', async () => {
  answer(4);
  const { ItemPerformance } = server.handlers;
  server.handlers.ItemPerformance = () => refusal(500);
  await open();
  const retry = await screen.findByTestId('item-performance-screen.error.vesskin.action');
  Object.assign(server.handlers, { ItemPerformance });
  await userEvent.press(retry);
  expect(await screen.findByText('Sold')).toBeVisible();
  expect(screen.queryByText('Sell 2x faster')).not.toBeOnTheScreen();
});
