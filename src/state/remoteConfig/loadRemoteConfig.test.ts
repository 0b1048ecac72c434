import { DEFAULT_REMOTE_CONFIG, getRemoteConfig } from '@/config/remoteConfig';
import { http } from '@/platform/network/http';
import { getItem, removeItem, setItem } from '../storage/jsonStorage';
import { loadRemoteConfig, REMOTE_CONFIG_STORAGE_KEY } from './loadRemoteConfig';

const withFlag = (verifyUserLocation: boolean) => ({
  ...DEFAULT_REMOTE_CONFIG,
  featureFlags: { ...DEFAULT_REMOTE_CONFIG.featureFlags, verifyUserLocation },
});

const answer = { data: { configs: { featureFlags: [{ key: 'verifyUserLocation', value: true }] } } };

const save = (age: number) =>
  setItem(REMOTE_CONFIG_STORAGE_KEY, { config: withFlag(true), expiration: Date.now() + 120_000 - age });

const serve = (data: unknown, delay = 0) =>
  jest
    .spyOn(http, 'post')
    .mockImplementation(
      () => new Promise((resolve) => setTimeout(() => resolve({ status: 200, data }), delay)),
    );

beforeEach(async () => {
  jest.useFakeTimers();
  await removeItem(REMOTE_CONFIG_STORAGE_KEY);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

async function load() {
  const config = loadRemoteConfig('development');
  await jest.advanceTimersByTimeAsync(500);
  return config;
}

test('lays the answer over the defaults and keeps it for two minutes', async () => {
  const post = serve(answer);
  expect(await load()).toEqual(withFlag(true));
  expect(getRemoteConfig()).toEqual(withFlag(true));
  await load();
  expect(post).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(120_000);
  await load();
  expect(post).toHaveBeenCalledTimes(2);
});

test('asks again although the copy was saved while the clock was a year ahead', async () => {
  const post = serve(answer);
  await save(-365 * 86_400_000);
  await load();
  expect(post).toHaveBeenCalledTimes(1);
});

test('what the server leaves open keeps its default', async () => {
  serve({ data: { configs: { analytics: null, experiments: null } } });
  expect(await load()).toEqual(DEFAULT_REMOTE_CONFIG);
});

test('a late answer doesn’t hold the start back, but serves the next one', async () => {
  serve(answer, 800);
  expect(await load()).toEqual(DEFAULT_REMOTE_CONFIG);
  await jest.advanceTimersByTimeAsync(300);
  expect(await getItem(REMOTE_CONFIG_STORAGE_KEY)).toMatchObject({ config: withFlag(true) });
});

test.each([
  ['too late', () => serve({ data: {} }, 800)],
  ['refused', () => serve({ errors: [{ message: 'No' }], data: { configs: {} } })],
  ['the log-in page of a Wi-Fi', () => serve('<html>Log in to go online</html>')],
  ['lost', () => jest.spyOn(http, 'post').mockRejectedValue(new Error('No connection'))],
])('uses the expired copy when the answer is %s', async (_case, arrange) => {
  arrange();
  await save(120_000);
  expect(await load()).toEqual(withFlag(true));
});
