import { type TurboModule, TurboModuleRegistry } from 'react-native';
import {
  checkLocationAccuracy,
  checkMultiple,
  checkNotifications,
  type LocationAccuracy,
  openPhotoPicker,
  type Permission,
  type PermissionStatus,
  request,
  requestMultiple,
  requestNotifications,
} from 'react-native-permissions';
import { onAppStateChange } from '../device/appStateSource';
import { OS } from '../device/os';

export type { LocationAccuracy, Permission, PermissionStatus };

/** What the phone says about its permissions. Every failure rejects. */
export interface PermissionService {
  check(permission: Permission): Promise<PermissionStatus>;
  /** Shows the system's own question when it still may. */
  request(permission: Permission): Promise<PermissionStatus>;
  /**
   * Whether the last request has put the system's question before the person. Android tells only by refusing a
   * request, without a word to anybody, that it won't ask any more; a check says "denied" in either case.
   */
  hasAsked(): boolean;
  checkMultiple(permissions: Permission[]): Promise<Partial<Record<Permission, PermissionStatus>>>;
  checkNotifications(): Promise<PermissionStatus>;
  requestNotifications(): Promise<PermissionStatus>;
  /** Whether the person lets the app know only roughly where they are; iOS alone tells. */
  checkLocationAccuracy(): Promise<LocationAccuracy>;
  /** Lets people who share only some photos change which. */
  openLimitedPhotoPicker(): Promise<void>;
}

let hasAsked = false;

interface NativePermissions extends TurboModule {
  shouldShowRequestRationale(permission: string): Promise<boolean>;
}

/** Whether the person has refused once, so that Android asks one more time. The package hands it on to nobody. */
const isRefusedOnce = async (permission: string): Promise<boolean> => {
  if (OS !== 'android') return false;
  const phone = TurboModuleRegistry.get<NativePermissions>('RNPermissions');
  return Boolean(await phone?.shouldShowRequestRationale(permission).catch(() => false));
};

/**
 * Notes whether the system's question was shown. It takes the app out of the foreground, but up to Android 15 so does a
 * refusal without a word: there only a question is followed or preceded by a first refusal.
 */
async function watchQuestion(
  permission: string,
  ask: () => Promise<PermissionStatus>,
): Promise<PermissionStatus> {
  hasAsked = false;
  let hasLeft = false;
  const wasRefusedOnce = await isRefusedOnce(permission);
  const stop = onAppStateChange(() => {
    hasLeft = true;
  });
  try {
    const status = await ask();
    const isSilent =
      OS === 'android' && status === 'blocked' && !wasRefusedOnce && !(await isRefusedOnce(permission));
    hasAsked = hasLeft && !isSilent;
    return status;
  } finally {
    stop();
  }
}

const PHOTOS: Permission = 'android.permission.READ_MEDIA_IMAGES';
const CHOSEN_PHOTOS: Permission = 'android.permission.READ_MEDIA_VISUAL_USER_SELECTED';

const LOCATION: Permission = 'android.permission.ACCESS_FINE_LOCATION';
const ROUGH_LOCATION: Permission = 'android.permission.ACCESS_COARSE_LOCATION';

const CALENDAR: Permission = 'android.permission.WRITE_CALENDAR';

/**
 * Android asks for these in one question. It reads no photos without both or, from Android 14 on, with either, and
 * from Android 12 on it doesn't ask for the exact place alone.
 */
const companions: Partial<Record<Permission, Permission>> = {
  [PHOTOS]: CHOSEN_PHOTOS,
  'android.permission.READ_EXTERNAL_STORAGE': 'android.permission.WRITE_EXTERNAL_STORAGE',
  [LOCATION]: ROUGH_LOCATION,
  [CALENDAR]: 'android.permission.READ_CALENDAR',
};

/** What a refused permission still means when its companion is granted: some photos, or the place within a mile. */
const remainders: Partial<Record<Permission, PermissionStatus>> = {
  [PHOTOS]: 'limited',
  [LOCATION]: 'granted',
};

const withCompanion = (permission: Permission, status: PermissionStatus, companion?: PermissionStatus) =>
  status !== 'granted' && companion === 'granted' ? (remainders[permission] ?? status) : status;

const checkSome: PermissionService['checkMultiple'] = async (permissions) => {
  const companionOf = (permission: Permission) =>
    remainders[permission] ? companions[permission] : undefined;
  const all: Partial<Record<Permission, PermissionStatus>> = await checkMultiple([
    ...permissions,
    ...permissions.flatMap((permission) => companionOf(permission) ?? []),
  ]);
  return Object.fromEntries(
    permissions.map((permission) => {
      const companion = companionOf(permission);
      const status = all[permission] ?? 'unavailable';
      return [permission, withCompanion(permission, status, companion && all[companion])];
    }),
  );
};

async function ask(permission: Permission): Promise<PermissionStatus> {
  const companion = companions[permission];
  if (!companion) return request(permission);
  const answers = await requestMultiple([permission, companion]);
  // Calendars can't be written without being read: both permissions are needed.
  if (permission === CALENDAR && answers[companion] !== 'granted') return 'blocked';
  return withCompanion(permission, answers[permission], answers[companion]);
}

export const permissionService: PermissionService = {
  check: async (permission) => (await checkSome([permission]))[permission] ?? 'unavailable',
  request: (permission) => watchQuestion(permission, () => ask(permission)),
  hasAsked: () => hasAsked,
  checkMultiple: checkSome,
  checkNotifications: async () => (await checkNotifications()).status,
  requestNotifications: () =>
    watchQuestion(
      'android.permission.POST_NOTIFICATIONS',
      async () => (await requestNotifications(['alert', 'sound', 'badge'])).status,
    ),
  checkLocationAccuracy,
  openLimitedPhotoPicker: async () => {
    // Android, asked once more for all photos, offers to choose others as well.
    await (OS === 'ios' ? openPhotoPicker() : request(PHOTOS));
  },
};
