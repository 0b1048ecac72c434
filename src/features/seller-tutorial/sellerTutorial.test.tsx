import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { NearYouDocument } from '@/graphql/generated/near-you';
import { CoreRoute } from '@/navigation/routes/core';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ActivationRoute } from '@/navigation/routes/onboarding';
import { clearSearchLocation, setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { truncateTileArrayToWholeColumns } from './blocks/truncateTileArrayToWholeColumns';
import { createPriceTag } from './createPriceTag';
import { SellerTutorialScreen } from './SellerTutorialScreen';

const tiles = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    tileId: `t-${index}`,
    listing: { listingId: `l-${index}`, title: `Thing ${index}` },
  }));

const press = async (name: string) => userEvent.setup().press(await screen.findByRole('button', { name }));

async function open(user?: object) {
  store.dispatch(setSearchLocation({ lat: 39.8, lon: -89.65, zipcode: '62701' }));
  server.answer(NearYouDocument, {
    recentlySoldNearYou: { listings: tiles(14) },
    recentlySavedNearYou: { listings: tiles(2) },
    recentlySearchedNearYou: { terms: ['guitar'] },
  });
  await openScreen(SellerTutorialScreen, {
    route: ActivationRoute.SellerTutorial,
    user,
    leadsTo: [CoreRoute.RootBottomTab, LDNavigableRoute.PostStack],
  });
}

afterEach(() => store.dispatch(clearSearchLocation()));

test.each([
  [2, false, 0],
  [5, false, 3],
  [12, false, 9],
  [14, true, 12],
  [20, true, 18],
])('of %d tiles (all wanted: %s) shows %d', (count, expanded, shown) => {
  expect(truncateTileArrayToWholeColumns(tiles(count), expanded)).toHaveLength(shown);
});

test('sends one price tag into each quarter', () => {
  const quarters = [0, 1, 2, 3].map((index) => {
    const { vx, vy } = createPriceTag({ index, pulseCount: 4 });
    return [vx > 0, vy > 0];
  });
  expect(quarters).toEqual([
    [true, true],
    [false, true],
    [false, false],
    [true, false],
  ]);
});

test('shows what is sold around, and leads to the first listing', async () => {
  await open();
  expect(screen.getByText(/^Simply create your account/)).toBeOnTheScreen();
  expect(screen.getByRole('link', { name: 'Creating an account' })).toBeOnTheScreen();
  await press('View more');
  expect(screen.getByRole('button', { name: 'Thing 11' })).toBeOnTheScreen();
  // Two things fill no row.
  expect(screen.queryByText('Recently saved near you')).not.toBeOnTheScreen();

  await press('Get started');
  await waitFor(() => expect(screen.getByText(/^\/listing-post/)).toBeOnTheScreen());
});

test('leads to what others look for', async () => {
  await open({});
  expect(screen.queryByText(/^Simply create your account/)).not.toBeOnTheScreen();
  await press('guitar');
  expect(await screen.findByText(/^RootBottomTab .*"q":"guitar"/)).toBeOnTheScreen();
});
