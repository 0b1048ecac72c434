import { renderHook, waitFor } from '@testing-library/react-native';
import { CheckResult, PermissionProvider } from '@/platform/permissions/permissions';
import { removeItem, setItem } from '@/state/storage/jsonStorage';
import {
  EXPERIMENT_HAS_RUN_KEY,
  useOnboardingPushPrimerOptedOutUsers,
} from './useOnboardingPushPrimerOptedOutUsers';

afterEach(async () => {
  jest.restoreAllMocks();
  await removeItem(EXPERIMENT_HAS_RUN_KEY);
});

test.each([
  ['turned off', () => Promise.resolve(CheckResult.BLOCKED), false, true],
  ['turned off, and asked before', () => Promise.resolve(CheckResult.BLOCKED), true, false],
  ['allowed', () => Promise.resolve(CheckResult.GRANTED), false, false],
  ['unknown', () => Promise.reject(new Error('No service')), false, false],
])('with notifications %s', async (_case, check, hasRun, asks) => {
  jest.spyOn(PermissionProvider, 'checkPermission').mockImplementation(check);
  if (hasRun) await setItem(EXPERIMENT_HAS_RUN_KEY, true);
  const { result } = renderHook(() => useOnboardingPushPrimerOptedOutUsers(false));
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.shouldRequestPushPermissionsForOptedOutUsers()).toBe(asks);
});

test('asks nobody while skipped', () => {
  const check = jest.spyOn(PermissionProvider, 'checkPermission');
  const { result } = renderHook(() => useOnboardingPushPrimerOptedOutUsers(true));
  expect(result.current.isLoading).toBe(false);
  expect(check).not.toHaveBeenCalled();
});
