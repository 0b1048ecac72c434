import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { useAppStateActive } from '@/platform/device/appState';
import { OS } from '@/platform/device/os';
import { type PermissionStatus, permissionService } from '@/platform/permissions/permissionService';
import { LDPermission } from '@/platform/permissions/permissions';
import { handleOpenSettings } from '../handleOpenSettings';
import { sendPermissionRequest } from '../sendPermissionRequest';
import { type PushDialogData, PushNotificationContext } from './PushNotificationContext';
import { PushNotificationPermissionRequestDialog } from './PushNotificationPermissionRequestDialog';
import { usePushPermissionsAnalytics } from './usePushPermissionsAnalytics';

const INITIAL_DIALOG_STATE: { open: boolean; data: PushDialogData } = {
  open: false,
  data: { title: '', action: { label: '', onPress: () => undefined } },
};

/** Knows whether notifications may be shown, and holds the one dialog that asks for them. */
export function PushNotificationPermissionProvider({ children }: PropsWithChildren) {
  const [pushPermissionStatus, setPushPermissionStatus] = useState<PermissionStatus>('unavailable');
  const [dialog, setDialog] = useState(INITIAL_DIALOG_STATE);
  const { runPushPermissionsAnalytics } = usePushPermissionsAnalytics();

  async function readStatus() {
    const status = await permissionService.checkNotifications();
    runPushPermissionsAnalytics(status);
    // Denied notifications: Android can't tell whether it would still ask, but its settings always work.
    setPushPermissionStatus(OS !== 'ios' && status === 'denied' ? 'blocked' : status);
  }
  const refresh = () => {
    readStatus().catch(() => undefined);
  };
  const start = useEffectEvent(refresh);
  useEffect(() => start(), []);
  useAppStateActive(refresh);

  const letPhoneAsk = () =>
    new Promise<PermissionStatus>((resolve) => {
      const settle = (status: PermissionStatus) => () => {
        runPushPermissionsAnalytics(status);
        setPushPermissionStatus(status);
        resolve(status);
      };
      sendPermissionRequest(
        LDPermission.Notification,
        settle('granted'),
        settle('denied'),
        settle('blocked'),
        settle('unavailable'),
        '',
      );
    });

  async function requestPushPermission(): Promise<PermissionStatus> {
    if (pushPermissionStatus === 'denied') return letPhoneAsk();
    if (pushPermissionStatus === 'blocked') await handleOpenSettings(LDPermission.Notification);
    return pushPermissionStatus;
  }

  const openPushPermissionDialog = (data: PushDialogData) => setDialog({ open: true, data });
  const closePushPermissionDialog = () => setDialog(INITIAL_DIALOG_STATE);

  return (
    <PushNotificationContext
      value={{
        pushPermissionStatus,
        openPushPermissionDialog,
        closePushPermissionDialog,
        requestPushPermission,
        setPushPermissionStatus,
      }}
    >
      {children}
      <PushNotificationPermissionRequestDialog {...dialog} onClose={closePushPermissionDialog} />
    </PushNotificationContext>
  );
}
