import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { LDLocationProvider } from '@/domain/location/LDLocationProvider';
import { SearchQueryProvider, useProvideSearchQuery } from '@/domain/search/SearchQueryProvider';
import { openScreen } from '@/domain/testing/openScreen';
import { Input } from '@/kit/core/form/Input';
import { navigationRef } from '@/navigation/navigationRef';
import { http } from '@/platform/network/http';
import { NativeLDGeolocation } from '@/platform/place/geocoder';
import { asyncStore } from '@/platform/storage/asyncStore';
import { RentalsSearchSuggestionScreen } from './RentalsSearchSuggestionScreen';

const user = userEvent.setup();

const place = {
  lat: 39.8,
  lon: -89.6,
  zipcode: '62701',
  locationName: 'Springfield, IL',
  city: '',
  state: '',
  adminArea: '',
};

function Field() {
  const { query, setQuery, submit } = useProvideSearchQuery();
  return (
    <Input
      aria-label="Search"
      value={query}
      onChange={({ target }) => setQuery(target.value)}
      onSubmitEditing={submit}
    />
  );
}

const Suggestions = () => (
  <SearchQueryProvider>
    <Field />
    <RentalsSearchSuggestionScreen />
  </SearchQueryProvider>
);

const navigate = jest.spyOn(navigationRef, 'navigate').mockReturnValue(undefined);
const geocode = jest.spyOn(NativeLDGeolocation, 'geocodeAddress');

/** What the results were opened with. */
const opened = () => JSON.stringify(navigate.mock.calls.at(-1) ?? '');

beforeEach(async () => {
  await asyncStore.clear();
  navigate.mockClear();
  geocode.mockReset().mockResolvedValue(place);
  const texts = { main_text: '12 Main St', secondary_text: 'Springfield, IL' };
  jest
    .spyOn(http, 'get')
    .mockResolvedValue({ status: 200, data: { predictions: [{ structured_formatting: texts }] } });
});

test('completes an address, finds out where it is, and remembers the search', async () => {
  await openScreen(Suggestions);
  await user.type(screen.getByLabelText('Search'), '12 Ma');
  await user.press(await screen.findByText('12 Main St'));
  expect(geocode).toHaveBeenCalledWith('12 Main St Springfield, IL');
  expect(opened()).toContain('"q":"12 Main St"');
  expect(opened()).toContain('"latitude":"39.8"');

  await openScreen(Suggestions);
  expect(await screen.findByText('Recent searches')).toBeOnTheScreen();
  expect(screen.getByText('Springfield, IL')).toBeOnTheScreen();
});

test('finds people who have searched for nothing yet', async () => {
  jest.spyOn(LDLocationProvider, 'getCurrentLocationAsync').mockImplementation(async (keep) => {
    keep({ latitude: 39.8, longitude: -89.6, accuracy: 9, fetch_timestamp: 0 });
    return place;
  });
  await openScreen(Suggestions);
  await user.press(screen.getByText('Get my location'));
  await waitFor(() => expect(opened()).toContain('"locationName":"Springfield, IL"'));
  expect(opened()).toContain('"latitude":"39.8"');
});

test('says so when nobody knows the place', async () => {
  geocode.mockRejectedValue(new Error('nowhere'));
  await openScreen(Suggestions);
  await user.type(screen.getByLabelText('Search'), 'xy', { submitEditing: true });
  expect(await screen.findByText('Error fetching results')).toBeOnTheScreen();
  expect(navigate).not.toHaveBeenCalled();
});

test('opens nothing once people have left', async () => {
  let answer: (found: typeof place) => void = () => undefined;
  geocode.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await openScreen(Suggestions);
  await user.type(screen.getByLabelText('Search'), 'Springfield', { submitEditing: true });
  await act(async () => navigationRef.goBack());
  await act(async () => answer(place));
  expect(navigate).not.toHaveBeenCalled();
});
