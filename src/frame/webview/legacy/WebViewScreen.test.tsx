import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import type { IOSWebViewProps, ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';
import { Provider } from 'react-redux';
import { createClient } from '@/data/createClient';
import { installFakeServer } from '@/data/testing/fakeServer';
import { GetUnreadAlertCountDocument } from '@/graphql/generated/inbox';
import { navigationRef } from '@/navigation/navigationRef';
import { linking } from '@/platform/other-apps/linking';
import { login } from '@/state/slices/auth';
import { store } from '@/state/store';
import { createStackNavigator } from '../../createStackNavigator';
import { getWebviewProps } from './getWebviewProps';
import { WebViewScreen } from './WebViewScreen';

const WEBSITE = 'https://www.lindora.test';
const Stack = createStackNavigator();
const server = installFakeServer();
const client = createClient({ openScreen: async () => {}, onForbidden: () => {} });

jest.mock('@/platform/bundle/buildConfig', () => ({
  Config: { WEBSITE: 'https://www.lindora.test', BUSINESS_WEBSITE: 'https://business.lindora.test' },
}));
// The phone's own view: a browser's frame takes no headers.
jest.mock('@/platform/other-apps/WebView', () => jest.requireActual('@/platform/other-apps/WebView.tsx'));

let mockView: IOSWebViewProps | undefined;
const mockGoBack = jest.fn();
jest.mock('react-native-webview', () => ({
  WebView: ({ ref, ...props }: IOSWebViewProps & { ref: { current: unknown } }) => {
    mockView = props;
    ref.current = { goBack: mockGoBack };
    return null;
  },
}));

const openPage = async (uri: string) => {
  const params = { props: await getWebviewProps(uri) };
  render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <IntlProvider locale="en">
          <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name: 'Page', params }] }}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Page" component={WebViewScreen} />
            </Stack.Navigator>
          </NavigationContainer>
        </IntlProvider>
      </ApolloProvider>
    </Provider>,
  );
  await waitFor(() => expect(mockView).toBeDefined());
};

beforeEach(() => {
  mockView = undefined;
  store.dispatch(login({ jwtToken: 'secret', refreshToken: 'r', djangoToken: 'd' }));
  server.answer(GetUnreadAlertCountDocument, {});
});

const press = (url: string) => {
  let mayLoad: boolean | undefined;
  const request = { url, navigationType: 'click', isTopFrame: true } as ShouldStartLoadRequest;
  act(() => {
    mayLoad = mockView?.onShouldStartLoadWithRequest?.(request);
  });
  return mayLoad;
};

const show = (url: string, canGoBack: boolean) =>
  act(() => mockView?.onNavigationStateChange?.({ url, canGoBack, title: 'Page' } as never));

it.each([
  [`${WEBSITE}/account`, true],
  ['www.lindora.test/account', true],
  ['http://www.lindora.test/account', false],
  ['https://help.lindora.test/', false],
  ['https://business.lindora.test/', false],
  ['https://www.lindora.test.else.where/', false],
])('opens %s with the app’s headers: %s', async (uri, isTrusted) => {
  await openPage(uri);
  expect(mockView?.source).toEqual({
    uri: expect.stringContaining(uri),
    headers: isTrusted ? expect.objectContaining({ Authorization: 'Bearer secret' }) : undefined,
  });
});

it('sends the headers with links to own pages, and hands all others to the system', async () => {
  const open = jest.spyOn(linking, 'open').mockResolvedValue();
  await openPage(`${WEBSITE}/account`);
  expect(press(`${WEBSITE}/terms`)).toBe(false);
  expect(mockView?.source).toMatchObject({ uri: `${WEBSITE}/terms`, headers: expect.any(Object) });
  expect(press('https://help.lindora.test/')).toBe(true);
  expect(open).not.toHaveBeenCalled();
  expect(press('https://else.where/')).toBe(false);
  expect(open).toHaveBeenCalledWith('https://else.where/');
});

it.each([
  ['/payments/12/receipt', false],
  ['/payments/receipt/12/', false],
  ['/api/shippingreceipts/payments/12/cancel', false],
  ['/payments/accounts', true],
])('walks back from %s through the pages: %s', async (path, walks) => {
  await openPage(`${WEBSITE}/checkout`);
  expect(screen.getByRole('button', { name: 'Close' })).toBeOnTheScreen();
  show(`${WEBSITE}${path}?flavour=app`, true);
  fireEvent.press(screen.getByRole('button', { name: walks ? 'Back' : 'Close' }));
  expect(mockGoBack).toHaveBeenCalledTimes(walks ? 1 : 0);
  mockGoBack.mockClear();
});
