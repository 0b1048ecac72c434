import { LDAnalyticsPermissions, PermissionsType } from '@/analytics/LDAnalyticsPermissions';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { CheckResult, LDPermission, PermissionProvider } from '@/platform/permissions/permissions';
import { checkLocationPrecision } from './locationPrecision';

export type PermissionGranted = CheckResult.GRANTED | CheckResult.LIMITED;

const privileges: Partial<Record<CheckResult, string>> = {
  [CheckResult.GRANTED]: 'granted',
  [CheckResult.LIMITED]: 'limited',
  [CheckResult.BLOCKED]: 'blocked',
  [CheckResult.DENIED]: 'denied',
};

const locations: readonly LDPermission[] = [
  LDPermission.LocationPost,
  LDPermission.LocationMeetup,
  LDPermission.LocationUser,
  LDPermission.LocationSearch,
];

async function getLoggingParams(permission: LDPermission, result: CheckResult, originScreenName?: string) {
  const tellsPrecision = locations.includes(permission) && result !== CheckResult.BLOCKED;
  const precision = tellsPrecision ? await checkLocationPrecision().catch(() => undefined) : undefined;
  return {
    permission,
    privilege: privileges[result] ?? 'unknown',
    origin_screen_name: originScreenName,
    ...(precision && { precision }),
  };
}

async function request(permission: LDPermission, originScreenName?: string): Promise<CheckResult> {
  const result = await PermissionProvider.requestPermission(permission);
  if (permission === LDPermission.Notification) {
    LDAnalyticsPermissions.logPermissionsStatus(result, PermissionsType.Notifications);
  }
  if (result !== CheckResult.UNAVAILABLE) {
    LdAnalyticsDebug.logPermission(await getLoggingParams(permission, result, originScreenName));
  }
  return result;
}

/** Permission request: calls one of the four back. One that fails counts as unavailable. */
export function sendPermissionRequest(
  permission: LDPermission,
  onGranted: (result: PermissionGranted) => void,
  onDenied: () => void,
  onBlocked: () => void,
  onUnavailable: () => void,
  originScreenName?: string,
): void {
  request(permission, originScreenName)
    .catch(() => CheckResult.UNAVAILABLE)
    .then((result) => {
      if (result === CheckResult.GRANTED || result === CheckResult.LIMITED) onGranted(result);
      else if (result === CheckResult.DENIED) onDenied();
      else if (result === CheckResult.BLOCKED) onBlocked();
      else onUnavailable();
    });
}
