import { type CheckResult, type LDPermission, PermissionProvider } from '@/platform/permissions/permissions';
import { checkAndRequestPermission } from './checkAndRequestPermission';
import { handleOpenSettings } from './handleOpenSettings';
import { checkLocationPrecision, requestLocationPrecision } from './locationPrecision';
import { type PermissionGranted, sendPermissionRequest } from './sendPermissionRequest';

/** Permission request without an explanation before. Rejects without a reason unless it is granted. */
const requestPermission = (permission: LDPermission): Promise<PermissionGranted> =>
  new Promise((resolve, reject) => {
    const refuse = () => reject();
    const openSettings = () => {
      refuse();
      handleOpenSettings(permission);
    };
    sendPermissionRequest(permission, resolve, refuse, openSettings, refuse);
  });

/** Permissions: the way in which every feature asks for something that the phone guards. */
export const PermissionHelper = {
  checkLocationPrecision,
  requestLocationPrecision,
  /** Checks a permission, and asks the person nothing. */
  checkPermission: (permission: LDPermission): Promise<CheckResult> =>
    PermissionProvider.checkPermission(permission),
  checkAndRequestPermission,
  requestPermission,
};
