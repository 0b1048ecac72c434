import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { LDAnalyticsPermissions, PermissionsType } from '@/analytics/LDAnalyticsPermissions';
import { useAppStateActive } from '@/platform/device/appState';
import { CheckResult, LDPermission, PermissionProvider } from '@/platform/permissions/permissions';

interface LivePermissions {
  enabledNotificationPermissions: boolean;
  /** The notification prompt was dismissed, for this run of the app. */
  userDismissedNotificationPermissionPrompt: boolean;
  setUserDismissedNotificationPermissionPrompt: (isDismissed: boolean) => void;
}

const LDLivePermissionContext = createContext<LivePermissions>({
  enabledNotificationPermissions: false,
  userDismissedNotificationPermissionPrompt: false,
  setUserDismissedNotificationPermissionPrompt: () => undefined,
});

export const useLDLivePermissionsProvider = () => useContext(LDLivePermissionContext);

/** Notification permission, followed live: people change it in the phone's settings and come back. */
export function LDLivePermissionProvider({ children }: PropsWithChildren) {
  const [isEnabled, setIsEnabled] = useState(false);
  const [isDismissed, setIsDismissed] = useState(false);

  async function check() {
    const result = await PermissionProvider.checkPermission(LDPermission.Notification);
    setIsEnabled(result === CheckResult.GRANTED);
    return result;
  }

  const checkAndLog = useEffectEvent(() => {
    check()
      .then((result) => LDAnalyticsPermissions.logPermissionsStatus(result, PermissionsType.Notifications))
      .catch(() => undefined);
  });
  useEffect(() => checkAndLog(), []);
  useAppStateActive(() => {
    check().catch(() => undefined);
  });

  return (
    <LDLivePermissionContext
      value={{
        enabledNotificationPermissions: isEnabled,
        userDismissedNotificationPermissionPrompt: isDismissed,
        setUserDismissedNotificationPermissionPrompt: setIsDismissed,
      }}
    >
      {children}
    </LDLivePermissionContext>
  );
}
