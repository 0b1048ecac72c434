import { HOUR_MS } from '@/config/format/durations';
import { type AdCacheKey, findLoadedAd } from '@/platform/services/adManager';
import type { GoogleDisplayAd } from '../manager/googleDisplayAd';

interface CachedInterstitial {
  cacheKey: AdCacheKey;
  googleDisplayAd: GoogleDisplayAd;
  /** Milliseconds since the epoch. */
  expirationTimestamp: number;
}

/** By the place in the app where each would be shown. */
const interstitials = new Map<string, CachedInterstitial>();

export function getInterstitialAdCacheEntry(location: string): CachedInterstitial | undefined {
  const entry = interstitials.get(location);
  // The manager forgets older ads when others are loaded.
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
