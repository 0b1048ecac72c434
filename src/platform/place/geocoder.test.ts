import type { LocationGeocodedAddress } from 'expo-location';

let mockAddress: Partial<LocationGeocodedAddress>;
const mockSilence = jest.fn(() => new Promise(() => undefined));
jest.mock('expo-location', () => ({
  geocodeAsync: () => mockSilence(),
  reverseGeocodeAsync: async () => [mockAddress],
}));

// The phone's own file; tests otherwise get the browser's.
const { NativeLDGeolocation } = jest.requireActual<typeof import('./geocoder')>('./geocoder.ts');

test('a state that the phone names in Spanish is left to the web service', async () => {
  const raleigh = { city: 'Raleigh', postalCode: '27601', isoCountryCode: 'US' };
  mockAddress = { ...raleigh, region: 'North Carolina' };
  expect(await NativeLDGeolocation.reverseGeocodeLocation(35.8, -78.6)).toMatchObject({
    state: 'NC',
    locationName: 'Raleigh, NC',
  });
  mockAddress = { ...raleigh, region: 'Carolina del Norte' };
  await expect(NativeLDGeolocation.reverseGeocodeLocation(35.8, -78.6)).rejects.toThrow('Carolina del Norte');
});

test('a phone that never answers leaves the question to the web service', async () => {
  jest.useFakeTimers();
  const place = NativeLDGeolocation.geocodeZipcode('27601');
  const outcome = expect(place).rejects.toThrow('too long');
  await jest.advanceTimersByTimeAsync(5000);
  await outcome;
  expect(mockSilence).toHaveBeenCalled();
  jest.useRealTimers();
});
