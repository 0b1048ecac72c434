import { useRef } from 'react';
import { logEvent } from '@/analytics/logEvent';
import type { PermissionStatus } from '@/platform/permissions/permissionService';
import { getItem, setItem } from '@/state/storage/jsonStorage';

const LAST_STATUS_KEY = 'push_permission_status';

/** Notification changes: reports when somebody has turned them on or off, also while the app was closed. */
export function usePushPermissionsAnalytics() {
  const lastStatus = useRef<PermissionStatus>(undefined);

  async function compare(status: PermissionStatus) {
    const previous = lastStatus.current ?? (await getItem<PermissionStatus>(LAST_STATUS_KEY));
    lastStatus.current = status;
    if (status === previous) return;
    setItem(LAST_STATUS_KEY, status).catch(() => undefined);
    if (previous) {
      logEvent('push_permission_status_change', { previous_value: previous, current_value: status });
    }
  }

  return {
    runPushPermissionsAnalytics: (status: PermissionStatus): void => {
      compare(status).catch(() => undefined);
    },
  };
}
