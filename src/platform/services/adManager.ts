import { Alert } from '../alert';
import { Config } from '../buildConfig';
import { createListeners } from '../createListeners';
import { http } from '../http';
import { record } from './recorder';

type AdSize =
  | { width: number; height: number }
  /** A banner that fits the width it gets. */
  | { width: number; maxHeight: number };

export interface AdManagerOptions {
  cacheSize: number;
  /** The share of an ad's life after which the manager no longer gives it out. */
  requestExpirationThreshold: number;
  useTestConfiguration: boolean;
  amazonTAMKey?: string;
  doNotSell: boolean;
  liveRamp?: { configId?: string; email: string };
  nimbus: { publisherKey?: string; apiKey?: string; metaAppId?: string; metaOnly: boolean };
}

interface AdManagerState {
  nimbusLiveramp?: { initialized: boolean; error?: string };
  timeout?: number;
}

export interface NimbusConfig {
  position?: string;
  priceMapping?: number[][];
  timeout?: number;
  useVideoAd: boolean;
}

export interface TAMConfig {
  tamAdSize: { slotUUID: string } & ({ width?: number; height?: number } | { custom: 'interstitial' });
  timeout: number;
}

export interface DisplayAdRequest {
  adId: string;
  adType: 'adloader' | 'interstitial';
  adUnitId: string;
  contentUrl?: string;
  neighboringContentUrls: readonly string[];
  customTargeting: Readonly<Record<string, string>>;
  formatIds: readonly string[];
  publisherProvidedID?: string;
  validAdSizes: readonly AdSize[];
  timeoutMS?: number;
  prebiddingConfigs: { nimbus?: NimbusConfig; tam?: TAMConfig };
}

export interface SearchAdRequest {
  adId: string;
  adType: 'search';
  adUnitId: string;
  adPage?: number;
  channel: string;
  query: string;
  templateId: string;
  validAdSizes: readonly AdSize[];
}

export type AdRequest = DisplayAdRequest | SearchAdRequest;

/** Under which the manager keeps a loaded ad until a view draws it. */
export interface AdCacheKey {
  adUnitId: string;
  adId: string;
}

export interface AdLoadResult {
  cacheKey: AdCacheKey;
  fromCache: boolean;
  /** By bidder. */
  prebiddingErrors?: Readonly<Record<string, string>>;
  totalTimeMS: number;
}

/** An ad that the network draws, or the named fields of one that the app draws itself. */
export type LoadedAd =
  | { headline: string; text: string; callToAction: string; imageUrl: string; clickUrl: string }
  | { customNative: Readonly<Record<string, string>> };

const events = createListeners<[name: string, body: unknown]>();
const cache = new Map<string, LoadedAd>();
let cacheSize = 12;

const keyOf = ({ adUnitId, adId }: AdCacheKey) => `${adUnitId}|${adId}`;

function keep(key: string, ad: LoadedAd) {
  cache.set(key, ad);
  const [oldest] = cache.keys();
  if (cache.size > cacheSize && oldest !== undefined) cache.delete(oldest);
}

async function loadAd(request: AdRequest): Promise<AdLoadResult> {
  const { adUnitId, adId } = request;
  const cacheKey = { adUnitId, adId };
  const start = Date.now();
  record('adManager', 'loadAd', request);
  const fromCache = cache.has(keyOf(cacheKey));
  if (!fromCache) {
    if (!Config.LOCAL_BACKEND_URL) throw new Error('No ad network is connected');
    const address = `${Config.LOCAL_BACKEND_URL}/ads/creatives/${encodeURIComponent(adUnitId)}`;
    const { data } = await http.get(address, {
      timeout: ('timeoutMS' in request && request.timeoutMS) || undefined,
    });
    keep(keyOf(cacheKey), data as LoadedAd);
  }
  return { cacheKey, fromCache, totalTimeMS: Date.now() - start };
}

/**
 * Loads ads from the ad networks and keeps them until they are drawn. No network's package is part of this build: the
 * local backend plays them all, and without it there are no ads.
 */
export const LDGoogleAdManager = {
  async configure(options?: AdManagerOptions): Promise<AdManagerState> {
    record('adManager', 'configure', options);
    cacheSize = options?.cacheSize ?? cacheSize;
    return { nimbusLiveramp: { initialized: options?.liveRamp !== undefined } };
  },
  async clearCache(): Promise<void> {
    cache.clear();
  },
  loadAd,
  /** Shows developers which ads were asked for, and why one didn't come. */
  openAdInspector: (): void => {
    const units = [...cache.keys()].map((key) => key.replace('|', ': '));
    Alert.alert('Ad inspector', units.join('\n') || 'No ad has been loaded yet.');
    events.tell('adInspectorOpened', units);
  },
  /** Google's own menu for one ad unit. */
  openAdDebugMenu: (adUnitId: string): void => {
    Alert.alert('Ad unit', adUnitId);
  },
  onEvent: events.add,
};

/** For the view that draws the ad. */
export const findLoadedAd = (cacheKey: AdCacheKey): LoadedAd | undefined => cache.get(keyOf(cacheKey));
