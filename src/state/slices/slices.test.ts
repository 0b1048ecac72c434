import { store } from '../store';
import { selectAdEvents, setAdsDevSwitch, trackAdEvent } from './adsDevSettings';
import { selectEnvironment, setEnvironment } from './core';
import { selectStatsigId, setStatsigUserReady } from './experimentation';
import {
  clearFailedMessage,
  type LocalMessage,
  saveFailedMessage,
  saveLocalMessage,
  selectFailedMessages,
  selectLocalMessages,
} from './messages';
import { getNetworkStatus, type RequestStatus } from './network';
import { selectOnboardingSteps, setOnboardingSteps } from './onboarding';

test('the ad log is kept while it is wanted, newest first, and never grows past its limit', () => {
  const track = (adId: string) =>
    store.dispatch(trackAdEvent({ adId, adNetwork: 'bing', eventType: 'click', errorMessage: '' }));
  track('unwanted');
  store.dispatch(setAdsDevSwitch({ name: 'enableAdEventTracking', isOn: true }));
  for (let index = 0; index <= 1000; index++) track(String(index));

  const events = selectAdEvents(store.getState());
  expect([events.length, events[0]?.adId, events.at(-1)?.adId]).toEqual([1000, '1000', '1']);
  expect(events[0]).not.toHaveProperty('errorMessage');
  expect(events[0]?.timestamp).toMatch(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/);
});

test.each<[string, RequestStatus[]]>([
  ['up', []],
  ['up', ['success', 'graphql-error', 'server-error']],
  ['down', ['network-error']],
  ['recovering', ['network-error', 'network-error', 'success']],
  ['degraded', ['success', 'success', 'network-error']],
  ['unstable', ['success', 'success', 'network-error', 'network-error', 'network-error']],
  ['up', ['network-error', 'success', 'success', 'success', 'success', 'success']],
])('the network is %s after %j', (status, requests) => {
  expect(getNetworkStatus(requests.map((request) => ({ status: request })))).toBe(status);
});

test('a message that fails moves from the sent to the failed ones of its discussion', () => {
  const message = (id: string) => ({ id, text: 'Hello' }) as LocalMessage;
  store.dispatch(saveLocalMessage({ discussionId: 'a', value: message('1') }));
  store.dispatch(saveFailedMessage({ discussionId: 'a', value: message('1') }));
  store.dispatch(saveFailedMessage({ discussionId: 'b', value: message('2') }));
  expect(selectLocalMessages(store.getState())).toEqual({ a: [] });

  store.dispatch(clearFailedMessage({ discussionId: 'a', messageId: '1' }));
  expect(selectFailedMessages(store.getState())).toEqual({ a: [], b: [message('2')] });
});

test('the environment that a build for testers has left on the phone counts in such builds only', () => {
  store.dispatch(setEnvironment('staging'));
  expect(selectEnvironment(store.getState())).toBe('production');
});

test('an onboarding step keeps the others', () => {
  store.dispatch(setOnboardingSteps({ searchLocation: { completed: true } }));
  store.dispatch(setOnboardingSteps({ buyerInterests: { completed: true } }));
  expect(selectOnboardingSteps(store.getState())).toEqual({
    searchLocation: { completed: true },
    buyerInterests: { completed: true },
  });
});

test('experiments know a person by their id, else by their device', () => {
  store.dispatch(setStatsigUserReady({ userID: '7', customIDs: { deviceID: 'device' } }));
  expect(selectStatsigId(store.getState())).toBe('7');
  store.dispatch(setStatsigUserReady({ customIDs: { deviceID: 'device' } }));
  expect(selectStatsigId(store.getState())).toBe('device');
});
