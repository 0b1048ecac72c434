import { apiLevel, type OperatingSystem, OS } from '../device/os';
import { type Permission, type PermissionStatus, permissionService } from './permissionService';

/** What the app asks people for. Four of the locations name their purpose, for prompts and logs. */
export enum LDPermission {
  Camera = 'CAMERA_PERMISSON',
  PhotoGallery = 'PHOTO_GALLERY',
  LocationPost = 'LOCATION_POST',
  LocationMeetup = 'LOCATION_MEETUP',
  LocationUser = 'LOCATION_USER',
  LocationSearch = 'LOCATION_SEARCH',
  Location = 'LOCATION',
  Notification = 'NOTIFICATION_PERMISSION',
  Storage = 'STORAGE',
  Calendar = 'CALENDAR',
}

export enum CheckResult {
  /** Granted for a part, such as some photos of the library. */
  LIMITED = 'LIMITED',
  GRANTED = 'GRANTED',
  /** Not granted; a request may still ask. */
  DENIED = 'DENIED',
  /** Not granted; only the system's settings can change it. */
  BLOCKED = 'BLOCKED',
  UNAVAILABLE = 'UNAVAILABLE',
}

type PermissionConstant = 'Location' | 'Camera' | 'PhotoGallery' | 'Storage' | 'Calendar';

export const PermissionConstants: Record<OperatingSystem, Record<PermissionConstant, Permission>> = {
  android: {
    Location: 'android.permission.ACCESS_FINE_LOCATION',
    Camera: 'android.permission.CAMERA',
    PhotoGallery: 'android.permission.READ_MEDIA_IMAGES',
    Storage: 'android.permission.WRITE_EXTERNAL_STORAGE',
    Calendar: 'android.permission.WRITE_CALENDAR',
  },
  ios: {
    Location: 'ios.permission.LOCATION_WHEN_IN_USE',
    Camera: 'ios.permission.CAMERA',
    PhotoGallery: 'ios.permission.PHOTO_LIBRARY',
    Storage: 'ios.permission.PHOTO_LIBRARY',
    Calendar: 'ios.permission.CALENDARS_WRITE_ONLY',
  },
};

const constantOf: Record<Exclude<LDPermission, LDPermission.Notification>, PermissionConstant> = {
  [LDPermission.Camera]: 'Camera',
  [LDPermission.PhotoGallery]: 'PhotoGallery',
  [LDPermission.Storage]: 'Storage',
  [LDPermission.LocationPost]: 'Location',
  [LDPermission.LocationMeetup]: 'Location',
  [LDPermission.LocationUser]: 'Location',
  [LDPermission.LocationSearch]: 'Location',
  [LDPermission.Location]: 'Location',
  [LDPermission.Calendar]: 'Calendar',
};

/** Before Android 13 photos had no permission of their own. */
export const mapLegacyPermissions = async (permission: Permission): Promise<Permission> =>
  permission === 'android.permission.READ_MEDIA_IMAGES' && apiLevel < 33
    ? 'android.permission.READ_EXTERNAL_STORAGE'
    : permission;

const results: Record<PermissionStatus, CheckResult> = {
  limited: CheckResult.LIMITED,
  granted: CheckResult.GRANTED,
  denied: CheckResult.DENIED,
  blocked: CheckResult.BLOCKED,
  unavailable: CheckResult.UNAVAILABLE,
};

export const checkStatusFromPermissionStatus = (status: PermissionStatus): CheckResult =>
  results[status] ?? CheckResult.UNAVAILABLE;

const platformPermission = (kind: Exclude<LDPermission, LDPermission.Notification>) =>
  mapLegacyPermissions(PermissionConstants[OS][constantOf[kind]]);

/** Reads or asks for one permission; rejects when the phone's own call fails. */
export const PermissionProvider = {
  /** Reads a permission without asking the person. */
  checkPermission: async (kind: LDPermission): Promise<CheckResult> =>
    checkStatusFromPermissionStatus(
      kind === LDPermission.Notification
        ? await permissionService.checkNotifications()
        : await permissionService.check(await platformPermission(kind)),
    ),
  requestPermission: async (kind: LDPermission): Promise<CheckResult> =>
    checkStatusFromPermissionStatus(
      kind === LDPermission.Notification
        ? await permissionService.requestNotifications()
        : await permissionService.request(await platformPermission(kind)),
    ),
};

/** The calendar is only ever checked alone, through `PermissionProvider`. */
export const permissionConstantFromEnum = async (kind: LDPermission): Promise<Permission | undefined> =>
  kind === LDPermission.Notification || kind === LDPermission.Calendar ? undefined : platformPermission(kind);

export const permissionEnumFromPermission = (permission: Permission): LDPermission | undefined => {
  const { Camera, Location } = PermissionConstants[OS];
  const kinds: Partial<Record<Permission, LDPermission>> = {
    'android.permission.READ_MEDIA_IMAGES': LDPermission.PhotoGallery,
    'android.permission.READ_EXTERNAL_STORAGE': LDPermission.PhotoGallery,
    'android.permission.WRITE_EXTERNAL_STORAGE': LDPermission.Storage,
    'ios.permission.PHOTO_LIBRARY': LDPermission.PhotoGallery,
    [Camera]: LDPermission.Camera,
    [Location]: LDPermission.Location,
  };
  return kinds[permission];
};

/** Up to Android 12 nobody can be asked for notifications. For every other permission "denied" stays askable. */
export const handleAndroid12Scenario = async (result: CheckResult): Promise<CheckResult> =>
  result === CheckResult.DENIED && OS === 'android' && apiLevel <= 32 ? CheckResult.BLOCKED : result;

export const checkNotificationPermission = async (): Promise<CheckResult> =>
  handleAndroid12Scenario(await PermissionProvider.checkPermission(LDPermission.Notification));

export const doRequestFullNotification = async (): Promise<CheckResult> =>
  handleAndroid12Scenario(await PermissionProvider.requestPermission(LDPermission.Notification));

/** The states by kind. Kinds that share a permission come back once: every location under `Location`. */
export const checkMultiplePermissions = async (
  kinds: readonly LDPermission[],
): Promise<Partial<Record<LDPermission, CheckResult>>> => {
  const permissions = await Promise.all(kinds.map(permissionConstantFromEnum));
  const distinct = [...new Set(permissions.filter((permission) => permission !== undefined))];
  const statuses = await permissionService.checkMultiple(distinct);
  const states: Partial<Record<LDPermission, CheckResult>> = {};
  for (const permission of distinct) {
    const status = statuses[permission];
    const kind = permissionEnumFromPermission(permission);
    if (!status || !kind) continue;
    states[kind] = checkStatusFromPermissionStatus(status);
    // The photo library's permission stands for the storage too on iOS.
    if (permission === 'ios.permission.PHOTO_LIBRARY') states[LDPermission.Storage] = states[kind];
  }
  return states;
};
