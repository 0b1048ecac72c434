import { getWebsiteUrl } from '@/config/environment';
import { loadEnvironment } from '@/state/environment';
import { setDoNotSellMyData, setDoNotUsePPID } from '@/state/slices/ads';
import { NimbusVideoAdsOverrideState, setTestAdUnits } from '@/state/slices/adsDevSettings';
import { store } from '@/state/store';
import { googlePPIDVar } from './adState';
import { isNimbusVideoAd } from './bidding';
import { buildAdRequest } from './buildAdRequest';
import type { GoogleDisplayAd } from './googleDisplayAd';

const banner: GoogleDisplayAd = {
  ldAdId: 'ad-1',
  clientId: 'unit-1',
  adWidth: 320,
  adHeight: 50,
  displayAdType: 'banner',
  adaptive: null,
  additionalSizes: null,
  adExperimentId: null,
  adNetwork: 'google',
  adPage: null,
  adRequestId: null,
  adSettings: null,
  adTileType: null,
  channel: null,
  clickFeedbackUrl: null,
  contentUrl: null,
  neighboringContentUrls: null,
  customTargeting: null,
  errorDrawable: null,
  experimentDataHash: null,
  formatIds: null,
  impressionFeedbackUrl: null,
  personalizationProperties: null,
  prebidConfigs: null,
  renderLocation: null,
  searchId: null,
  searchQuery: null,
  templateId: null,
};

const noValues = {
  timeout: null,
  tamSlotUUID: null,
  liftoffPlacementIDs: null,
  nimbusPriceMapping: null,
  adPosition: null,
};

test('the person’s id goes out only while they allow it', async () => {
  const idSent = async () => {
    const request = await buildAdRequest(banner);
    return 'publisherProvidedID' in request ? request.publisherProvidedID : undefined;
  };
  expect(await idSent()).toBeUndefined();
  googlePPIDVar('hash');
  expect(await idSent()).toBe('hash');
  store.dispatch(setDoNotUsePPID(true));
  expect(await idSent()).toBeUndefined();
  store.dispatch(setDoNotUsePPID(false));
  store.dispatch(setDoNotSellMyData(true));
  expect(await idSent()).toBeUndefined();
  store.dispatch(setDoNotSellMyData(false));
});

test('the backend’s targeting counts more than the app’s, and the person’s most', async () => {
  const targetingOf = async (ad: Partial<GoogleDisplayAd>) => {
    const request = await buildAdRequest({ ...banner, ...ad }, { feedIndex: 7 });
    return 'customTargeting' in request ? request.customTargeting : {};
  };
  const position = (...values: string[]) => [{ key: 'position', values }];
  expect(await targetingOf({})).toMatchObject({ position: '7', contentUrlExp: 'true' });
  expect(await targetingOf({ contentUrl: getWebsiteUrl(loadEnvironment()) })).toMatchObject({
    contentUrlExp: 'false',
  });
  expect(await targetingOf({ customTargeting: position('a', 'b') })).toMatchObject({ position: 'a,b' });
  const both = { customTargeting: position('a'), personalizationProperties: position('c') };
  expect(await targetingOf(both)).toMatchObject({ position: 'c' });
});

test('an ad fits itself into its place, but not above the results', async () => {
  const ad = { ...banner, adaptive: true };
  expect(await buildAdRequest(ad, { adaptiveWidth: 380 })).toMatchObject({
    validAdSizes: [
      { width: 380, maxHeight: 50 },
      { width: 320, height: 50 },
    ],
  });
  expect(await buildAdRequest(ad, { adaptiveWidth: 380, anchoredBannerEnabled: true })).toMatchObject({
    validAdSizes: [{ width: 320, height: 50 }],
    customTargeting: { adaptiveBanners: 'false', anchorPosition: 'top' },
  });
});

test('bidders get their own settings, without what is no number', async () => {
  const prebidConfigs = [
    {
      key: 'nimbus',
      values: { ...noValues, nimbusPriceMapping: [[1, 'x', 2], null] as never, adPosition: 'home_top' },
    },
    { key: 'TAM', values: { ...noValues, timeout: 0, tamSlotUUID: 'slot' } },
  ];
  expect(await buildAdRequest({ ...banner, prebidConfigs })).toMatchObject({
    prebiddingConfigs: {
      nimbus: { priceMapping: [[1, 2]], useVideoAd: true },
      tam: { tamAdSize: { width: 320, height: 50, slotUUID: 'slot' }, timeout: 500 },
    },
  });
});

test.each([
  ['feed_3', 10, false],
  ['feed_2', 10, true],
  ['feed_1', 46, false],
  ['item_top', 0, true],
  [null, 0, false],
])('a video at %s, place %s of its list: %s', (position, feedIndex, isAllowed) => {
  expect(isNimbusVideoAd(position, feedIndex)).toBe(isAllowed);
  expect(isNimbusVideoAd(position, feedIndex, NimbusVideoAdsOverrideState.disabled)).toBe(false);
});

test('what can’t be asked for is refused, and developers can ask for something else', async () => {
  await expect(buildAdRequest({ ...banner, clientId: null })).rejects.toThrow('Invalid ad source!');
  await expect(buildAdRequest({ ...banner, displayAdType: 'search' })).rejects.toThrow('Invalid search ad!');
  store.dispatch(setTestAdUnits({ bannerAdUnitOverride: 'small', interstitialAdUnitOverride: 'whole' }));
  expect(await buildAdRequest(banner)).toMatchObject({ adUnitId: 'small' });
  expect(await buildAdRequest({ ...banner, displayAdType: 'interstitial' })).toMatchObject({
    adUnitId: 'whole',
    adType: 'interstitial',
  });
  store.dispatch(setTestAdUnits({ bannerAdUnitOverride: undefined, interstitialAdUnitOverride: undefined }));
});

test('developers ask for more forms of direct-sold ads than the backend names', async () => {
  store.dispatch(setTestAdUnits({ customNativeFormatIds: '20, 30' }));
  expect(await buildAdRequest({ ...banner, formatIds: ['10'] })).toMatchObject({
    formatIds: ['10', '20', '30'],
  });
  store.dispatch(setTestAdUnits({ customNativeFormatIds: undefined }));
});
