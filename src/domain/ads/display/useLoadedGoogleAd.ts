import { useEffect, useEffectEvent, useState } from 'react';
import { type AdCacheKey, findLoadedAd, type LoadedAd } from '@/platform/services/adManager';
import { selectDoNotSellMyData, selectDoNotUsePPID } from '@/state/slices/ads';
import { store } from '@/state/store';
import { type AdRequestOptions, buildAdRequest } from '../manager/buildAdRequest';
import type { GoogleDisplayAd } from '../manager/googleDisplayAd';
import { loadTrackedAd } from '../manager/loadTrackedAd';
import { AdRequestOrigin, type AdTrackingPayload } from '../tracking/adTracking';
import { useAdImpressionHandlers } from '../tracking/useAdImpressionHandlers';

/** What becomes of an ad, for callers that want to know. */
export interface GoogleAdEvents {
  onAdLoaded?: () => void;
  onAdFailedToLoad?: (error: unknown) => void;
  /** The advertiser's page couldn't be opened. */
  onAdFailedToShow?: () => void;
  onAdClicked?: () => void;
  /** The ad is on screen, for the first time. */
  onImpressionRecorded?: () => void;
  /** Nobody could be told that the ad has been seen. */
  onImpressionError?: (error: unknown) => void;
  onNativeAdVisibilityChange?: (isVisible: boolean) => void;
}

interface LoadedGoogleAd {
  cacheKey: AdCacheKey;
  ad?: LoadedAd;
}

/** Asks the ad networks once, as soon as `canAsk` is true. */
export function useLoadedGoogleAd(
  source: GoogleDisplayAd,
  payload: AdTrackingPayload,
  options: AdRequestOptions,
  canAsk: boolean,
  { onAdLoaded, onAdFailedToLoad }: Pick<GoogleAdEvents, 'onAdLoaded' | 'onAdFailedToLoad'>,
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
    return { cacheKey, ad: findLoadedAd(cacheKey) };
  });
  const succeed = useEffectEvent((ad: LoadedGoogleAd) => {
    setLoaded(ad);
    onAdLoaded?.();
  });
  const fail = useEffectEvent((error: unknown) => {
    setHasFailed(true);
    onAdFailedToLoad?.(error);
  });
  useEffect(() => {
    if (canAsk) load().then(succeed, fail);
  }, [canAsk]);

  return { loaded, hasFailed };
}
