import { messageOf } from '@/data/errors/messageOf';
import { type AdLoadResult, type AdRequest, LDGoogleAdManager } from '@/platform/services/adManager';
import type { AdLoadPayload } from '../tracking/adTracking';
import type { createAdHandlers } from '../tracking/createAdHandlers';

type Handlers = Pick<
  ReturnType<typeof createAdHandlers>,
  'handleAdLoadedTracking' | 'handleAdFailedToLoadTracking'
>;

/** Asks the ad networks, and tells the analytics what came of it. The answer doesn't wait for them. */
export function loadTrackedAd(
  request: AdRequest,
  payload: AdLoadPayload,
  { handleAdLoadedTracking, handleAdFailedToLoadTracking }: Handlers,
): Promise<AdLoadResult> {
  const loading = LDGoogleAdManager.loadAd(request);
  loading
    .then(({ fromCache, prebiddingErrors, totalTimeMS }) =>
      handleAdLoadedTracking({ ...payload, fromCache, prebiddingErrors, totalTimeMS }),
    )
    .catch((error) => handleAdFailedToLoadTracking(payload, messageOf(error)));
  return loading;
}
