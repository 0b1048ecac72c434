import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { cookies } from '@/platform/cookies';
import { login, logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { formatUrl } from './formatUrl';
import { useAddCookieForWebview } from './useAddCookieForWebview';
import { usePropsForWebview } from './usePropsForWebview';

jest.mock('@/platform/buildConfig', () => ({ Config: { WEBSITE: 'https://www.lindora.test' } }));
jest.useFakeTimers();

const set = jest.spyOn(cookies, 'set').mockResolvedValue();
const remove = jest.spyOn(cookies, 'remove').mockResolvedValue();
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const openPage = (url: string) => renderHook(() => useAddCookieForWebview({ url }), { wrapper }).result;
const values = () => Object.fromEntries(set.mock.calls.map(([, { name, value }]) => [name, value]));

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(login({ jwtToken: 'secret', refreshToken: 'r', djangoToken: 'd' }));
});

describe('the session on web pages', () => {
  it('is there before a page of the website loads', async () => {
    const mayLoad = openPage('https://www.lindora.test/account');
    expect(mayLoad.current).toBe(false);
    expect(values()).toMatchObject({ jwt_token: 'secret', flavour: 'app' });
    await act(async () => {});
    expect(mayLoad.current).toBe(true);
  });

  it('doesn’t outlive the log-out', async () => {
    store.dispatch(logout());
    openPage('https://www.lindora.test/account');
    expect(values()).not.toHaveProperty('jwt_token');
    expect(remove).toHaveBeenCalledWith('https://www.lindora.test', 'jwt_token');
    await act(async () => {});
  });

  it('holds a page up for a second at most', () => {
    set.mockReturnValue(new Promise(() => {}));
    const mayLoad = openPage('https://www.lindora.test/account');
    act(() => jest.advanceTimersByTime(1000));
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
