import { CheckResult, LDPermission, PermissionProvider } from '@/platform/permissions/permissions';
import type { OnboardingSteps } from '@/state/slices/onboarding';

/** Who has been asked about notifications before needn't be asked again: the step that counts as done, if any. */
export async function mixInNotificationPermissionsToOnboardingStateIfNeeded({
  onboardingSteps,
}: {
  onboardingSteps: OnboardingSteps;
}): Promise<OnboardingSteps | undefined> {
  if (onboardingSteps.notificationPermissions?.completed) return undefined;
  const result = await PermissionProvider.checkPermission(LDPermission.Notification).catch(
    () => CheckResult.DENIED,
  );
  return result === CheckResult.DENIED ? undefined : { notificationPermissions: { completed: true } };
}
