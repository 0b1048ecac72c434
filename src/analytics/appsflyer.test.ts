import { attribution } from '@/platform/services/attribution';
import { logAppsflyerEvent, setupAppsflyer, stopAppsFlyer } from './appsflyer';

const start = jest.spyOn(attribution, 'start');
const send = jest.spyOn(attribution, 'logEvent');

const settle = () => new Promise((resolve) => setTimeout(resolve));
const sent = () => send.mock.calls.map(([name]) => name);

beforeEach(async () => {
  stopAppsFlyer();
  await settle();
  jest.clearAllMocks();
});

test('events wait for the start and then go out in the order in which they were logged', async () => {
  logAppsflyerEvent('before');
  await settle();
  expect(start).not.toHaveBeenCalled();

  setupAppsflyer();
  setupAppsflyer();
  logAppsflyerEvent('meanwhile');
  expect(sent()).toEqual([]);
  await settle();
  logAppsflyerEvent('after', { count: 1 });

  expect(start).toHaveBeenCalledTimes(1);
  expect(sent()).toEqual(['before', 'meanwhile', 'after']);
  expect(send).toHaveBeenLastCalledWith('after', { count: 1 });
});

test('a failed start loses nothing: the next event tries again', async () => {
  start.mockRejectedValueOnce(new Error('offline'));
  setupAppsflyer();
  logAppsflyerEvent('first');
  await settle();
  expect(sent()).toEqual([]);

  logAppsflyerEvent('second');
  await settle();
  expect(sent()).toEqual(['first', 'second']);
});

test.each([
  [' while it runs', settle],
  [' while it starts', () => undefined],
])('once stopped%s, nothing is sent before the next start', async (_, wait) => {
  setupAppsflyer();
  await wait();
  stopAppsFlyer();
  await settle();
  logAppsflyerEvent('held');
  await settle();
  expect(sent()).toEqual([]);

  setupAppsflyer();
  await settle();
  expect(sent()).toEqual(['held']);
});
