import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import * as logger from '@/analytics/logEvent';
import { createClient } from '@/data/createClient';
import { InboxAlertCountContext } from '@/domain/inbox/InboxAlertCountProvider';
import { useBottomTabFocusEffect } from '@/frame/bottom-tab/useBottomTabFocusEffect';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { CoreRoute } from '@/navigation/routes/core';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { store } from '@/state/store';
import { LDTabNavigator } from './LDTabNavigator';

const Stack = createStackNavigator();

const list = { isTopOfScreen: jest.fn(), pullToRefresh: jest.fn(), scrollToTop: jest.fn() };

function Feed() {
  useBottomTabFocusEffect(CoreRoute.HomeStackNavigator, list);
  return <Text>Feed</Text>;
}

const Results = () => <Text>Results</Text>;

const Home = () => (
  <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
    <Stack.Screen name="Feed" component={Feed} />
    <Stack.Screen name="Results" component={Results} />
  </Stack.Navigator>
);

const Tabs = () => (
  <LDTabNavigator
    HomeScreen={Home}
    loadInboxScreen={async () => () => <Text>Messages</Text>}
    loadMyListingsScreen={async () => () => <Text>My things</Text>}
  />
);

const tab = (name: string) => screen.getByRole('tab', { name });

const press = (name: string) => act(async () => fireEvent.press(tab(name)));

const goBack = () => act(async () => navigationRef.goBack());

const client = createClient({ openScreen: async () => {}, onForbidden: () => {} });

const App = ({ unreadAlertCount }: ComponentProps<typeof InboxAlertCountContext>['value']) => (
  <Provider store={store}>
    <ApolloProvider client={client}>
      <IntlProvider locale="en">
        <InboxAlertCountContext value={{ unreadAlertCount }}>
          <NavigationContainer ref={navigationRef} navigationInChildEnabled>
            <Tabs />
          </NavigationContainer>
        </InboxAlertCountContext>
      </IntlProvider>
    </ApolloProvider>
  </Provider>
);

let openRoute: jest.SpyInstance;

beforeEach(() => {
  jest.clearAllMocks();
  openRoute = jest.spyOn(LDNavigation, 'navigateToRoute').mockResolvedValue();
  render(<App />);
});

test('the back key leads through the tabs that were shown', async () => {
  expect(screen.getAllByRole('tab')).toHaveLength(5);
  expect(tab('Home')).toBeSelected();
  await press('Inbox');
  expect(screen.getByText('Messages')).toBeVisible();
  await press('Listings');
  expect(tab('Listings')).toBeSelected();
  await goBack();
  expect(tab('Inbox')).toBeSelected();
  await goBack();
  expect(tab('Home')).toBeSelected();
});

test('the back key leads Home from a tab that a link has opened, and then out of the app', async () => {
  await act(async () => navigationRef.resetRoot({ routes: [{ name: NotificationsRoute.Inbox }] }));
  expect(tab('Inbox')).toBeSelected();
  expect(navigationRef.canGoBack()).toBe(true);
  await goBack();
  expect(tab('Home')).toBeSelected();
  expect(navigationRef.canGoBack()).toBe(false);
});

test.each([
  ['Post', '/listing-post'],
  ['Account', '/account'],
])('"%s" opens a screen above the tab on show', async (name, route) => {
  await press('Inbox');
  await press(name);
  expect(openRoute).toHaveBeenCalledWith(route);
  expect(tab('Inbox')).toBeSelected();
});

describe('a press on the tab on show', () => {
  test('brings its list to the top, and loads it anew from there', async () => {
    list.isTopOfScreen.mockReturnValue(false);
    await press('Home');
    expect(list.scrollToTop).toHaveBeenCalledTimes(1);
    expect(list.pullToRefresh).not.toHaveBeenCalled();
    list.isTopOfScreen.mockReturnValue(true);
    await press('Home');
    expect(list.pullToRefresh).toHaveBeenCalledTimes(1);
  });

  test('only returns to the first screen from a deeper one', async () => {
    await act(async () => navigationRef.navigate('Results'));
    expect(screen.getByText('Results')).toBeVisible();
    await press('Home');
    expect(screen.queryByText('Results')).toBeNull();
    expect(list.scrollToTop).not.toHaveBeenCalled();
    expect(list.pullToRefresh).not.toHaveBeenCalled();
  });

  test('does nothing to the list of another tab', async () => {
    await press('Inbox');
    await press('Inbox');
    expect(list.scrollToTop).not.toHaveBeenCalled();
  });
});

test('the Inbox tab counts what is unread', () => {
  const show = (total: number) =>
    screen.rerender(
      <App unreadAlertCount={{ __typename: 'UnreadNotificationCount', total, notifications: 0 }} />,
    );
  show(7);
  expect(tab('Inbox, 7 unread')).toBeVisible();
  show(120);
  expect(screen.getByText('99+', { includeHiddenElements: true })).toBeOnTheScreen();
  show(0);
  expect(tab('Inbox')).toBeVisible();
});

test('each press is reported with the tab that was left', async () => {
  const log = jest.spyOn(logger, 'logEvent');
  await press('Inbox');
  expect(log).toHaveBeenCalledWith('bottom_navigation_ui_event', {
    screen_name: 'SearchStack',
    element_name: 'ToInbox',
    element_type: 'Button',
    action_type: 'Click',
  });
});
