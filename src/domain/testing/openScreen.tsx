import { ApolloProvider } from '@apollo/client/react';
import { PortalProvider } from '@gorhom/portal';
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createClient } from '@/data/createClient';
import { installFakeServer, type Known } from '@/data/testing/fakeServer';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { GetAuthUserDocument, type MeFragment } from '@/graphql/generated/session';
import { DialogProvider } from '@/kit/core/dialog/DialogProvider';
import { BottomSheetModalProvider } from '@/kit/core/sheet/BottomSheetModalProvider';
import { ToastProvider } from '@/kit/core/toast/ToastProvider';
import { LDLoadingContextProvider } from '@/kit/native/status/LDLoadingContextProvider';
import { StatusModalProvider } from '@/kit/native/status/StatusModalProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { createAddressBook } from '@/navigation/links/AddressBook';
import { navigationRef } from '@/navigation/navigationRef';
import { generatePathHandler } from '@/navigation/pathHandler';
import { readRouteParams } from '@/navigation/readRouteParams';
import type { ParamsOf } from '@/navigation/routes/route';
import { login, logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { AuthUserProvider } from '../session/AuthUserProvider';

const Stack = createStackNavigator();
const HOME = 'Home';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** Stands for a screen of another feature: its name and what it was opened with, as text. */
const OtherScreen = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(readRouteParams(route.params))}`}</Text>
);

/** Answers all requests of a test file; see `installFakeServer`. Each test begins with none, and signed out. */
export const server = installFakeServer();

const client = createClient({ openScreen: async () => {}, onForbidden: () => {} });

beforeEach(async () => {
  server.forget();
  store.dispatch(logout());
  await client.clearStore();
});

export function signIn(user: Known<MeFragment> = {}) {
  const me = { id: 7, ...user };
  server.answer(GetAuthUserDocument, { me });
  const jwtToken = `.${btoa(JSON.stringify({ user_id: me.id }))}.`;
  store.dispatch(login({ jwtToken, refreshToken: 'refresh', djangoToken: 'django' }));
}

interface Opening<Name> {
  route?: Name;
  params?: ParamsOf<Name>;
  /** Who looks. Without it nobody is signed in. */
  user?: Known<MeFragment>;
  /** The screens of other features that can be opened from here. */
  leadsTo?: readonly string[];
  /** Others that are drawn as they are, by route name: a dialog whose answer counts. */
  screens?: Readonly<Record<string, ComponentType>>;
}

/** Opens a screen above an empty Home, with all that the app puts around it. */
export async function openScreen<Name extends string>(
  Screen: ComponentType,
  { route, params, user, leadsTo = [], screens = {} }: Opening<Name> = {},
) {
  const name: string = route ?? 'Screen';
  if (user) signIn(user);
  LDNavigation.start(createAddressBook(HOME, {}), (path) => generatePathHandler(path));
  render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <IntlProvider locale="en">
          <SafeAreaProvider initialMetrics={metrics}>
            <AuthUserProvider>
              <NavigationContainer
                ref={navigationRef}
                navigationInChildEnabled
                initialState={{ routes: [{ name: HOME }, { name, params }] }}
              >
                <PortalProvider>
                  <BottomSheetModalProvider>
                    <DialogProvider>
                      <ToastProvider>
                        <StatusModalProvider>
                          <LDLoadingContextProvider>
                            <Stack.Navigator screenOptions={{ animation: 'none' }}>
                              <Stack.Screen name={HOME} component={OtherScreen} />
                              <Stack.Screen name={name} component={Screen} />
                              {Object.entries(screens).map(([other, Other]) => (
                                <Stack.Screen key={other} name={other} component={Other} />
                              ))}
                              {leadsTo.map((other) => (
                                <Stack.Screen key={other} name={other} component={OtherScreen} />
                              ))}
                            </Stack.Navigator>
                          </LDLoadingContextProvider>
                        </StatusModalProvider>
                      </ToastProvider>
                    </DialogProvider>
                  </BottomSheetModalProvider>
                </PortalProvider>
              </NavigationContainer>
            </AuthUserProvider>
          </SafeAreaProvider>
        </IntlProvider>
      </ApolloProvider>
    </Provider>,
  );
  await act(async () => {});
}

/** The router refuses a second move for a moment, also one that follows in the next test. */
export const routerIsFree = () =>
  act(() => new Promise<void>((resolve) => LDNavigation.performWhenAvailable(resolve)));
