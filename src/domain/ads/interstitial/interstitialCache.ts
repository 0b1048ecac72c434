import { HOUR_MS } from '@/config/format/durations';
import { type AdCacheKey, findLoadedAd } from '@/platform/services/adManager';
import type { GoogleDisplayAd } from '../manager/googleDisplayAd';

interface CachedInterstitial {
  cacheKey: AdCacheKey;
  googleDisplayAd: GoogleDisplayAd;
  /** When the ad expires, in milliseconds since the epoch. */
  expirationTimestamp: number;
}

/** Interstitial ads by the place in the app where each would be shown. */
const interstitials = new Map<string, CachedInterstitial>();

export function getInterstitialAdCacheEntry(location: string): CachedInterstitial | undefined {
  const entry = interstitials.get(location);
  // Interstitial ads can be gone early: the manager forgets older ones when others are loaded.
  const isThere = entry && Date.now() < entry.expirationTimestamp && findLoadedAd(entry.cacheKey);
  return isThere ? entry : undefined;
}

export function keepInterstitial(
  location: string,
  ad: Omit<CachedInterstitial, 'expirationTimestamp'>,
): CachedInterstitial {
  const entry = { ...ad, expirationTimestamp: Date.now() + HOUR_MS };
  interstitials.set(location, entry);
  return entry;
}
