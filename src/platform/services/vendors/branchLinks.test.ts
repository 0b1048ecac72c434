import branch, { type BranchSubscriptionEvent } from 'react-native-branch';
import { linking } from '../../other-apps/linking';
import type { branchLinks } from './branchLinks';

jest.mock('react-native-branch', () => ({
  __esModule: true,
  default: {
    createBranchUniversalObject: jest.fn(),
    setConsumerProtectionAttributionLevel: jest.fn(),
    subscribe: jest.fn(),
  },
}));

jest.mock('../../other-apps/linking', () => ({ linking: { getInitialUrl: jest.fn() } }));

const { createBranchUniversalObject, setConsumerProtectionAttributionLevel, subscribe } = jest.mocked(branch);
const initialUrl = jest.mocked(linking.getInitialUrl);

let links: typeof branchLinks;
let tell: (params: object, error?: string) => void;

/** Each test begins with an app that has only just been started. */
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  initialUrl.mockResolvedValue('https://go.lindora.test/x');
  subscribe.mockImplementation((hear) => {
    tell = (params, error) =>
      typeof hear === 'function' && hear({ params, error } as BranchSubscriptionEvent);
    return () => undefined;
  });
  jest.isolateModules(() => {
    links = require('./branchLinks').branchLinks;
  });
});

afterEach(() => jest.useRealTimers());

const link = { '+clicked_branch_link': true };

test.each([
  ['a path', { ...link, $deeplink_path: 'item/detail/5' }, '/item/detail/5'],
  ['a path of ours', { ...link, $deeplink_path: '/item/detail/5/' }, '/item/detail/5/'],
  ['an address', { ...link, $deeplink_path: 'ldapp://messages' }, 'ldapp://messages'],
  ['a page of the website', { ...link, $canonical_url: 'https://a.test/b' }, 'https://a.test/b'],
  ['a link without a page', link, null],
  ['another link', { '+clicked_branch_link': false, '+non_branch_link': 'ldapp://messages' }, null],
])('finds the page that %s leads to, at the start and later', async (_name, params, page) => {
  const start = links.getLaunchLink();
  await jest.advanceTimersByTimeAsync(100);
  tell(params);
  await expect(start).resolves.toBe(page);

  const listener = jest.fn();
  links.onLink(listener);
  tell(params);
  expect(listener.mock.calls).toEqual(page ? [[page]] : []);
});

test('an answer that comes too late for the first screen is opened over it', async () => {
  const listener = jest.fn();
  links.onLink(listener);
  const start = links.getLaunchLink();
  await jest.advanceTimersByTimeAsync(1000);
  await expect(start).resolves.toBeNull();
  tell({ ...link, $deeplink_path: 'messages' });
  expect(listener).toHaveBeenCalledWith('/messages');
});

test('nobody waits for Branch when no link has started the app, or when it can’t be reached', async () => {
  initialUrl.mockResolvedValueOnce(null);
  await expect(links.getLaunchLink()).resolves.toBeNull();

  const start = links.getLaunchLink();
  await jest.advanceTimersByTimeAsync(0);
  tell(link, 'No connection');
  await expect(start).resolves.toBeNull();
});

test('Branch hears what it may know of people before it starts', async () => {
  links.onLink(jest.fn());
  expect(setConsumerProtectionAttributionLevel).toHaveBeenCalledWith('REDUCED');
  const [[said = 0] = [], [began = 0] = []] = [setConsumerProtectionAttributionLevel, subscribe].map(
    ({ mock }) => mock.invocationCallOrder,
  );
  expect(said).toBeLessThan(began);
});

test('a shared page gets a short link, or the caller hears that there is none', async () => {
  const generateShortUrl = jest.fn().mockResolvedValueOnce({ url: 'https://go.lindora.test/x' });
  createBranchUniversalObject.mockResolvedValue({ generateShortUrl } as never);
  const share = () => links.createShortLink('/item/detail/5/', 'https://lindora.test/item/detail/5/');
  await expect(share()).resolves.toBe('https://go.lindora.test/x');
  expect(generateShortUrl).toHaveBeenCalledWith(expect.anything(), {
    $deeplink_path: '/item/detail/5/',
    $desktop_url: 'https://lindora.test/item/detail/5/',
  });
  generateShortUrl.mockRejectedValueOnce(new Error('No connection'));
  await expect(share()).rejects.toThrow('No connection');
});
