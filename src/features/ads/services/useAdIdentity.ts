import { useEffect, useRef } from 'react';
import { googlePPIDVar, NO_PPID } from '@/domain/ads/manager/adState';
import { useSetInstrumentationAttributes } from '@/frame/useSetInstrumentationAttributes';
import { logError } from '@/platform/debugLog';
import { loadAdvertisingInfo } from '@/platform/permissions/adTracking';
import { useDeviceId } from '@/state/device';
import { useAuthUserId, useHasAuthTokens } from '@/state/session/session';
import {
  selectAdvertisingInfo,
  selectDoNotSellMyData,
  setAdvertisingId,
  setBingId,
} from '@/state/slices/ads';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { createPPIDHash } from './createPPIDHash';

/** Under which ids the ad networks know the person and the device. Those of one person never go out with another's ads. */
export function useAdIdentity() {
  const dispatch = useAppDispatch();
  const setAttributes = useSetInstrumentationAttributes();
  const advertisingInfo = useAppSelector(selectAdvertisingInfo);
  const doNotSell = useAppSelector(selectDoNotSellMyData);
  const isSignedIn = useHasAuthTokens();
  const deviceId = useDeviceId();
  const userId = useAuthUserId();

  useEffect(() => {
    void loadAdvertisingInfo().then((info) => dispatch(setAdvertisingId(info)));
  }, [dispatch]);

  useEffect(() => setAttributes({ advertisingInfo }), [advertisingInfo, setAttributes]);

  useEffect(() => {
    googlePPIDVar(NO_PPID);
    if (isSignedIn && !userId) return undefined;
    let isCurrent = true;
    createPPIDHash(deviceId, userId).then(
      (ppid) => isCurrent && googlePPIDVar(ppid),
      (error) => logError(error, 'Failed to create PPID hash.'),
    );
    return () => {
      isCurrent = false;
    };
  }, [isSignedIn, deviceId, userId]);

  const lastUserId = useRef(userId);
  useEffect(() => {
    if (doNotSell || lastUserId.current !== userId) dispatch(setBingId(undefined));
    lastUserId.current = userId;
  }, [doNotSell, userId, dispatch]);
}
