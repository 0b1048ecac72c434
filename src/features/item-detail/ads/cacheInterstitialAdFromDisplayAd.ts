import { getInterstitialAdCacheEntry, keepInterstitial } from '@/domain/ads/interstitial/interstitialCache';
import { buildAdRequest } from '@/domain/ads/manager/buildAdRequest';
import type { GoogleDisplayAd } from '@/domain/ads/manager/googleDisplayAd';
import { loadTrackedAd } from '@/domain/ads/manager/loadTrackedAd';
import { DisplayAdTypes } from '@/domain/ads/modules/adModules';
import { AdRequestOrigin } from '@/domain/ads/tracking/adTracking';
import type { createAdHandlers } from '@/domain/ads/tracking/createAdHandlers';
import { AdTileType } from '@/graphql/generated/schema';
import { selectDoNotSellMyData, selectDoNotUsePPID } from '@/state/slices/ads';
import { store } from '@/state/store';

/** Loads an ad that covers the screen before it is needed: nobody waits for it on their way back. */
export async function cacheInterstitialAdFromDisplayAd(
  googleDisplayAd: GoogleDisplayAd,
  handlers: ReturnType<typeof createAdHandlers>,
) {
  const { displayAdType, renderLocation } = googleDisplayAd;
  if (displayAdType !== DisplayAdTypes.Interstitial) throw new Error('Not an interstitial display ad!');
  if (!renderLocation) throw new Error('Missing renderLocation!');
  if (getInterstitialAdCacheEntry(renderLocation)) {
    throw new Error(`Interstitial already cached for ${renderLocation}!`);
  }
  const request = await buildAdRequest(googleDisplayAd);
  const state = store.getState();
  const payload = {
    trackableAd: { ...googleDisplayAd, tileType: AdTileType.GoogleDisplayTileAd },
    screenName: renderLocation,
    requestOrigin: AdRequestOrigin.LDGoogleAdProvider,
    outPPID: selectDoNotUsePPID(state),
    doNotSell: selectDoNotSellMyData(state),
  };
  const { cacheKey } = await loadTrackedAd(request, payload, handlers).catch((cause) => {
    throw new Error('Failed to load interstitial!', { cause });
  });
  return keepInterstitial(renderLocation, { cacheKey, googleDisplayAd });
}
