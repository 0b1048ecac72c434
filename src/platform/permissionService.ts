import {
  check,
  checkMultiple,
  checkNotifications,
  openPhotoPicker,
  type Permission,
  type PermissionStatus,
  request,
  requestNotifications,
} from 'react-native-permissions';

export type { Permission, PermissionStatus };

/** What the phone says about its permissions. Every failure rejects. */
export interface PermissionService {
  check(permission: Permission): Promise<PermissionStatus>;
  /** Shows the system's own question when it still may. */
  request(permission: Permission): Promise<PermissionStatus>;
  checkMultiple(permissions: Permission[]): Promise<Partial<Record<Permission, PermissionStatus>>>;
  checkNotifications(): Promise<PermissionStatus>;
  requestNotifications(): Promise<PermissionStatus>;
  /** Lets the person change which photos the app may see. */
  openLimitedPhotoPicker(): Promise<void>;
}

export const permissionService: PermissionService = {
  check,
  request: (permission) => request(permission),
  checkMultiple,
  checkNotifications: async () => (await checkNotifications()).status,
  requestNotifications: async () => (await requestNotifications(['alert', 'sound', 'badge'])).status,
  openLimitedPhotoPicker: openPhotoPicker,
};
