import { renderHook } from '@testing-library/react-native';
import { setAppState } from '@/platform/appStateSource.web';
import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import { setDeviceLocation } from '@/state/slices/device';
import { store } from '@/state/store';
import { translateDomainDeviceLocation } from './liveEventContext';
import { useNRTAnalytics } from './useNRTAnalytics';

const { logEvent } = renderHook(useNRTAnalytics).result.current;

const send = () => {
  logEvent({ type: 'com.lindora.v2.Test', version: '0.1' });
  return recordedCalls('liveEvents').at(-1)?.details as { session: { id: string } };
};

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
