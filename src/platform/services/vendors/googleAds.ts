import { MobileAds, NativeAd, TestIds } from 'react-native-google-mobile-ads';
import type { AdManagerOptions, AdNetwork, DisplayAdRequest, LoadedAd } from '../adManager';
import { startOnce } from '../startOnce';

const start = startOnce(() => MobileAds().initialize());

/** Ad options until people's choice is known: none of their data is sold. */
let options: Pick<AdManagerOptions, 'doNotSell' | 'useTestConfiguration'> = {
  doNotSell: true,
  useTestConfiguration: false,
};

interface Drawable {
  ad: NativeAd;
  views: number;
  isReleased: boolean;
}
const drawables = new Map<string, Drawable>();

/** Google keeps an ad until it hears that nobody needs it. */
function destroyUnused(responseId: string) {
  const drawable = drawables.get(responseId);
  if (!drawable?.isReleased || drawable.views > 0) return;
  drawables.delete(responseId);
  drawable.ad.destroy();
}

export const findNativeAd = (responseId: string) => drawables.get(responseId)?.ad;

/** Keeps an ad for as long as a view shows it; answers how to end that. */
export function holdNativeAd(responseId: string) {
  const drawable = drawables.get(responseId);
  if (drawable) drawable.views += 1;
  return () => {
    if (drawable) drawable.views -= 1;
    destroyUnused(responseId);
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

const toLoadedAd = ({ headline, body, callToAction, images, responseId }: NativeAd): LoadedAd => ({
  headline,
  text: body,
  callToAction,
  imageUrl: images?.[0]?.url ?? '',
  clickUrl: '',
  responseId,
});

/** Google's ads, drawn by the app. */
export const googleAds: AdNetwork = {
  async configure(next) {
    options = { ...options, ...next };
    await start();
    return {};
  },
  async load(request) {
    if (request.adType === 'search') throw new Error('Google has no search ads for this app');
    const { nimbus, tam } = request.prebiddingConfigs;
    const adUnitId = options.useTestConfiguration ? TestIds.NATIVE : request.adUnitId;
    const ad = await NativeAd.createForAdRequest(adUnitId, describe(request));
    drawables.set(ad.responseId, { ad, views: 0, isReleased: false });
    return {
      ad: toLoadedAd(ad),
      prebiddingErrors: {
        ...(nimbus && { nimbus: NOT_CONNECTED }),
        ...(tam && { TAM: NOT_CONNECTED }),
      },
    };
  },
  release(ad) {
    const drawable = 'responseId' in ad && ad.responseId ? drawables.get(ad.responseId) : undefined;
    if (!drawable) return;
    drawable.isReleased = true;
    destroyUnused(drawable.ad.responseId);
  },
  openAdInspector: () =>
    void MobileAds()
      .openAdInspector()
      .catch(() => undefined),
  openAdDebugMenu: (adUnitId) => MobileAds().openDebugMenu(adUnitId),
};
