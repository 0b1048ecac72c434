import { linking } from '@/platform/other-apps/linking';
import { LDPermission } from '@/platform/permissions/permissions';

/** Opens the page of the phone's settings where the permission can be given. */
export const handleOpenSettings = (permission: LDPermission): Promise<void> =>
  (permission === LDPermission.Notification
    ? linking.openNotificationSettings()
    : linking.openAppSettings()
  ).catch(() => undefined);
