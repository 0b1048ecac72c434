import { createListeners } from '../createListeners';
import { absentService } from './absentService';
import { connectionTo } from './connectionTo';
import { phoneServices } from './phoneServices';
import { playedAds } from './played/playedAds';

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

/** The key under which the manager keeps a loaded ad until a view draws it. */
export interface AdCacheKey {
  adUnitId: string;
  adId: string;
}

export interface AdLoadResult {
  cacheKey: AdCacheKey;
  fromCache: boolean;
  /** Prebidding errors by bidder. */
  prebiddingErrors?: Readonly<Record<string, string>>;
  totalTimeMS: number;
}

/** An ad that the app draws for its network, or the named fields of one that is all its own. */
export type LoadedAd =
  | {
      headline: string;
      text: string;
      callToAction: string;
      imageUrl: string;
      clickUrl: string;
      /** What the network counts sights and presses by. */
      responseId?: string;
    }
  | { customNative: Readonly<Record<string, string>> };

export interface AdNetwork {
  configure(options?: AdManagerOptions): Promise<AdManagerState>;
  /** Rejects when there is no ad. */
  load(request: AdRequest): Promise<{ ad: LoadedAd; prebiddingErrors?: AdLoadResult['prebiddingErrors'] }>;
  /** Releases an ad that nobody will draw anew. */
  release(ad: LoadedAd): void;
  /** Shows developers which ads were asked for, and why one didn't come. */
  openAdInspector(loaded: readonly string[]): void;
  /** Google's own menu for one ad unit. */
  openAdDebugMenu(adUnitId: string): void;
}

const noNetwork = absentService('An ad network');
const absentAds: AdNetwork = {
  configure: noNetwork,
  load: noNetwork,
  release: () => undefined,
  openAdInspector: () => undefined,
  openAdDebugMenu: () => undefined,
};

const ads = phoneServices.ads ?? (connectionTo('googleAds') === 'none' ? absentAds : playedAds);

const events = createListeners<[name: string, body: unknown]>();
const cache = new Map<string, LoadedAd>();
let cacheSize = 12;

const keyOf = ({ adUnitId, adId }: AdCacheKey) => `${adUnitId}|${adId}`;

function keep(key: string, ad: LoadedAd) {
  cache.set(key, ad);
  const [oldest] = cache;
  if (cache.size <= cacheSize || !oldest) return;
  cache.delete(oldest[0]);
  ads.release(oldest[1]);
}

async function loadAd(request: AdRequest): Promise<AdLoadResult> {
  const { adUnitId, adId } = request;
  const cacheKey = { adUnitId, adId };
  const start = Date.now();
  const fromCache = cache.has(keyOf(cacheKey));
  const answer = fromCache ? undefined : await ads.load(request);
  if (answer) keep(keyOf(cacheKey), answer.ad);
  const { prebiddingErrors } = answer ?? {};
  return { cacheKey, fromCache, prebiddingErrors, totalTimeMS: Date.now() - start };
}

/** Loads ads from the ad networks and keeps them until they are drawn. */
export const LDGoogleAdManager = {
  async configure(options?: AdManagerOptions): Promise<AdManagerState> {
    cacheSize = options?.cacheSize ?? cacheSize;
    return ads.configure(options);
  },
  async clearCache(): Promise<void> {
    for (const ad of cache.values()) ads.release(ad);
    cache.clear();
  },
  loadAd,
  openAdInspector: (): void => {
    const units = [...cache.keys()].map((key) => key.replace('|', ': '));
    ads.openAdInspector(units);
    events.tell('adInspectorOpened', units);
  },
  openAdDebugMenu: ads.openAdDebugMenu,
  onEvent: events.add,
};

/** For the view that draws the ad. */
export const findLoadedAd = (cacheKey: AdCacheKey): LoadedAd | undefined => cache.get(keyOf(cacheKey));
