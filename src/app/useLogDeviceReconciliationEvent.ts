import { useEffect } from 'react';
import { logEvent } from '@/analytics/logEvent';
import { device } from '@/platform/device/device';
import { getSecureItem } from '@/state/storage/secureStorage';
import { DEVICE_ID_KEY } from '@/state/storage/storageKeys';

/** Tells once per start when an older installation knew the device under another id. */
export function useLogDeviceReconciliationEvent() {
  useEffect(() => {
    const uniqueId = device.uniqueId();
    getSecureItem(DEVICE_ID_KEY).then((storedId) => {
      if (storedId === undefined || storedId === uniqueId) return;
      logEvent('ld_device_reconciliation', { unique_device_id: uniqueId, stored_device_id: storedId });
    });
  }, []);
}
