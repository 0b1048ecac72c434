import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { LDPAdvertisingId } from '@/platform/permissions/advertisingId';
import { selectAdvertisingInfo, setAdvertisingId } from '@/state/slices/ads';
import { store } from '@/state/store';
import { useAdTracking } from './useAdTracking';

const mockPhone = { OS: 'ios' };
jest.mock('@/platform/device/os', () => ({
  apiLevel: 33,
  get OS() {
    return mockPhone.OS;
  },
}));

const mockTrack = jest.fn();
jest.mock('./adPermissionOutcome', () => ({
  ...jest.requireActual('./adPermissionOutcome'),
  trackAdPermissionOutcome: (answer: string) => mockTrack(answer),
}));

const ask = jest.spyOn(LDPAdvertisingId, 'requestAdTrackingPermission');
const status = jest.spyOn(LDPAdvertisingId, 'adTrackingStatus');
const readId = jest.spyOn(LDPAdvertisingId, 'getAdvertisingId');

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const operations = () => renderHook(() => useAdTracking(), { wrapper }).result.current[1];

const request = () => {
  const { requestAdTrackingPermission } = operations();
  return act(requestAdTrackingPermission);
};

beforeEach(() => {
  jest.clearAllMocks();
  mockPhone.OS = 'ios';
  store.dispatch(setAdvertisingId({ isLimitAdTrackingEnabled: false, advertisingId: 'before' }));
});

test.each([
  [3, 'allow', { isLimitAdTrackingEnabled: false, advertisingId: 'now' }],
  [2, 'deny', { isLimitAdTrackingEnabled: true }],
  [0, 'deny', { isLimitAdTrackingEnabled: true }],
])('on iOS the answer %d is logged as "%s", and the stored id follows it', async (answer, logged, info) => {
  ask.mockResolvedValue(answer);
  readId.mockResolvedValue(info);
  expect(await request()).toBe(answer);
  expect(mockTrack).toHaveBeenCalledWith(logged);
  expect(selectAdvertisingInfo(store.getState())).toEqual(info);
});

test('an id that can no longer be read is forgotten', async () => {
  ask.mockResolvedValue(3);
  readId.mockRejectedValue(new Error('no service'));
  await request();
  expect(selectAdvertisingInfo(store.getState())).toEqual({ isLimitAdTrackingEnabled: false });
});

test('Android asks nobody', async () => {
  mockPhone.OS = 'android';
  await expect(operations().isAdTrackingUndetermined()).resolves.toBe(false);
  expect(await request()).toBeUndefined();
  expect([ask, status, readId, mockTrack].flatMap((call) => call.mock.calls)).toEqual([]);
});
