import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import * as locationPrecision from '@/domain/permissions/locationPrecision';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { http } from '@/platform/network/http';
import { CheckResult, PermissionProvider } from '@/platform/permissions/permissions';
import * as position from '@/platform/place/position';
import { pressBack } from '@/platform/screen/back.web';
import { store } from '@/state/store';
import type { LocationDetails } from '../LocationDetails';
import { LocationPickerType } from './LocationPickerType';
import { SetLocationPickerScreen } from './SetLocationPickerScreen';

const Stack = createStackNavigator();

const springfield = {
  lat: 39.8,
  lon: -89.65,
  zipcode: '62701',
  locationName: 'Springfield, IL',
  city: 'Springfield',
  state: 'IL',
};

const save = jest.fn();
const cancel = jest.fn();
let ask: jest.SpyInstance;

const Home = () => null;

async function open(
  prefillLocationDetails?: LocationDetails,
  pickerType: LocationPickerType = LocationPickerType.Search,
) {
  render(
    <Provider store={store}>
      <IntlProvider locale="en">
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
            <Stack.Screen name="Home" component={Home} />
            <Stack.Screen name="Picker" component={SetLocationPickerScreen} />
          </Stack.Navigator>
        </NavigationContainer>
      </IntlProvider>
    </Provider>,
  );
  const params = {
    pickerType,
    screenName: 'SetLocation',
    resultCallback: save,
    onCancel: cancel,
  };
  await act(async () => navigationRef.navigate('Picker', { ...params, prefillLocationDetails }));
}

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  // A button acts on the next frame.
  await act(() => jest.advanceTimersByTimeAsync(500));
};

const type = (text: string) => fireEvent.changeText(screen.getByLabelText('ZIP code'), text);

const shownRoute = () => navigationRef.getCurrentRoute()?.name;

beforeEach(() => {
  jest.useFakeTimers();
  save.mockReset();
  cancel.mockReset();
  ask = jest.spyOn(http, 'get').mockResolvedValue({ status: 200, data: springfield });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a typed ZIP code is looked up, handed over once, and the picker closes', async () => {
  await open();
  type('62701');
  fireEvent.press(screen.getByRole('button', { name: 'Save location' }));
  await press('Save location');
  expect(save.mock.calls).toEqual([[springfield]]);
  expect(shownRoute()).toBe('Home');
});

test.each<[string, LocationPickerType, () => Promise<void>]>([
  ['"Close"', LocationPickerType.Search, () => press('Close')],
  ['"Cancel", where a value is changed,', LocationPickerType.User, () => press('Cancel')],
  ['the back key', LocationPickerType.Post, async () => void act(() => pressBack())],
])('tells that it was given up by %s', async (_, pickerType, leave) => {
  await open(undefined, pickerType);
  await leave();
  expect(cancel).toHaveBeenCalledTimes(1);
  expect(save).not.toHaveBeenCalled();
});

test('a place that is known needs no look-up', async () => {
  await open(springfield);
  await press('Save location');
  expect(ask).not.toHaveBeenCalled();
  expect(save).toHaveBeenCalledWith(springfield);
});

test('an incomplete or unknown ZIP code is said at the field, until it is edited', async () => {
  await open();
  type('627');
  await press('Save location');
  expect(screen.getByText(/Enter a five-digit ZIP code/)).toBeOnTheScreen();
  ask.mockRejectedValue(new Error('Not found'));
  type('99999');
  expect(screen.queryByText(/Enter a five-digit ZIP code/)).toBeNull();
  await press('Save location');
  expect(screen.getByText(/We can’t find this ZIP code/)).toBeOnTheScreen();
  expect(save).not.toHaveBeenCalled();
  expect(shownRoute()).toBe('Picker');
});

describe('an answer that comes too late', () => {
  let answer: () => void;
  beforeEach(async () => {
    ask.mockReturnValue(
      new Promise((resolve) => {
        answer = () => resolve({ status: 200, data: springfield });
      }),
    );
    await open();
    type('62701');
    await press('Save location');
  });

  const settle = async () => {
    answer();
    await act(() => jest.advanceTimersByTimeAsync(500));
  };

  test('saves nothing once the picker is closed', async () => {
    act(() => LDNavigation.goBack());
    await settle();
    expect(save).not.toHaveBeenCalled();
  });

  test('saves nothing once the code is edited', async () => {
    type('6270');
    await settle();
    expect(save).not.toHaveBeenCalled();
    expect(screen.getByRole('button', { name: 'Save location' })).not.toBeBusy();
  });
});

test('the phone’s position fills the field and is saved as such', async () => {
  jest.spyOn(PermissionProvider, 'checkPermission').mockResolvedValue(CheckResult.GRANTED);
  jest
    .spyOn(position, 'getCurrentPosition')
    .mockResolvedValue({ coords: { latitude: 39.8, longitude: -89.65, accuracy: 10 }, timestamp: 1 });
  await open();
  jest.spyOn(locationPrecision, 'checkLocationPrecision').mockResolvedValue('reduced');
  await press('Get my location');
  expect(screen.getByText('Springfield, IL')).toBeOnTheScreen();
  expect(screen.getByRole('link', { name: /Share your exact location/ })).toBeOnTheScreen();
  expect(store.getState().device.location).toMatchObject({ latitude: 39.8, longitude: -89.65 });
  await press('Save location');
  expect(save).toHaveBeenCalledWith({ ...springfield, didUseGPS: true });
});

test('who keeps their position to themselves can go on with a ZIP code', async () => {
  jest.spyOn(PermissionHelper, 'checkAndRequestPermission').mockResolvedValue(CheckResult.DENIED);
  await open();
  await press('Get my location');
  type('62701');
  await press('Save location');
  expect(save).toHaveBeenCalledWith(springfield);
});
