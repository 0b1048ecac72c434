import { act, screen, userEvent } from '@testing-library/react-native';
import { logEvent } from '@/analytics/logEvent';
import { experimentClient } from '@/config/experiments/experimentClient';
import { openScreen, server } from '@/domain/testing/openScreen';
import { ChangeLocationDocument } from '@/graphql/generated/account';
import { clearSearchLocation, setSearchLocation } from '@/state/slices/search';
import { removeItem } from '@/state/storage/jsonStorage';
import { PROFILE_LOCATION_AFTER_FILTER } from '@/state/storage/storageKeys';
import { store } from '@/state/store';
import { AddProfileLocationProvider, useAddProfileLocation } from './AddProfileLocationProvider';
import { UpdateLocationModalProvider, useUpdateLocationModalProvider } from './UpdateLocationModalProvider';

jest.mock('@/analytics/logEvent', () => ({
  ...jest.requireActual('@/analytics/logEvent'),
  logEvent: jest.fn(),
}));

let prompt: ReturnType<typeof useAddProfileLocation>;
let openQuestion: () => void;

function Caller() {
  prompt = useAddProfileLocation();
  openQuestion = useUpdateLocationModalProvider().openUpdateLocationModal;
  return null;
}

const App = () => (
  <AddProfileLocationProvider>
    <UpdateLocationModalProvider>
      <Caller />
    </UpdateLocationModalProvider>
  </AddProfileLocationProvider>
);

const livesIn = (publicName?: string) => ({ profile: { name: 'Sam Reed', location: { publicName } } });

const searchIn = (locationName: string) =>
  store.dispatch(setSearchLocation({ lat: 41.9, lon: -87.6, locationName }));

const sheetReports = () =>
  jest.mocked(logEvent).mock.calls.filter(([, params]) => params?.element_name === 'ProfileBottomSheet');

// The first question would wait for its code longer than a test does.
beforeAll(() => import('./UpdateLocationModal'));

beforeEach(async () => {
  await removeItem(PROFILE_LOCATION_AFTER_FILTER);
  store.dispatch(clearSearchLocation());
  const isOn = { showBottomSheetProfileLocation: true, showModalProfileLocation: true, valueProp: '' };
  jest
    .spyOn(experimentClient, 'getExperiment')
    .mockReturnValue(Object({ value: isOn, get: (name: keyof typeof isOn) => isOn[name] }));
  jest.mocked(logEvent).mockClear();
});
afterEach(() => jest.restoreAllMocks());

test('a profile without a place is offered one, once', async () => {
  await openScreen(App, { user: livesIn() });
  expect(prompt.shouldShowProfileBottomSheet()).toBe(false);
  expect(sheetReports()).toMatchObject([['my_account_ui_event', { reason: 'no_location_found' }]]);
  act(() => void searchIn('Chicago, IL'));
  expect(prompt.shouldShowProfileBottomSheet()).toBe(true);
  expect(prompt.shouldShowProfileBottomSheet()).toBe(false);
  expect(sheetReports()).toHaveLength(1);
});

test.each([
  ['Springfield, IL', undefined, false],
  ['Boise, ID', undefined, true],
  [undefined, undefined, false],
  ['Springfield, IL', 'Boise, ID', true],
  ['Boise, ID', 'Boise, ID', false],
])('with a profile in %s, a search in Illinois and an item in %s it is asked about: %s', async (...row) => {
  const [home, itemPlace, isDue] = row;
  searchIn('Chicago, IL');
  await openScreen(App, { user: livesIn(home) });
  const item = itemPlace ? { locationName: itemPlace } : undefined;
  expect(await prompt.shouldShowModalAfterProfileTimePeriod(item)).toBe(isDue);
});

test.each([
  [true, 'Yes, update profile', 'Profile updated', false],
  [false, 'Yes, update profile', 'Error updating profile location', true],
  [true, 'No, keep current', undefined, false],
])('(server agrees: %s) "%s" ends in "%s"; asked again: %s', async (isAccepted, answer, toast, asksAgain) => {
  searchIn('Chicago, IL');
  server.answer(ChangeLocationDocument, { changeLocation: isAccepted });
  await openScreen(App, { user: livesIn('Boise, ID') });
  act(() => openQuestion());
  expect(await screen.findByText('Update your profile location to Chicago, IL?')).toBeOnTheScreen();
  expect(screen.getByText('Boise, ID')).toBeOnTheScreen();
  await userEvent.setup().press(screen.getByRole('button', { name: answer }));
  if (toast) expect(await screen.findByText(toast)).toBeOnTheScreen();
  expect(server.sent('ChangeLocation')).toHaveLength(toast ? 1 : 0);
  expect(await prompt.shouldShowModalAfterProfileTimePeriod()).toBe(asksAgain);
});
