import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { linking } from '@/platform/other-apps/linking';
import { storeReview } from '@/platform/other-apps/storeReview';
import { initializeLDNavigation } from './initializeLDNavigation';

jest.mock('@/platform/bundle/buildConfig', () => ({ Config: { WEBSITE: 'https://www.lindora.test' } }));
jest.mock('./screens/rootScreens', () => {
  const { createAddressBook } = jest.requireActual('@/navigation/links/AddressBook');
  return { rootScreens: {}, addresses: createAddressBook('Home', { Home: { path: '' } }) };
});
const askForReview = jest.spyOn(storeReview, 'request').mockResolvedValue();
const openSettings = jest.spyOn(linking, 'openNotificationSettings').mockResolvedValue();

const Stack = createStackNavigator();
const Screen = () => null;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  initializeLDNavigation();
  const state = { routes: [{ name: 'Home' }, { name: 'WebView' }] };
  render(
    <NavigationContainer ref={navigationRef} initialState={state}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Screen} />
        <Stack.Screen name="WebView" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => jest.advanceTimersByTime(300));
});
afterEach(() => {
  act(() => jest.advanceTimersByTime(300));
  jest.useRealTimers();
});

// A phone cuts the app's prefix off the links that come from outside.
it.each([
  ['close-webview', ['Home'], 0, 0],
  ['ldapp://close-webview', ['Home'], 0, 0],
  ['app-store-review', ['Home', 'WebView'], 1, 0],
  ['ldapp://app-store-review', ['Home', 'WebView'], 1, 0],
  ['device-notification-settings', ['Home', 'WebView'], 0, 1],
])('the link %s of a web page leaves %j open', async (link, screens, reviews, settings) => {
  await act(async () => LDNavigation.navigateToActionPath(link));
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(screens);
  expect(askForReview).toHaveBeenCalledTimes(reviews);
  expect(openSettings).toHaveBeenCalledTimes(settings);
});
