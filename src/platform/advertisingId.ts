import {
  getAdvertisingId,
  getTrackingPermissionsAsync,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';

export interface AdvertisingInfo {
  /** The person limits ad tracking: the id must not be sent. */
  isLimitAdTrackingEnabled: boolean;
  advertisingId?: string;
}

/** Answered by Android when the person has switched the id off. */
const noId = /^[0-]*$/;

/** 0 not asked yet, 1 restricted, 2 denied, 3 allowed. */
const statusOf = ({ granted, status, canAskAgain }: PermissionResponse): number => {
  if (granted) return 3;
  if (status === 'undetermined') return 0;
  return canAskAgain ? 1 : 2;
};

export const LDPAdvertisingId = {
  getAdvertisingId: async (): Promise<AdvertisingInfo> => {
    const id = getAdvertisingId() ?? '';
    return noId.test(id)
      ? { isLimitAdTrackingEnabled: true }
      : { isLimitAdTrackingEnabled: false, advertisingId: id };
  },
  adTrackingStatus: async (): Promise<number> => statusOf(await getTrackingPermissionsAsync()),
  requestAdTrackingPermission: async (): Promise<number> => statusOf(await requestTrackingPermissionsAsync()),
};
