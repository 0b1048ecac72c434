import { usePushNotificationPermission } from '@/domain/permissions/push/PushNotificationContext';

/** Whether the phone keeps the app's notifications back. Until it has answered, nobody is warned. */
export function useShowPushBanner() {
  const { pushPermissionStatus } = usePushNotificationPermission();
  return { showPermissionBanner: pushPermissionStatus === 'denied' || pushPermissionStatus === 'blocked' };
}
