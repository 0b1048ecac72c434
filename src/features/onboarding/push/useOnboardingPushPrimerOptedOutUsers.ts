import { useEffect, useState } from 'react';
import { CheckResult, LDPermission, PermissionProvider } from '@/platform/permissions/permissions';
import { getItem } from '@/state/storage/jsonStorage';

/** Set once the user has passed the screen for those who turned notifications off. */
export const EXPERIMENT_HAS_RUN_KEY = 'ONBOARDING_PUSH_NOTIFICATION_OPTED_OUT';

const turnedOff = [CheckResult.BLOCKED, CheckResult.DENIED];

async function shouldAskAgain() {
  if (await getItem<boolean>(EXPERIMENT_HAS_RUN_KEY)) return false;
  const status = await PermissionProvider.checkPermission(LDPermission.Notification).catch(() => undefined);
  return status !== undefined && turnedOff.includes(status);
}

/** Whether onboarding asks those who turned notifications off to allow them after all, once. */
export function useOnboardingPushPrimerOptedOutUsers(skip: boolean) {
  const [shouldRequest, setShouldRequest] = useState<boolean>();

  useEffect(() => {
    if (skip) return;
    shouldAskAgain()
      .catch(() => false)
      .then(setShouldRequest);
  }, [skip]);

  return {
    shouldRequestPushPermissionsForOptedOutUsers: () => !skip && shouldRequest === true,
    isLoading: !skip && shouldRequest === undefined,
  };
}
