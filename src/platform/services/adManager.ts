import { createListeners } from '../createListeners';
import { withinTime } from '../withinTime';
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

/** An ad that the app draws for its network. */
export interface DrawnAd {
  headline: string;
  text: string;
  callToAction: string;
  imageUrl: string;
  clickUrl: string;
}

export type LoadedAd = (
  | DrawnAd
  /** The named fields of an ad that is all the app's own. */
  | { customNative: Readonly<Record<string, string>> }
  /** A banner, or an ad that covers the screen. */
  | { isDrawnByNetwork: true }
) & {
  /** What the network knows the ad by. */
  responseId?: string;
};

export interface AdNetwork {
  configure(options?: AdManagerOptions): Promise<AdManagerState>;
  /** Rejects when there is no ad. */
  load(request: AdRequest): Promise<{ ad: LoadedAd; prebiddingErrors?: AdLoadResult['prebiddingErrors'] }>;
  /** Releases an ad that nobody will draw anew. */
  release(ad: LoadedAd): void;
  /** Tells the network that one of the app's own ads is seen; of others it knows by itself. */
  reportImpression(ad: LoadedAd): void;
  reportClick(ad: LoadedAd, asset: string): void;
  /** Shows developers which ads were asked for, and why one didn't come. */
  openAdInspector(loaded: readonly string[]): void;
  /** Google's own menu for one ad unit. */
  openAdDebugMenu(adUnitId: string): void;
}

/** Ad networks pay for an ad that is shown within an hour. */
const AD_LIFE = 3_600_000;

const noNetwork = absentService('An ad network');
const absentAds: AdNetwork = {
  configure: noNetwork,
  load: noNetwork,
  release: () => undefined,
  reportImpression: () => undefined,
  reportClick: () => undefined,
  openAdInspector: () => undefined,
  openAdDebugMenu: () => undefined,
};

const ads = phoneServices.ads ?? (connectionTo('googleAds') === 'none' ? absentAds : playedAds);

const events = createListeners<[name: string, body: unknown]>();
const cache = new Map<string, { ad: LoadedAd; loadedAt: number }>();
let cacheSize = 12;
let expirationThreshold = 0.75;

const keyOf = ({ adUnitId, adId }: AdCacheKey) => `${adUnitId}|${adId}`;

function forget(key: string) {
  const kept = cache.get(key);
  cache.delete(key);
  if (kept) ads.release(kept.ad);
}

function keep(key: string, ad: LoadedAd) {
  forget(key);
  cache.set(key, { ad, loadedAt: Date.now() });
  const [oldest] = cache.keys();
  if (cache.size > cacheSize && oldest !== undefined) forget(oldest);
}

/** Whether an ad is kept that its network still counts when it is shown now. */
function hasFresh(key: string) {
  const { loadedAt = 0 } = cache.get(key) ?? {};
  return Date.now() - loadedAt < expirationThreshold * AD_LIFE;
}

/** An ad that comes too late is kept for the next who asks for it. */
async function loadInTime(request: AdRequest, key: string) {
  const loading = ads.load(request).then(({ ad, prebiddingErrors }) => {
    keep(key, ad);
    return { prebiddingErrors };
  });
  const limit = 'timeoutMS' in request ? request.timeoutMS : undefined;
  return limit ? withinTime(loading, limit) : loading;
}

async function loadAd(request: AdRequest): Promise<AdLoadResult> {
  const { adUnitId, adId } = request;
  const cacheKey = { adUnitId, adId };
  const start = Date.now();
  const fromCache = hasFresh(keyOf(cacheKey));
  const { prebiddingErrors } = fromCache ? {} : await loadInTime(request, keyOf(cacheKey));
  return { cacheKey, fromCache, prebiddingErrors, totalTimeMS: Date.now() - start };
}

/** Loads ads from the ad networks and keeps them until they are drawn. */
export const LDGoogleAdManager = {
  async configure(options?: AdManagerOptions): Promise<AdManagerState> {
    cacheSize = options?.cacheSize ?? cacheSize;
    expirationThreshold = options?.requestExpirationThreshold ?? expirationThreshold;
    return ads.configure(options);
  },
  async clearCache(): Promise<void> {
    for (const key of [...cache.keys()]) forget(key);
  },
  loadAd,
  openAdInspector: (): void => {
    const units = [...cache.keys()].map((key) => key.replace('|', ': '));
    ads.openAdInspector(units);
    events.tell('adInspectorOpened', units);
  },
  reportImpression: ads.reportImpression,
  reportClick: ads.reportClick,
  openAdDebugMenu: ads.openAdDebugMenu,
  onEvent: events.add,
};

/** For the view that draws the ad. */
export const findLoadedAd = (cacheKey: AdCacheKey): LoadedAd | undefined => cache.get(keyOf(cacheKey))?.ad;
