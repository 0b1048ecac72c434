import {
  getAdvertisingIdAsync,
  getTrackingPermissionsAsync,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { AdTrackingPermission } from './AdTrackingPermission';

export interface AdvertisingInfo {
  /** The person limits ad tracking: the id must not be sent. */
  isLimitAdTrackingEnabled: boolean;
  advertisingId?: string;
}

/** A phone whose owner has switched the id off answers only zeros. */
const noId = /^[0-]*$/;

const read = ({ status }: PermissionResponse): AdTrackingPermission => {
  if (status === 'granted') return AdTrackingPermission.IOSStatusAuthorized;
  // Tracking that parents or employer have restricted comes as "denied" too.
  return status === 'undetermined'
    ? AdTrackingPermission.IOSStatusNotDetermined
    : AdTrackingPermission.IOSStatusDenied;
};

export const LDPAdvertisingId = {
  getAdvertisingId: async (): Promise<AdvertisingInfo> => {
    const id = (await getAdvertisingIdAsync()) ?? '';
    return noId.test(id)
      ? { isLimitAdTrackingEnabled: true }
      : { isLimitAdTrackingEnabled: false, advertisingId: id };
  },
  adTrackingStatus: async (): Promise<AdTrackingPermission> => read(await getTrackingPermissionsAsync()),
  /** Shows the system's question, where it may still ask. */
  requestAdTrackingPermission: async (): Promise<AdTrackingPermission> =>
    read(await requestTrackingPermissionsAsync()),
};
