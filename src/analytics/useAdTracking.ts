import { OS } from '@/platform/device/os';
import { AdTrackingPermission } from '@/platform/permissions/AdTrackingPermission';
import {
  getAdTrackingStatus,
  loadAdvertisingInfo,
  requestAdTrackingPermission,
} from '@/platform/permissions/adTracking';
import { selectAdvertisingInfo, setAdvertisingId } from '@/state/slices/ads';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { AdTrackingPrivacyButton, trackAdPermissionOutcome } from './adPermissionOutcome';

const isAdTrackingUndetermined = async (): Promise<boolean> =>
  OS === 'ios' && (await getAdTrackingStatus()) === AdTrackingPermission.IOSStatusNotDetermined;

/** The stored advertising id, and what iOS wants asked before it may be used. */
export const useAdTracking = () => {
  const advertisingInfo = useAppSelector(selectAdvertisingInfo);
  const dispatch = useAppDispatch();

  const operations = {
    isAdTrackingUndetermined,

    /** Answers nothing where nobody is asked, which lets attribution start there at once. */
    requestAdTrackingPermission: async (): Promise<AdTrackingPermission | undefined> => {
      if (OS !== 'ios') return undefined;
      const answer = await requestAdTrackingPermission();
      trackAdPermissionOutcome(
        answer === AdTrackingPermission.IOSStatusAuthorized
          ? AdTrackingPrivacyButton.Allow
          : AdTrackingPrivacyButton.Deny,
      );
      dispatch(setAdvertisingId(await loadAdvertisingInfo()));
      return answer;
    },
  };
  return [advertisingInfo, operations] as const;
};
