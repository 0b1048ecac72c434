import { useEffect, useEffectEvent, useState } from 'react';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { useAppStateActive } from '@/platform/device/appState';
import { CheckResult, LDPermission } from '@/platform/permissions/permissions';

const check = () =>
  PermissionHelper.checkPermission(LDPermission.Camera).catch(() => CheckResult.UNAVAILABLE);

const request = () =>
  PermissionHelper.requestPermission(LDPermission.Camera).then(
    () => true,
    () => false,
  );

/** Camera permission; nothing while it isn't known. Asks once, where the phone still asks. */
export function useCameraPermission(onAnswer?: (isGranted: boolean) => void): boolean | undefined {
  const [isGranted, setIsGranted] = useState<boolean>();

  const ask = useEffectEvent(async () => {
    const status = await check();
    if (status !== CheckResult.DENIED) return setIsGranted(status === CheckResult.GRANTED);
    const answer = await request();
    setIsGranted(answer);
    onAnswer?.(answer);
  });
  useEffect(() => void ask(), []);

  // Camera permission may have been given in the settings.
  useAppStateActive(async () => setIsGranted((await check()) === CheckResult.GRANTED));
  return isGranted;
}
