import { getWebsiteUrl } from '@/config/environment';
import type { AdRequest, DisplayAdRequest, SearchAdRequest } from '@/platform/services/adManager';
import { loadEnvironment } from '@/state/environment';
import { selectDoNotSellMyData, selectDoNotUsePPID } from '@/state/slices/ads';
import { selectAdsDevSettings } from '@/state/slices/adsDevSettings';
import { store } from '@/state/store';
import { DisplayAdTypes } from '../modules/adModules';
import { GooglePredefinedAdSize } from './adSizes';
import { googlePPIDVar, NO_PPID } from './adState';
import { getNimbusConfig, getTAMConfig, isNimbusVideoAd } from './bidding';
import type { GoogleDisplayAd } from './googleDisplayAd';
import { liveRampVar } from './liveRampVar';

const BANNER = GooglePredefinedAdSize.GADADSIZEBANNER.value;
const MEDIUM_RECTANGLE = GooglePredefinedAdSize.GADADSIZEMEDIUMRECTANGLE.value;
const FLUID = GooglePredefinedAdSize.GADADSIZEFLUID.value;

export interface AdRequestOptions {
  /** The room that the ad has, for ads that fit themselves into it. */
  adaptiveWidth?: number;
  /** Anchored ads stay above the results while they are scrolled. */
  anchoredBannerEnabled?: boolean;
  feedIndex?: number;
}

/** The PPID by which Google may know the person, unless they have forbidden it. */
function allowedPPID(): string | undefined {
  const state = store.getState();
  const ppid = googlePPIDVar();
  const isForbidden = selectDoNotSellMyData(state) || selectDoNotUsePPID(state);
  return isForbidden || ppid === NO_PPID ? undefined : ppid;
}

/** Turns what the backend says about an ad into a question to the ad networks, with what the person allows now. */
export async function buildAdRequest(
  ad: GoogleDisplayAd,
  options: AdRequestOptions = {},
): Promise<AdRequest> {
  const adUnitId = chooseAdUnit(ad);
  if (!adUnitId) throw new Error('Invalid ad source!');
  const common = { adId: ad.ldAdId ?? '', adUnitId };
  return ad.displayAdType === DisplayAdTypes.Search
    ? { ...common, ...describeSearch(ad) }
    : { ...common, ...describeDisplay(ad, options) };
}

function chooseAdUnit({ clientId, adHeight, displayAdType }: GoogleDisplayAd) {
  const { adsTestPayload } = selectAdsDevSettings(store.getState());
  if (!clientId) return undefined;
  return (
    (displayAdType === DisplayAdTypes.Interstitial && adsTestPayload.interstitialAdUnitOverride) ||
    (adHeight === MEDIUM_RECTANGLE.height && adsTestPayload.mrecAdUnitOverride) ||
    (adHeight === BANNER.height && adsTestPayload.bannerAdUnitOverride) ||
    adsTestPayload.errorAdUnit ||
    clientId
  );
}

function describeSearch({
  adPage,
  channel,
  searchQuery,
  templateId,
}: GoogleDisplayAd): Omit<SearchAdRequest, 'adId' | 'adUnitId'> {
  if (!searchQuery || !templateId || !channel) throw new Error('Invalid search ad!');
  const page = adPage ? { adPage } : {};
  return { adType: 'search', ...page, channel, query: searchQuery, templateId, validAdSizes: [FLUID] };
}

function describeDisplay(
  ad: GoogleDisplayAd,
  options: AdRequestOptions,
): Omit<DisplayAdRequest, 'adId' | 'adUnitId'> {
  const { adsTestPayload, disableNimbus, disableAmazon, overrideNimbusVideoAds } = selectAdsDevSettings(
    store.getState(),
  );
  const isVideo = (position: string | null | undefined) =>
    isNimbusVideoAd(position, options.feedIndex, overrideNimbusVideoAds);
  return {
    adType: ad.displayAdType === DisplayAdTypes.Interstitial ? 'interstitial' : 'adloader',
    contentUrl: ad.contentUrl ?? undefined,
    neighboringContentUrls: ad.neighboringContentUrls ?? [],
    customTargeting: targetingOf(ad, options),
    formatIds: [...(ad.formatIds ?? []), ...(adsTestPayload.customNativeFormatIds?.match(/[^\s,]+/g) ?? [])],
    publisherProvidedID: allowedPPID(),
    validAdSizes: sizesOf(ad, options),
    timeoutMS: ad.adSettings?.timeout || undefined,
    prebiddingConfigs: {
      nimbus: disableNimbus ? undefined : getNimbusConfig(ad.prebidConfigs, isVideo),
      tam: disableAmazon ? undefined : getTAMConfig(ad),
    },
  };
}

/** Ad targeting: what advertisers can aim at. The backend's own words count more than the app's. */
function targetingOf(ad: GoogleDisplayAd, { anchoredBannerEnabled, feedIndex }: AdRequestOptions) {
  const own = {
    adaptiveBanners: String(Boolean(ad.adaptive && !anchoredBannerEnabled)),
    contentUrlExp: String(ad.contentUrl !== getWebsiteUrl(loadEnvironment())),
    experimentmodel: ad.adExperimentId,
    position: feedIndex === undefined ? undefined : String(feedIndex),
    renderLocation: ad.renderLocation,
    anchorPosition: anchoredBannerEnabled ? 'top' : undefined,
    liveRampConfigured: String(liveRampVar()?.shouldConfigure === true),
  };
  const known = Object.entries(own).flatMap(([key, value]) => (value ? [[key, value] as const] : []));
  const given = [...(ad.customTargeting ?? []), ...(ad.personalizationProperties ?? [])];
  return Object.fromEntries([
    ...known,
    ...given.map(({ key, values }) => [key, (values ?? []).join(',')] as const),
  ]);
}

function sizesOf(
  { adaptive, adWidth, adHeight }: GoogleDisplayAd,
  { adaptiveWidth, anchoredBannerEnabled }: AdRequestOptions,
): DisplayAdRequest['validAdSizes'] {
  const hasHeight = adHeight === MEDIUM_RECTANGLE.height;
  if (adaptive && !anchoredBannerEnabled) {
    const fitting = { width: adaptiveWidth ?? adWidth ?? BANNER.width, maxHeight: adHeight ?? BANNER.height };
    return [fitting, hasHeight ? MEDIUM_RECTANGLE : BANNER];
  }
  return [hasHeight && adWidth === MEDIUM_RECTANGLE.width ? MEDIUM_RECTANGLE : BANNER];
}
