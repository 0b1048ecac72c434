import { CheckResult, PermissionProvider } from '@/platform/permissions/permissions';
import { mixInNotificationPermissionsToOnboardingStateIfNeeded as mixIn } from './mixInNotificationPermissionsToOnboardingStateIfNeeded';

const check = jest.spyOn(PermissionProvider, 'checkPermission');
const done = { notificationPermissions: { completed: true } };

test.each([
  [CheckResult.GRANTED, done],
  [CheckResult.BLOCKED, done],
  [CheckResult.DENIED, undefined],
])('whether notifications still have to be asked about: %s', async (result, step) => {
  check.mockResolvedValue(result);
  expect(await mixIn({ onboardingSteps: {} })).toEqual(step);
  expect(await mixIn({ onboardingSteps: done })).toBeUndefined();
});

test('a phone that does not answer is asked later', async () => {
  check.mockRejectedValue(new Error('No answer'));
  expect(await mixIn({ onboardingSteps: {} })).toBeUndefined();
});
