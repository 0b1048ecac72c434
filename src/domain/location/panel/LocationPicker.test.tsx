import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '@/domain/testing/openScreen';
import { http } from '@/platform/network/http';
import { linking } from '@/platform/other-apps/linking';
import { permissionService } from '@/platform/permissions/permissionService';
import * as position from '@/platform/place/position';
import { clearSearchLocation, selectSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { LocationPicker } from './LocationPicker';

const springfield = { lat: 39.8, lon: -89.65, zipcode: '62701', locationName: 'Springfield, IL' };
const nowhere = { lat: 44.7, lon: -110.5, zipcode: '82190', locationName: '' };

const ERROR = 'Please enter a valid ZIP code';

const user = userEvent.setup();
const press = (name: string) => user.press(screen.getByRole('button', { name }));
const field = () => screen.getByLabelText('Enter ZIP code');
const chosen = () => selectSearchLocation(store.getState());
const shownError = () => screen.queryByText(ERROR, { includeHiddenElements: false });

let ask: jest.SpyInstance;

beforeEach(async () => {
  store.dispatch(clearSearchLocation());
  jest.spyOn(permissionService, 'check').mockResolvedValue('denied');
  ask = jest.spyOn(http, 'get').mockResolvedValue({ status: 200, data: springfield });
  await openScreen(LocationPicker);
});
afterEach(() => jest.restoreAllMocks());

test('a ZIP code leads to its place, also to one without a name', async () => {
  ask.mockResolvedValue({ status: 200, data: nowhere });
  await user.type(field(), '8-21 90x');
  await press('Enter');
  await waitFor(() => expect(chosen()).toEqual(nowhere));
});

test('a code that is too short or unknown gets one message, the latter by itself', async () => {
  expect(shownError()).toBeNull();
  await user.type(field(), '9999');
  await press('Enter');
  expect(shownError()).toBeOnTheScreen();
  expect(ask).not.toHaveBeenCalled();
  ask.mockRejectedValue(new Error('Not found'));
  await user.type(field(), '9');
  await waitFor(() => expect(ask).toHaveBeenCalled());
  await waitFor(() => expect(shownError()).toBeOnTheScreen());
  expect(chosen()).toBeUndefined();
  await user.clear(field());
  expect(shownError()).toBeNull();
});

test('a refused position leads to the settings, and the ZIP code still serves', async () => {
  const openSettings = jest.spyOn(linking, 'openAppSettings').mockResolvedValue();
  jest.spyOn(permissionService, 'request').mockResolvedValue('denied');
  await press('Get my location');
  expect(await screen.findByText('Location permissions are denied')).toBeOnTheScreen();
  expect(openSettings).not.toHaveBeenCalled();
  await press('Update settings');
  expect(openSettings).toHaveBeenCalledTimes(1);
  await user.type(field(), '62701');
  await press('Enter');
  await waitFor(() => expect(chosen()).toEqual(springfield));
});

test('a position counts, unless a code was typed before it came', async () => {
  jest.spyOn(permissionService, 'check').mockResolvedValue('granted');
  jest.spyOn(permissionService, 'request').mockResolvedValue('granted');
  const find = jest.spyOn(position, 'getCurrentPosition');
  const here = { coords: { latitude: 39.8, longitude: -89.65, accuracy: 10 }, timestamp: 1 };
  let answer = () => {};
  find.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = () => resolve(here);
    }),
  );
  await press('Get my location');
  await user.type(field(), '6');
  await act(async () => answer());
  await waitFor(() => expect(screen.getByRole('button', { name: 'Get my location' })).not.toBeBusy());
  expect(chosen()).toBeUndefined();

  find.mockResolvedValue(here);
  await press('Get my location');
  await waitFor(() => expect(chosen()).toEqual({ ...springfield, didUseGPS: true }));
  expect(field()).toHaveDisplayValue('62701');
});
