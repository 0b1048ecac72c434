import { renderHook } from '@testing-library/react-native';
import { Config } from '@/platform/bundle/buildConfig';
import { setAppState } from '@/platform/device/appStateSource.web';
import { http } from '@/platform/network/http';
import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import { selectEvents } from '@/state/slices/analytics';
import { setDeviceLocation } from '@/state/slices/device';
import { store } from '@/state/store';
import { translateDomainDeviceLocation } from './liveEventContext';
import { useNRTAnalytics } from './useNRTAnalytics';

const { logEvent } = renderHook(useNRTAnalytics).result.current;

const send = () => {
  logEvent({ type: 'com.lindora.v2.Test', version: '0.1' });
  return recordedCalls('liveEvents').at(-1)?.details as { session: { id: string } };
};

const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(clearRecordedCalls);

test('an event tells where the app is at that moment', () => {
  expect(send()).toMatchObject({ location: undefined, user: { ld_id: undefined } });
  store.dispatch(setDeviceLocation({ latitude: 0, longitude: 0 }));
  expect(send()).toMatchObject({
    type: 'com.lindora.v2.Test',
    app: { app_state: 'active' },
    device: { os: 'android', type: 'mobile' },
    location: { latitude: '0', longitude: '0' },
  });
});

test('half a place is none', () => {
  expect(translateDomainDeviceLocation({ latitude: 47.6 })).toBeUndefined();
});

test('the session changes when the app returns after a long pause, not while it is used', () => {
  const clock = jest.spyOn(Date, 'now');
  const hours = (count: number) =>
    clock.mockReturnValue(new Date('2025-03-04').getTime() + count * 3_600_000);

  hours(0);
  setAppState('background');
  setAppState('active');
  const first = send().session.id;
  hours(2);
  expect(send().session.id).toBe(first);
  hours(4);
  setAppState('background');
  setAppState('active');
  expect(send().session.id).not.toBe(first);
  clock.mockRestore();
});

test('developers see which events have arrived, and why one hasn’t', async () => {
  Object.assign(Config, { SHOW_DEVELOPER_MENU: 'true', NRT_EVENTING_URL: 'https://events.test' });
  const post = jest.spyOn(http, 'post');
  const newest = () => selectEvents(store.getState())[0];
  const reason = () => newest()?.params.find(({ key }) => key === 'error')?.value;

  post.mockResolvedValueOnce({} as never);
  send();
  await settle();
  expect(newest()).toMatchObject({ name: 'com.lindora.v2.Test', provider: 'Live events' });
  expect(reason()).toBeUndefined();

  post.mockRejectedValueOnce(new Error('No connection'));
  send();
  await settle();
  expect(reason()).toBe('Error: No connection');
  Object.assign(Config, { SHOW_DEVELOPER_MENU: undefined, NRT_EVENTING_URL: undefined });
});
