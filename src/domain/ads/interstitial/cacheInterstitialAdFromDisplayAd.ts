import { AdTileType } from '@/graphql/generated/schema';
import { selectDoNotSellMyData, selectDoNotUsePPID } from '@/state/slices/ads';
import { store } from '@/state/store';
import { buildAdRequest } from '../manager/buildAdRequest';
import type { GoogleDisplayAd } from '../manager/googleDisplayAd';
import { loadTrackedAd } from '../manager/loadTrackedAd';
import { DisplayAdTypes } from '../modules/adModules';
import { AdRequestOrigin } from '../tracking/adTracking';
import type { createAdHandlers } from '../tracking/createAdHandlers';
import { getInterstitialAdCacheEntry, keepInterstitial } from './interstitialCache';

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
