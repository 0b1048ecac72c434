import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type NavigationContainerProps, useRoute } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { navigationRef } from '@/navigation/navigationRef';
import { CoreRoute } from '@/navigation/routes/core';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { login, logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { withAuth } from './withAuth';

const Root = createStackNavigator();
const Auth = createStackNavigator();
const Tab = createBottomTabNavigator();

const Page = () => null;
const Inbox = withAuth(() => <Text>3 messages</Text>);
const Chat = withAuth(() => <Text>{JSON.stringify(useRoute().params)}</Text>);

const Tabs = () => (
  <Tab.Navigator backBehavior="history">
    <Tab.Screen name={CoreRoute.HomeStackNavigator} component={Page} />
    <Tab.Screen name="Inbox" component={Inbox} />
  </Tab.Navigator>
);

const SignIn = () => (
  <Auth.Navigator>
    <Auth.Screen name={LDNavigableRoute.AuthLanding} component={Page} />
  </Auth.Navigator>
);

/** The sign-in follows the guarded screen. */
function settle() {
  for (let step = 0; step < 3; step += 1) act(() => jest.runOnlyPendingTimers());
}

function open(initialState?: NavigationContainerProps['initialState']) {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef} navigationInChildEnabled initialState={initialState}>
        <Root.Navigator screenOptions={{ animation: 'none' }}>
          <Root.Screen name={CoreRoute.RootBottomTab} component={Tabs} />
          <Root.Screen name="Chat" component={Chat} />
          <Root.Screen name={LDNavigableRoute.AuthStack} component={SignIn} />
        </Root.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  settle();
}

const shown = () => navigationRef.getCurrentRoute()?.name;
function move(action: () => void) {
  act(action);
  settle();
}
const go = (name: string, params?: object) => move(() => navigationRef.navigate(name, params));
const goBack = () => move(() => navigationRef.goBack());

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(logout());
});
afterEach(() => jest.useRealTimers());

test('a guarded screen opens after the sign-in, with what it was asked for', () => {
  open();
  go('Chat', { id: 7 });
  expect(shown()).toBe(LDNavigableRoute.AuthLanding);
  expect(screen.queryByText(/7/)).toBeNull();

  const { redirect } = { redirect: { name: '' }, ...navigationRef.getCurrentRoute()?.params };
  act(() => {
    store.dispatch(login({ jwtToken: 'jwt' }));
    navigationRef.dispatch({ type: 'NAVIGATE', payload: redirect });
  });
  expect(screen.getByText('{"id":7}')).toBeOnTheScreen();
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
  goBack();
  expect(shown()).toBe(CoreRoute.HomeStackNavigator);
});

test('whoever declines is back where they were, and is asked again next time', () => {
  open();
  for (const screenName of ['Inbox', 'Chat', 'Inbox']) {
    go(screenName);
    expect(shown()).toBe(LDNavigableRoute.AuthLanding);
    goBack();
    expect(shown()).toBe(CoreRoute.HomeStackNavigator);
  }
});

test('a link with one guarded screen above another asks once, and leads Home', () => {
  open({
    routes: [{ name: CoreRoute.RootBottomTab, state: { routes: [{ name: 'Inbox' }] } }, { name: 'Chat' }],
  });
  expect(shown()).toBe(LDNavigableRoute.AuthLanding);
  goBack();
  expect(shown()).toBe(CoreRoute.HomeStackNavigator);
});

test('a session that ends takes the screen away at once', () => {
  store.dispatch(login({ jwtToken: 'jwt' }));
  open();
  go('Inbox');
  expect(screen.getByText('3 messages')).toBeOnTheScreen();
  move(() => store.dispatch(logout()));
  expect(screen.queryByText('3 messages')).toBeNull();
  expect(shown()).toBe(LDNavigableRoute.AuthLanding);
});
