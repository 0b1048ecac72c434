import { logError } from '../debugLog';
import { OS } from '../device/os';
import { AdTrackingPermission } from './AdTrackingPermission';
import { type AdvertisingInfo, LDPAdvertisingId } from './advertisingId';

/** The advertising id. Never rejects: without an answer there is none to send. */
export const loadAdvertisingInfo = async (): Promise<AdvertisingInfo> => {
  try {
    // The id is named even when absent, so that an earlier one doesn't stay in the store.
    return { advertisingId: undefined, ...(await LDPAdvertisingId.getAdvertisingId()) };
  } catch (error) {
    logError(error, 'advertising id');
    return { advertisingId: undefined, isLimitAdTrackingEnabled: false };
  }
};

/** For iOS only; the other systems have no such status. */
export const getAdTrackingStatus = (): Promise<AdTrackingPermission> => LDPAdvertisingId.adTrackingStatus();

/** Only iOS asks; elsewhere the answer stays "not determined". */
export const requestAdTrackingPermission = async (): Promise<AdTrackingPermission> =>
  OS === 'ios' ? LDPAdvertisingId.requestAdTrackingPermission() : AdTrackingPermission.IOSStatusNotDetermined;
