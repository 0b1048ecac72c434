import type { AdvertisingInfo } from './advertisingId';

/** Browsers have no such id, and nobody to ask. */
export const LDPAdvertisingId = {
  getAdvertisingId: async (): Promise<AdvertisingInfo> => ({ isLimitAdTrackingEnabled: false }),
  adTrackingStatus: async (): Promise<number> => 0,
  requestAdTrackingPermission: async (): Promise<number> => 0,
};
