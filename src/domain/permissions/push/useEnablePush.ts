import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useLDLivePermissionsProvider } from './LDLivePermissionProvider';
import { usePushNotificationPermission } from './PushNotificationContext';
import { useRequestPushNotificationPermission } from './useRequestPushNotificationPermission';

/** Notification request for buttons that say by themselves what notifications are good for. */
export function useEnablePush() {
  const { enabledNotificationPermissions } = useLDLivePermissionsProvider();
  const { pushPermissionStatus } = usePushNotificationPermission();
  const { requestNotificationPermissionWithOutPrompt } = useRequestPushNotificationPermission();
  return {
    // The live permission learns of an answer to the phone's own question only when the app was left meanwhile.
    isEnabled: enabledNotificationPermissions || pushPermissionStatus === 'granted',
    enable: useSingleAction(() => requestNotificationPermissionWithOutPrompt().catch(() => undefined)),
  };
}
