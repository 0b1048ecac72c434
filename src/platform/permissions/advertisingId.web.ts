import { AdTrackingPermission } from './AdTrackingPermission';
import type { AdvertisingInfo } from './advertisingId';

/** Browsers have no such id, and nobody to ask. */
export const LDPAdvertisingId = {
  getAdvertisingId: async (): Promise<AdvertisingInfo> => ({ isLimitAdTrackingEnabled: false }),
  adTrackingStatus: async () => AdTrackingPermission.IOSStatusNotDetermined,
  requestAdTrackingPermission: async () => AdTrackingPermission.IOSStatusNotDetermined,
};
