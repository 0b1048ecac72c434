import { useEffect, useEffectEvent, useState } from 'react';
import { type AdCacheKey, findLoadedAd } from '@/platform/services/adManager';
import { selectDoNotSellMyData, selectDoNotUsePPID } from '@/state/slices/ads';
import { store } from '@/state/store';
import { type AdRequestOptions, buildAdRequest } from '../manager/buildAdRequest';
import type { GoogleDisplayAd } from '../manager/googleDisplayAd';
import { loadTrackedAd } from '../manager/loadTrackedAd';
import { AdRequestOrigin, type AdTrackingPayload } from '../tracking/adTracking';
import { useAdImpressionHandlers } from '../tracking/useAdImpressionHandlers';

interface LoadedGoogleAd {
  cacheKey: AdCacheKey;
  /** The fields of an ad that the app draws itself. */
  customNative?: Readonly<Record<string, string>>;
}

/** Asks the ad networks once, as soon as `canAsk` is true. */
export function useLoadedGoogleAd(
  source: GoogleDisplayAd,
  payload: AdTrackingPayload,
  options: AdRequestOptions,
  canAsk: boolean,
) {
  const handlers = useAdImpressionHandlers();
  const [loaded, setLoaded] = useState<LoadedGoogleAd>();
  const [hasFailed, setHasFailed] = useState(false);

  const load = useEffectEvent(async () => {
    const state = store.getState();
    const request = await buildAdRequest(source, options);
    const outcome = {
      ...payload,
      requestOrigin: AdRequestOrigin.LDGoogleAd,
      outPPID: selectDoNotUsePPID(state),
      doNotSell: selectDoNotSellMyData(state),
    };
    const { cacheKey } = await loadTrackedAd(request, outcome, handlers);
    const ad = findLoadedAd(cacheKey);
    return { cacheKey, customNative: ad && 'customNative' in ad ? ad.customNative : undefined };
  });
  useEffect(() => {
    if (canAsk) load().then(setLoaded, () => setHasFailed(true));
  }, [canAsk]);

  return { loaded, hasFailed };
}
