import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import { createClient } from '@/data/createClient';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import type { HomeTabScreenEntry } from '@/domain/search/verticals/useHomeTabScreens';
import { registerVertical } from '@/domain/search/verticals/verticals';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { clearSearchLocation, setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { useUnifiedHomeScreenJobsFeedDeepLink } from '../useUnifiedHomeScreenJobsFeedDeepLink';
import { LandingPageForSaleHeader } from './LandingPageForSaleHeader';
import { LandingPageHeader } from './LandingPageHeader';
import { getVerticalsGridHeight, getVerticalsGridLayout, splitIntoRows } from './verticalsGridLayout';

const Stack = createStackNavigator();

const feed = { current: { searchParams: { cid: '5', lat: '39.8', delivery: 'pickup' } } };

const vertical = (name: string): HomeTabScreenEntry => ({
  name,
  SearchSuggestionScreen: () => null,
  options: { tabBarLabel: `${name} tab`, tabBarTestID: name, tabBarIcon: () => <></> },
});

const place = { lat: 39.8, lon: -89.65 };

function open(verticals: HomeTabScreenEntry[] = []) {
  render(
    <Provider store={store}>
      <IntlProvider locale="en">
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="HomeLanding">
              {() => <LandingPageHeader feedProviderRef={feed} verticals={verticals} />}
            </Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </IntlProvider>
    </Provider>,
  );
}

function Landing() {
  useUnifiedHomeScreenJobsFeedDeepLink();
  return null;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

let navigate: jest.SpyInstance;

beforeEach(() => {
  store.dispatch(clearSearchLocation());
  navigate = jest.spyOn(navigationRef, 'navigate').mockReturnValue();
});
afterEach(() => jest.restoreAllMocks());

const openedInHomeTab = () => navigate.mock.lastCall?.[1].params;

test.each([
  [{ vertical: 'JOBS' }, 1],
  [{ vertical: 'items' }, 0],
])('a link with %j opens the jobs %d times', (params, times) => {
  registerVertical('Jobs', { HomeScreen: () => null, SearchSuggestionScreen: () => null });
  const wasReady: boolean[] = [];
  navigate.mockImplementation(() => wasReady.push(navigationRef.isReady()));
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="HomeLanding" component={Landing} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(wasReady).toEqual(Array(times).fill(true));
  if (times) expect(openedInHomeTab()).toMatchObject({ params: { screen: 'Jobs' } });
});

test.each([
  ['Illinois', 'pickup'],
  ['Hawaii', undefined],
])('a search in %s goes on with what the feed is asked with, delivery %s', (adminArea, delivery) => {
  store.dispatch(setSearchLocation({ ...place, zipcode: '1', adminArea }));
  open();
  press('Search Lindora');
  expect(openedInHomeTab()).toMatchObject({
    screen: 'SearchSuggestionNavigator',
    params: { screen: 'Items', params: { cid: '5', lat: '39.8', from: 'HomeLanding', delivery } },
  });
});

test('the place is named by its town, else by its ZIP code', () => {
  const openRoute = jest.spyOn(LDNavigation, 'navigateToRoute').mockResolvedValue();
  open();
  press('Set location');
  expect(openRoute.mock.calls.map(([route]) => route)).toEqual(['/filters-stack/location-picker']);
  const show = (details: object) => act(() => store.dispatch(setSearchLocation({ ...place, ...details })));
  show({ locationName: 'Springfield, IL', zipcode: '62701' });
  expect(screen.getByRole('button', { name: 'Search location: Springfield' })).toBeOnTheScreen();
  show({ locationName: '', zipcode: '82190' });
  expect(screen.getByText('82190')).toBeOnTheScreen();
});

test('another vertical opens its own page, "For sale" stays on this one', () => {
  open([vertical('Items'), vertical('Jobs')]);
  press('Items tab');
  expect(navigate).not.toHaveBeenCalled();
  press('Jobs tab');
  expect(openedInHomeTab()).toMatchObject({ screen: 'HomeTabNavigator', params: { screen: 'Jobs' } });
});

test.each([
  ['/filters-stack', 1],
  ['Elsewhere', 0],
])('where %s can be opened, the feed offers %d ways to narrow it', async (otherScreen, times) => {
  const openRoute = jest.spyOn(LDNavigation, 'navigateToRoute').mockResolvedValue();
  render(
    <Provider store={store}>
      <ApolloProvider client={createClient({ openScreen: async () => {}, onForbidden: () => {} })}>
        <IntlProvider locale="en">
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="HomeLanding">
                {() => (
                  <FeedProvider query={{ options: { skip: true } }}>
                    <LandingPageForSaleHeader />
                  </FeedProvider>
                )}
              </Stack.Screen>
              <Stack.Screen name={otherScreen} component={Landing} />
            </Stack.Navigator>
          </NavigationContainer>
        </IntlProvider>
      </ApolloProvider>
    </Provider>,
  );
  const buttons = screen.queryAllByRole('button', { name: 'Filters' });
  expect(buttons).toHaveLength(times);
  for (const button of buttons) fireEvent.press(button);
  const changes = { onFilterApply: expect.any(Function), isShortCut: true };
  expect(openRoute.mock.calls).toEqual(
    buttons.map(() => ['/filters-stack/filters-location', expect.objectContaining(changes)]),
  );
});

test.each([
  [3, 1, [3], 1],
  [4, 1, [4], 1],
  [5, 1, [3, 2], 2],
  [7, 1, [4, 3], 2],
  [8, 1, [4, 4], 2],
  [8, 1.5, [3, 3, 2], 3],
  [8, 2, [2, 2, 2, 2], 4],
])(
  '%d verticals at %d times the usual letters stand in rows of %j',
  (count, fontScale, sizes, numberOfRows) => {
    const entries = Array.from({ length: count }, (_, index) => index);
    expect(getVerticalsGridLayout({ width: 390, fontScale }, count).numberOfRows).toBe(numberOfRows);
    const rows = splitIntoRows(entries, numberOfRows);
    expect(rows.map((row) => row.length)).toEqual(sizes);
    expect(rows.flat()).toEqual(entries);
  },
);

test('a single vertical needs no room', () => {
  const window = { width: 390, fontScale: 1 };
  expect(getVerticalsGridHeight(window, 1)).toBe(0);
  expect(getVerticalsGridHeight(window, 5)).toBe(160);
});
