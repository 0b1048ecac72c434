import {
  AdEventType,
  AdFormat,
  type CustomNativeAd,
  GAMInterstitialAd,
  MobileAds,
  type MultiFormatAdHandle,
  MultiFormatAdRequest,
  type MultiFormatAdRequestOptions,
  type MultiFormatCustomNativeAdHandle,
  TestIds,
} from 'react-native-google-mobile-ads';
import type { AdManagerOptions, AdNetwork, DisplayAdRequest, LoadedAd } from '../adManager';
import { startOnce } from '../startOnce';

const start = startOnce(() => MobileAds().initialize());

/** Ad options until people's choice is known: none of their data is sold. */
let options: Pick<AdManagerOptions, 'doNotSell' | 'useTestConfiguration'> = {
  doNotSell: true,
  useTestConfiguration: false,
};

/** An ad that covers the screen, in the form of the others. */
interface Interstitial {
  format: 'interstitial';
  adId: string;
  ad: GAMInterstitialAd;
  destroy: () => void;
}

type GoogleAd = MultiFormatAdHandle | MultiFormatCustomNativeAdHandle | Interstitial;

const kept = new Map<string, { ad: GoogleAd; views: number; isReleased: boolean }>();

/** Google keeps an ad until it hears that nobody needs it. */
function destroyUnused(id: string) {
  const entry = kept.get(id);
  if (!entry?.isReleased || entry.views > 0) return;
  kept.delete(id);
  entry.ad.destroy();
}

export const findGoogleAd = (id: string) => kept.get(id)?.ad;

/** Keeps an ad for as long as a view shows it; answers how to end that. */
export function holdGoogleAd(id: string) {
  const entry = kept.get(id);
  if (entry) entry.views += 1;
  return () => {
    if (entry) entry.views -= 1;
    destroyUnused(id);
  };
}

const describe = (request: DisplayAdRequest) => ({
  contentUrl: request.contentUrl,
  neighboringContentUrls: [...request.neighboringContentUrls],
  customTargeting: { ...request.customTargeting },
  publisherProvidedId: request.publisherProvidedID,
  requestNonPersonalizedAdsOnly: options.doNotSell,
  // Google's word for "do not sell", which it passes on to the networks behind it.
  networkExtras: options.doNotSell ? { rdp: '1' } : undefined,
});

const NOT_CONNECTED = 'Not connected in this build';

/** The formats that may stand between other things: whichever pays best comes. */
async function loadInline(adUnitId: string, request: DisplayAdRequest): Promise<GoogleAd> {
  const requestOptions: MultiFormatAdRequestOptions = {
    ...describe(request),
    adServer: 'ad-manager',
    formats: [AdFormat.NATIVE, AdFormat.BANNER],
    // Such a request takes no adaptive size. One with a height always comes along.
    bannerSizes: request.validAdSizes.flatMap((size) => ('height' in size ? [size] : [])),
  };
  const customNativeFormatIds = [...request.formatIds];
  const { ads, errors } = await (customNativeFormatIds.length > 0
    ? MultiFormatAdRequest.create({ adUnitId, requestOptions: { ...requestOptions, customNativeFormatIds } })
    : MultiFormatAdRequest.create({ adUnitId, requestOptions })
  ).load();
  if (!ads[0]) throw errors[0] ?? new Error('No ad');
  return ads[0];
}

let interstitials = 0;

async function loadInterstitial(adUnitId: string, request: DisplayAdRequest): Promise<GoogleAd> {
  const ad = GAMInterstitialAd.createForAdRequest(adUnitId, describe(request));
  const destroy = () => ad.destroy();
  try {
    await new Promise<void>((resolve, reject) => {
      ad.addAdEventListener(AdEventType.LOADED, () => resolve());
      ad.addAdEventListener(AdEventType.ERROR, reject);
      ad.load();
    });
  } catch (error) {
    destroy();
    throw error;
  }
  interstitials += 1;
  return { format: 'interstitial', adId: `interstitial ${interstitials}`, ad, destroy };
}

/** The fields of an ad that is all the app's own. One named `formatId` says which of the app's views is meant. */
const readFields = ({ customFormatId, assets }: CustomNativeAd) => ({
  formatId: customFormatId,
  ...Object.fromEntries(
    Object.entries(assets).map(([name, asset]) => [
      name,
      asset.type === 'text' ? asset.text : asset.image.url,
    ]),
  ),
});

function toLoadedAd(ad: GoogleAd): LoadedAd {
  const responseId = ad.adId;
  if (ad.format === 'customNative') return { customNative: readFields(ad.ad), responseId };
  if (ad.format !== AdFormat.NATIVE) return { isDrawnByNetwork: true, responseId };
  const { headline, body, callToAction, images } = ad.ad;
  return { headline, text: body, callToAction, imageUrl: images?.[0]?.url ?? '', clickUrl: '', responseId };
}

const findCustomNative = ({ responseId = '' }: LoadedAd) => {
  const ad = findGoogleAd(responseId);
  return ad?.format === 'customNative' ? ad.ad : undefined;
};

/** Google's ads. */
export const googleAds: AdNetwork = {
  async configure(next) {
    options = { ...options, ...next };
    await start();
    return {};
  },
  async load(request) {
    if (request.adType === 'search') throw new Error('Google has no search ads for this app');
    const { nimbus, tam } = request.prebiddingConfigs;
    const isInterstitial = request.adType === 'interstitial';
    const testUnit = isInterstitial ? TestIds.GAM_INTERSTITIAL : TestIds.GAM_NATIVE;
    const adUnitId = options.useTestConfiguration ? testUnit : request.adUnitId;
    const ad = await (isInterstitial ? loadInterstitial : loadInline)(adUnitId, request);
    kept.set(ad.adId, { ad, views: 0, isReleased: false });
    return {
      ad: toLoadedAd(ad),
      prebiddingErrors: {
        ...(nimbus && { nimbus: NOT_CONNECTED }),
        ...(tam && { TAM: NOT_CONNECTED }),
      },
    };
  },
  release({ responseId = '' }) {
    const entry = kept.get(responseId);
    if (!entry) return;
    entry.isReleased = true;
    destroyUnused(responseId);
  },
  reportImpression: (ad) => findCustomNative(ad)?.recordImpression(),
  reportClick: (ad, asset) =>
    void findCustomNative(ad)
      ?.performClick(asset)
      .catch(() => undefined),
  openAdInspector: () =>
    void MobileAds()
      .openAdInspector()
      .catch(() => undefined),
  openAdDebugMenu: (adUnitId) => MobileAds().openDebugMenu(adUnitId),
};
