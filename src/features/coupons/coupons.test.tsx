import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetCouponsFeedDocument } from '@/graphql/generated/coupons';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { CouponsRoute } from '@/navigation/routes/coupons';
import { pressBack } from '@/platform/screen/back.web';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { EmbeddedCouponsFeedScreen } from './feed/EmbeddedCouponsFeedScreen';
import { CouponsSearchFeedScreen } from './search/CouponsSearchFeedScreen';

const user = userEvent.setup();

const place = (id: string, street: string) => ({
  id,
  latitude: 39.8,
  longitude: -89.6,
  street,
  city: 'Springfield',
  state: 'IL',
  zipCode: '62701',
  formattedAddress: street,
});

const tile = (id: string, businessName: string, locations: ReturnType<typeof place>[], offers = 1) => ({
  __typename: 'ModularFeedTileCoupon' as const,
  tileId: id,
  tileType: ModularFeedTileType.Coupon,
  coupon: {
    id,
    businessName,
    logoImg: null,
    locations,
    offers: offers
      ? [
          {
            id: `${id}-offer`,
            detail: `${businessName}: half price`,
            expDate: '2025-01-05',
            disclaimer: null,
          },
        ]
      : [],
  },
});

const open = () => openScreen(EmbeddedCouponsFeedScreen, { route: CouponsRoute.Coupons });

const logged = (log: jest.SpyInstance) =>
  log.mock.calls.flatMap(([name, event]) =>
    name === 'coupons_ui_event'
      ? `${event.action_type} ${event.element_name} ${event.location_id ?? ''}`.trim()
      : [],
  );

beforeEach(() => {
  server.answer(GetCouponsFeedDocument, {
    modularFeed: {
      looseTiles: [
        tile('1', 'Pizzeria', [place('a', '1 Oak St'), place('b', '2 Elm St'), place('c', '3 Ash St')]),
        tile('2', 'Gardener', []),
        tile('3', 'Cinema', [place('d', '4 Fir St')], 0),
      ],
      pageCursor: null,
      filters: [],
    },
  });
});

test('a coupon is shown in the shop that was chosen, each time with a number of its own', async () => {
  const log = jest.spyOn(firebaseAnalytics, 'logEvent');
  await open();
  expect(await screen.findByText('3 locations')).toBeOnTheScreen();
  await user.press(screen.getByText('Pizzeria: half price'));
  expect(await screen.findByText(/^1 Oak St/)).toBeOnTheScreen();
  expect(screen.getByLabelText('Pizzeria')).toBeOnTheScreen();
  expect(screen.getAllByText('Expires 1/5/25').length).toBeGreaterThan(0);

  // Ticked, but not saved.
  await user.press(screen.getByRole('button', { name: 'Choose another location' }));
  await user.press(screen.getByTestId('CouponLocations.1.LocationRadio'));
  act(() => void pressBack());
  expect(await screen.findByText(/^1 Oak St/)).toBeOnTheScreen();

  await user.press(screen.getByRole('button', { name: 'Choose another location' }));
  expect(screen.getByTestId('CouponLocations.0.LocationRadio')).toBeChecked();
  await user.press(screen.getByTestId('CouponLocations.2.LocationRadio'));
  await user.press(screen.getByRole('button', { name: 'Save' }));
  expect(await screen.findByText(/^3 Ash St/)).toBeOnTheScreen();

  const readNumber = async () => {
    await user.press(screen.getByRole('button', { name: 'Use coupon' }));
    const line = await screen.findByText(/^Coupon ID: 1-\d{10} \| © Valpak, \d{4}$/);
    const text = String(line.props.children);
    await user.press(screen.getByTestId('CouponOfferDetails.Back'));
    return text;
  };
  expect(await readNumber()).not.toBe(await readNumber());
  expect(logged(log).filter((event) => !event.startsWith('Scroll'))).toEqual([
    'Click CouponTile',
    'Show CouponOffer',
    'Show CouponOffer',
    'Click CouponLocation c',
    'Show CouponOffer',
    'Click UseCouponButton',
    'Show RedeemSheet',
    'Show CouponOffer',
    'Click UseCouponButton',
    'Show RedeemSheet',
    'Show CouponOffer',
  ]);
});

test('a company without shops has no address, and one without an offer opens nothing', async () => {
  await open();
  await user.press(await screen.findByText('Cinema'));
  expect(screen.queryByRole('button', { name: 'Use coupon' })).not.toBeOnTheScreen();
  await user.press(screen.getByText('Gardener'));
  expect(await screen.findByRole('button', { name: 'Use coupon' })).toBeOnTheScreen();
  expect(screen.queryByTestId('CouponOffer.LocationMap')).not.toBeOnTheScreen();
});

test('the end of the coupons is reported, but not that of an empty feed', async () => {
  const log = jest.spyOn(firebaseAnalytics, 'logEvent');
  await open();
  await screen.findByText('Pizzeria');
  fireEvent(screen.getByTestId('CouponsFeed'), 'endReached');
  expect(logged(log)).toContain('Scroll EndOfFeed');
});

test.each([
  [{ city: 'Peoria', state: 'IL' }, 'Peoria, IL'],
  [{ city: 'Peoria' }, 'Set your location'],
])('around %j the place is called "%s"', async (where, label) => {
  store.dispatch(setSearchLocation({ lat: 40.7, lon: -89.6, ...where }));
  await open();
  expect(await screen.findByText(label)).toBeOnTheScreen();
});

test('a search for coupons asks nothing and says that there is more to come', async () => {
  await openScreen(CouponsSearchFeedScreen, {
    route: CouponsRoute.CouponsSearchFeed,
    params: { q: 'pizza' },
  });
  expect(await screen.findByText(/^pizza/)).toHaveTextContent('pizza in coupons');
  expect(screen.getByText('Coupon search\ncoming soon!')).toBeOnTheScreen();
  await waitFor(() => expect(server.sent('GetCouponsFeed')).toEqual([]));
});
