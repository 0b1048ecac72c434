import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useLDLivePermissionsProvider } from './LDLivePermissionProvider';
import { useRequestPushNotificationPermission } from './useRequestPushNotificationPermission';

/** Notification request for buttons that say by themselves what notifications are good for. */
export function useEnablePush() {
  const { enabledNotificationPermissions } = useLDLivePermissionsProvider();
  const { requestNotificationPermissionWithOutPrompt } = useRequestPushNotificationPermission();
  return {
    isEnabled: enabledNotificationPermissions,
    enable: useSingleAction(() => requestNotificationPermissionWithOutPrompt().catch(() => undefined)),
  };
}
