import {
  check,
  checkLocationAccuracy,
  checkMultiple,
  checkNotifications,
  type LocationAccuracy,
  openPhotoPicker,
  type Permission,
  type PermissionStatus,
  request,
  requestNotifications,
} from 'react-native-permissions';
import { onAppStateChange } from './appStateSource';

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
  /** Lets the person change which photos the app may see. */
  openLimitedPhotoPicker(): Promise<void>;
}

let hasAsked = false;

/** The system's question takes the app out of the foreground. */
async function watchQuestion<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  hasAsked = false;
  const stop = onAppStateChange(() => {
    hasAsked = true;
  });
  try {
    return await ask();
  } finally {
    stop();
  }
}

export const permissionService: PermissionService = {
  check,
  request: (permission) => watchQuestion(() => request(permission)),
  hasAsked: () => hasAsked,
  checkMultiple,
  checkNotifications: async () => (await checkNotifications()).status,
  requestNotifications: async () =>
    (await watchQuestion(() => requestNotifications(['alert', 'sound', 'badge']))).status,
  checkLocationAccuracy,
  openLimitedPhotoPicker: openPhotoPicker,
};
