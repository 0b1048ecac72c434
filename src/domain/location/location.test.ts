import { http } from '@/platform/network/http';
import { PositionError, positionErrorCodes } from '@/platform/place/PositionError';
import { logout } from '@/state/slices/auth';
import { setDeviceLocation } from '@/state/slices/device';
import { clearSearchLocation, setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { buyerCanPickupItem, distanceToListing, getDistanceFromLatLonInMiles } from './distance';
import { getSearchLocationSupportsShipping } from './getSearchLocationSupportsShipping';
import { LDGeocodingProvider } from './LDGeocodingProvider';
import { didSearchLocationChange, hasFullLocationDetails, type LocationDetails } from './LocationDetails';
import { handleLocationError } from './locationErrors';

const springfield = {
  lat: 39.8,
  lon: -89.65,
  zipcode: '62701',
  locationName: 'Springfield, IL',
  city: 'Springfield',
  state: 'IL',
};

const component = (short_name: string, ...types: string[]) => ({ short_name, types });

const webAnswer = (...components: ReturnType<typeof component>[]) => ({
  results: [{ geometry: { location: { lat: 39.8, lng: -89.65 } }, address_components: components }],
});

const notFound = new Error('No answer');

/** By the beginning of the path: what the phone's geocoder and the web service say. */
function answer({ phone, web }: { phone?: object; web?: object }) {
  return jest.spyOn(http, 'get').mockImplementation(async (url) => {
    const data = url.includes('/maps/api/') ? web : phone;
    if (!data) throw notFound;
    return { status: 200, data };
  });
}

const lookUpZipcode = (zipcode: string) => LDGeocodingProvider.geocodeZipcodeAsync(zipcode);

beforeEach(() => {
  store.dispatch(logout());
  store.dispatch(clearSearchLocation());
});
afterEach(() => jest.restoreAllMocks());

test.each<[string, LocationDetails | undefined, LocationDetails, boolean]>([
  ['the first place changes the search', undefined, { zipcode: '1' }, true],
  ['the same ZIP code changes nothing', { zipcode: '1' }, { zipcode: '1' }, false],
  [
    'the phone’s position is always news',
    { zipcode: '1', didUseGPS: true },
    { zipcode: '1', didUseGPS: true },
    true,
  ],
  ['a place typed after the phone’s is news', { zipcode: '1', didUseGPS: true }, { zipcode: '1' }, true],
])('%s', (_, previous, next, isChange) => {
  expect(didSearchLocationChange(previous, next)).toBe(isChange);
});

test('a place is full without the phone’s name for its state, but not without coordinates', () => {
  expect(hasFullLocationDetails(springfield)).toBe(true);
  expect(hasFullLocationDetails({ ...springfield, lat: 0 })).toBe(false);
  expect(hasFullLocationDetails({ ...springfield, zipcode: '' })).toBe(false);
});

test.each([
  [undefined, true],
  ['Illinois', true],
  ['hi', false],
  ['Arkansas', false],
])('a place in %s is shipped to: %s', (adminArea, isSupported) => {
  store.dispatch(setSearchLocation({ ...springfield, adminArea }));
  expect(getSearchLocationSupportsShipping()).toBe(isSupported);
});

describe('the way to a listing', () => {
  /** So many miles north of Springfield. */
  const north = (miles: number) => ({
    latitude: String(springfield.lat + miles / getDistanceFromLatLonInMiles(0, 0, 1, 0)),
    longitude: springfield.lon,
  });

  test.each([
    [0, true],
    [49.99, true],
    [50.01, false],
  ])('of %d miles can be gone: %s', async (miles, isNear) => {
    store.dispatch(setSearchLocation(springfield));
    expect(await distanceToListing(north(miles))).toBeCloseTo(miles);
    expect(await buyerCanPickupItem(north(miles))).toBe(isNear);
  });

  test('isn’t known without two places, and then counts as short', async () => {
    expect(await distanceToListing(north(100))).toBeUndefined();
    expect(await buyerCanPickupItem(north(100))).toBe(true);
    expect(await distanceToListing({ ...north(100), zipcode: '62701' }, true)).toBeUndefined();
    store.dispatch(setDeviceLocation({ latitude: springfield.lat, longitude: springfield.lon }));
    expect(await distanceToListing(north(100), true)).toBeCloseTo(100);
  });

  test('is found by ZIP codes where coordinates are missing', async () => {
    store.dispatch(setSearchLocation(springfield));
    const ask = answer({ phone: springfield });
    expect(await distanceToListing({ zipcode: '62701' })).toBe(0);
    ask.mockRejectedValue(notFound);
    await expect(distanceToListing({ zipcode: '62701' })).rejects.toMatchObject({ message: 'No answer' });
  });
});

describe('a ZIP code', () => {
  test('that the phone knows never reaches the web service', async () => {
    const ask = answer({ phone: { ...springfield, adminArea: 'Illinois' } });
    expect(await lookUpZipcode('62701')).toEqual({ ...springfield, adminArea: 'Illinois' });
    expect(ask).toHaveBeenCalledTimes(1);
  });

  test('that it doesn’t is asked for there', async () => {
    const ask = answer({
      web: webAnswer(
        component('62701', 'postal_code'),
        component('Old Town', 'neighborhood', 'political'),
        component('Springfield', 'locality', 'political'),
        component('IL', 'administrative_area_level_1', 'political'),
      ),
    });
    expect(await lookUpZipcode('62701')).toEqual({
      ...springfield,
      locationName: 'Old Town, IL',
      city: 'Old Town',
    });
    expect(ask.mock.lastCall?.[0]).toContain('address=62701%2CUSA&region=us&key=');
  });

  test('keeps its coordinates where no town has a name', async () => {
    answer({
      web: webAnswer(component('82190', 'postal_code'), component('Yellowstone', 'political', 'locality')),
    });
    expect(await lookUpZipcode('82190')).toEqual({
      lat: 39.8,
      lon: -89.65,
      zipcode: '82190',
      locationName: '',
      city: '',
      state: '',
    });
  });

  test.each([
    ['Invalid zip code', webAnswer(component('62702', 'postal_code'))],
    ['location not found', { results: [] }],
    ['No answer', undefined],
  ])('can fail: "%s"', async (message, web) => {
    answer({ web });
    await expect(lookUpZipcode('62701')).rejects.toMatchObject({
      title: 'We couldn’t find your location',
      message,
    });
  });
});

test('a position that is switched off ends in an error when nobody can switch it on', async () => {
  const retry = jest.fn();
  const reason = await new Promise((resolve) => {
    const error = new PositionError(positionErrorCodes.POSITION_UNAVAILABLE, 'Off');
    handleLocationError(error, (_, why) => resolve(why), retry);
  });
  expect(reason).toBe('LocationUnavailable');
  expect(retry).not.toHaveBeenCalled();
});
