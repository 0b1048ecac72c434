import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createClient } from '@/data/createClient';
import { installFakeServer, refusal } from '@/data/testing/fakeServer';
import { GetUnreadAlertCountDocument } from '@/graphql/generated/inbox';
import { Config } from '@/platform/bundle/buildConfig';
import { cookies } from '@/platform/network/cookies';
import { login, logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { formatUrl } from './formatUrl';
import { useAddCookieForWebview } from './useAddCookieForWebview';
import { usePropsForWebview } from './usePropsForWebview';

jest.mock('@/platform/bundle/buildConfig', () => ({ Config: { WEBSITE: 'https://www.lindora.test' } }));
jest.useFakeTimers();

const set = jest.spyOn(cookies, 'set').mockResolvedValue();
const remove = jest.spyOn(cookies, 'remove').mockResolvedValue();
const server = installFakeServer();
const client = createClient({ openScreen: async () => {}, onForbidden: () => {} });
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <ApolloProvider client={client}>{children}</ApolloProvider>
  </Provider>
);
const openPage = (url: string) => renderHook(() => useAddCookieForWebview({ url }), { wrapper }).result;
const values = () => Object.fromEntries(set.mock.calls.map(([, { name, value }]) => [name, value]));

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(login({ jwtToken: 'expired', refreshToken: 'r', djangoToken: 'd' }));
  server.handlers.JwtTokenRefresh = () => ({
    data: { jwtTokenRefresh: { jwtToken: 'secret', refreshToken: 's' } },
  });
  server.answer(GetUnreadAlertCountDocument, () => ({}));
  const answer = server.handlers.GetUnreadAlertCount;
  server.handlers.GetUnreadAlertCount = (request) =>
    request.headers.authorization === 'Bearer secret' && answer
      ? answer(request)
      : refusal('UNAUTHENTICATED');
});

describe('the session on web pages', () => {
  it('is renewed and there before a page of the website loads', async () => {
    const mayLoad = openPage('https://www.lindora.test/account');
    expect(mayLoad.current).toBe(false);
    expect(set).not.toHaveBeenCalled();
    await act(() => jest.advanceTimersByTimeAsync(500));
    expect(values()).toMatchObject({ jwt_token: 'secret', flavour: 'app' });
    expect(mayLoad.current).toBe(true);
  });

  it('also reaches a backend that speaks plain http', async () => {
    const website = jest.replaceProperty(Config, 'WEBSITE', 'http://10.0.2.2:4000');
    openPage('http://10.0.2.2:4000/account');
    await act(() => jest.advanceTimersByTimeAsync(500));
    expect(set).toHaveBeenCalledWith('http://10.0.2.2:4000', expect.objectContaining({ secure: false }));
    website.restore();
  });

  it('doesn’t outlive the log-out', async () => {
    store.dispatch(logout());
    openPage('https://www.lindora.test/account');
    expect(values()).not.toHaveProperty('jwt_token');
    expect(remove).toHaveBeenCalledWith('https://www.lindora.test', 'jwt_token');
    await act(async () => {});
  });

  it('doesn’t hold a page up for long', async () => {
    set.mockReturnValue(new Promise(() => {}));
    server.handlers.GetUnreadAlertCount = () => new Promise(() => {});
    const mayLoad = openPage('https://www.lindora.test/account');
    await act(() => jest.advanceTimersByTimeAsync(5000));
    await act(() => jest.advanceTimersByTimeAsync(5000));
    expect(mayLoad.current).toBe(true);
    set.mockResolvedValue();
  });

  it.each([
    'https://else.where/',
    'https://www.lindora.test.else.where/',
    'http://www.lindora.test/',
    'https://www.lindora.test@else.where/',
  ])('says nothing to %s', (url) => {
    expect(openPage(url).current).toBe(true);
    expect(set).not.toHaveBeenCalled();
  });
});

it.each([
  ['Receipt', ['https://lindora.test/a'], 'Receipt', true],
  [undefined, ['https://lindora.test/a'], 'Page', true],
  ['Receipt', ['https://www.else.where/a'], 'else.where', true],
  ['Receipt', ['http://else.where/a', 'https://lindora.test/a'], 'else.where', true],
  ['Receipt', ['http://else.where/a'], 'else.where', false],
  ['Receipt', ['about:blank'], 'Receipt', true],
])('titled %s, shows over %j "%s"', (given, urls, title, isSecureUrl) => {
  const { result } = renderHook(() => usePropsForWebview(given));
  const page = { title: 'Page', canGoBack: true, canGoForward: false, loading: false };
  for (const url of urls) act(() => result.current.handleNavigationStateChange({ ...page, url }));
  expect(result.current).toMatchObject({ title, isSecureUrl });
});

it('takes addresses without a scheme for secure ones', () => {
  expect(['shop.test', 'http://shop.test', 'httpbin.test'].map(formatUrl)).toEqual([
    'https://shop.test',
    'http://shop.test',
    'https://httpbin.test',
  ]);
});
