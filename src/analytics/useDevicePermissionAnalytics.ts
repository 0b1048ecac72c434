import {
  CheckResult,
  checkMultiplePermissions,
  checkNotificationPermission,
  LDPermission,
} from '@/platform/permissions/permissions';
import { logEvent } from './logEvent';

const { Camera, Location, PhotoGallery, Storage } = LDPermission;

const readPermissions = async () => {
  const [states, notifications] = await Promise.all([
    checkMultiplePermissions([Camera, Location, PhotoGallery, Storage]),
    checkNotificationPermission(),
  ]);
  const stateOf = (permission: LDPermission) => states[permission] ?? CheckResult.UNAVAILABLE;
  return {
    camera: stateOf(Camera),
    location: stateOf(Location),
    photo_gallery: stateOf(PhotoGallery),
    storage: stateOf(Storage),
    notifications,
  };
};

const operations = {
  /** A phone that can't tell its permissions leaves the event out. */
  logDevicePermissionEvent: (): void => {
    readPermissions()
      .then((permissions) => logEvent('device_permissions_status', permissions))
      .catch(() => undefined);
  },
};

export const useDevicePermissionAnalytics = () => operations;
