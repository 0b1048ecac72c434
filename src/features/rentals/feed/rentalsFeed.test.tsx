import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetRentalsDocument } from '@/graphql/generated/rentals';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { NativeLDGeolocation } from '@/platform/place/geocoder';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { logout } from '@/state/slices/auth';
import {
  MapFeedViewType,
  setRentalsFeedViewSelected,
  setRentalsSearchLocation,
} from '@/state/slices/rentals';
import { clearSearchLocation, setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { EmbeddedRentalsFeedScreen } from './EmbeddedRentalsFeedScreen';
import { RentalsSearchFeedScreen } from './RentalsSearchFeedScreen';

const user = userEvent.setup();

const tile = (id: string, latitude: string | null) => ({
  __typename: 'ModularFeedTileRental' as const,
  tileId: id,
  tileType: ModularFeedTileType.Rental,
  rental: {
    id,
    name: null,
    rent: latitude ? 950 : null,
    bedrooms: '2',
    bathrooms: '1',
    additionalUnits: [{ id: 'a' }, { id: 'b' }],
    floorPlan: { squareFeet: 1750 },
    property: {
      id: `house-${id}`,
      name: `House ${id}`,
      location: latitude ? { latitude, longitude: '-89.6' } : null,
    },
  },
});

const answer = (tiles = [tile('1', '39.7'), tile('2', null)]) =>
  server.answer(GetRentalsDocument, {
    modularFeed: {
      looseTiles: tiles,
      pageCursor: null,
      filters: [],
      analyticsData: { searchSessionId: 's' },
    },
  });

/** What the feed was last asked with. */
const asked = () => {
  const input = server.sent('GetRentals').at(-1)?.variables.input as {
    searchParams: { key: string; value: string }[];
  };
  return Object.fromEntries((input?.searchParams ?? []).map(({ key, value }) => [key, value]));
};

const springfield = { lat: 39.78, lon: -89.65, locationName: '', zipcode: '62704' };

beforeEach(() => {
  answer();
  store.dispatch(setRentalsFeedViewSelected(MapFeedViewType.LIST));
});

describe('the home page of rentals', () => {
  test('asks for a place, and then shows what is near, with the facts of each home', async () => {
    await openScreen(EmbeddedRentalsFeedScreen, { leadsTo: [RentalsRoute.RentalDetail] });
    expect(server.sent('GetRentals')).toEqual([]);
    expect(screen.getByTestId('LocationPicker')).toBeOnTheScreen();

    await act(async () => store.dispatch(setSearchLocation(springfield)));
    expect(await screen.findByText('House 1')).toBeOnTheScreen();
    expect(asked()).toMatchObject({
      latitude: '39.78',
      locationName: '62704',
      query_source: 'rental_browse',
    });
    expect(screen.getAllByText('2 bd | 1 ba | 1,750 sqft | +2 more units')).toHaveLength(2);
    expect(screen.getAllByText('$950/mo')).toHaveLength(1);

    await user.press(screen.getByText('House 1'));
    expect(await screen.findByText(/^RentalDetail .*"querySource":"rental_browse"/)).toBeOnTheScreen();
  });

  test('shows on the map what has a place there, and leads on from it', async () => {
    await openScreen(EmbeddedRentalsFeedScreen, { leadsTo: [RentalsRoute.RentalDetail] });
    await user.press(screen.getByText('Map'));
    expect(asked().view_click_origin).toBe('map');
    const pins = await screen.findAllByRole('button', { name: /^House/ });
    expect(pins).toHaveLength(1);
    if (pins[0]) await user.press(pins[0]);
    await user.press(screen.getByTestId('RentalMapTile'));
    expect(await screen.findByText(/^RentalDetail .*"viewOrigin":"map"/)).toBeOnTheScreen();
  });

  test('begins where rentals were found last, until people log out', async () => {
    const place = { latitude: '41.9', longitude: '-87.6', locationName: 'Chicago, IL' };
    store.dispatch(setRentalsSearchLocation(place));
    await openScreen(EmbeddedRentalsFeedScreen);
    expect(asked()).toMatchObject(place);
    expect(screen.getByTestId('RentalsResultsDisclaimer')).toBeOnTheScreen();
    await act(async () => store.dispatch(logout()));
    expect(screen.queryByTestId('RentalsResultsDisclaimer')).not.toBeOnTheScreen();
  });
});

describe('the results of a search', () => {
  const params = {
    q: 'Peoria',
    latitude: '40.6',
    longitude: '-89.5',
    locationName: 'Peoria, IL',
    page_size: '9',
  };
  const open = () => openScreen(RentalsSearchFeedScreen, { route: RentalsRoute.RentalsSearchFeed, params });
  const remembered = () => store.getState().rentals.rentalsSearchLocation?.locationName;

  test('lie around the stored place if a link names none, and without one people are asked', async () => {
    store.dispatch(setRentalsSearchLocation({ latitude: '', longitude: '', locationName: '' }));
    store.dispatch(clearSearchLocation());
    await openScreen(RentalsSearchFeedScreen, { route: RentalsRoute.RentalsSearchFeed });
    expect(screen.getByTestId('LocationPicker')).toBeOnTheScreen();
    expect(server.sent('GetRentals')).toEqual([]);

    await act(async () => store.dispatch(setSearchLocation(springfield)));
    expect(await screen.findByText('House 1')).toBeOnTheScreen();
    expect(asked()).toMatchObject({ latitude: '39.78', longitude: '-89.65' });
  });

  test('lie around the town that a link names only in words', async () => {
    const town = { city: 'Pekin', state: 'IL', adminArea: '' };
    jest.spyOn(NativeLDGeolocation, 'geocodeAddress').mockResolvedValueOnce({
      ...town,
      lat: 40.6,
      lon: -89.5,
      locationName: 'Pekin, IL',
      zipcode: '61554',
    });
    store.dispatch(setSearchLocation(springfield));
    await openScreen(RentalsSearchFeedScreen, {
      route: RentalsRoute.RentalsSearchFeed,
      params: { q: 'Pekin' },
    });
    expect(await screen.findByText('House 1')).toBeOnTheScreen();
    expect(server.sent('GetRentals')).toHaveLength(1);
    expect(asked()).toMatchObject({ latitude: '40.6', locationName: 'Pekin, IL' });
  });

  test('are asked for another place if nobody knows the one in the link', async () => {
    jest.spyOn(NativeLDGeolocation, 'geocodeAddress').mockRejectedValueOnce(new Error('nowhere'));
    store.dispatch(setSearchLocation({ ...springfield, locationName: 'Elsewhere' }));
    await openScreen(RentalsSearchFeedScreen, {
      route: RentalsRoute.RentalsSearchFeed,
      params: { q: 'Atlantis' },
    });
    expect(await screen.findByText('Where are you searching?')).toBeOnTheScreen();
    expect(server.sent('GetRentals')).toEqual([]);

    await act(async () => store.dispatch(setSearchLocation(springfield)));
    expect(await screen.findByText('House 1')).toBeOnTheScreen();
    expect(asked()).toMatchObject({ latitude: '39.78', locationName: '62704' });
    expect(asked()).not.toHaveProperty('q');
    expect(screen.queryByText('Atlantis')).not.toBeOnTheScreen();
  });

  test('let go of the home chosen on the map once they lack it', async () => {
    await open();
    await user.press(screen.getByText('Map'));
    await user.press(await screen.findByRole('button', { name: /^House/ }));
    expect(screen.getByTestId('RentalMapTile')).toBeOnTheScreen();
    answer([tile('3', '39.9')]);
    await user.press(screen.getByText('List'));
    await user.press(screen.getByText('Map'));
    expect(await screen.findByRole('button', { name: /^House 3/ })).toBeOnTheScreen();
    expect(screen.queryByTestId('RentalMapTile')).not.toBeOnTheScreen();
  });

  test('are remembered only if there are any', async () => {
    answer([]);
    await open();
    expect(await screen.findByText('No results')).toBeOnTheScreen();
    expect(remembered()).not.toBe('Peoria, IL');
    answer();
    await open();
    await waitFor(() => expect(remembered()).toBe('Peoria, IL'));
    expect(asked()).toMatchObject({ page_size: '50', view_click_origin: 'list' });
  });
});

test('a press on a tile is reported with the home, and without a view', async () => {
  const log = jest.spyOn(firebaseAnalytics, 'logEvent');
  await openScreen(EmbeddedRentalsFeedScreen, { leadsTo: [RentalsRoute.RentalDetail] });
  await user.press(await screen.findByText('House 1'));
  const clicks = log.mock.calls.filter(([name]) => name === 'rentals_ui_event').map(([, event]) => event);
  expect(clicks).toContainEqual(
    expect.objectContaining({
      element_name: 'RentalTile',
      action_type: 'Click',
      unit_id: '1',
      screen_name: 'Rentals',
    }),
  );
  expect(clicks[0]).not.toHaveProperty('origin_tile_type');
});
