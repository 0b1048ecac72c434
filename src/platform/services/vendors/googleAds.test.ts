import { GAMInterstitialAd, MultiFormatAdRequest } from 'react-native-google-mobile-ads';
import type { AdManagerOptions, DisplayAdRequest } from '../adManager';
import { googleAds, holdGoogleAd } from './googleAds';

jest.mock('react-native-google-mobile-ads', () => ({
  AdEventType: { LOADED: 'loaded', ERROR: 'error' },
  AdFormat: { NATIVE: 'native', BANNER: 'banner' },
  GAMInterstitialAd: { createForAdRequest: jest.fn() },
  MobileAds: () => ({ initialize: async () => [] }),
  MultiFormatAdRequest: { create: jest.fn() },
  TestIds: { GAM_NATIVE: 'test-unit', GAM_INTERSTITIAL: 'test-interstitial' },
}));

const create = jest.mocked(MultiFormatAdRequest.create);
const createInterstitial = jest.mocked(GAMInterstitialAd.createForAdRequest);
const destroy = jest.fn();

const native = {
  format: 'native',
  adId: 'r1',
  ad: { headline: 'Sofas', body: 'New', callToAction: 'Shop', images: null },
  destroy,
};

const answer = (...ads: object[]) =>
  create.mockReturnValue({ load: async () => ({ ads, errors: [], responseInfo: null }) } as never);

const request: DisplayAdRequest = {
  adId: '1',
  adType: 'adloader',
  adUnitId: 'unit',
  neighboringContentUrls: [],
  customTargeting: {},
  formatIds: [],
  validAdSizes: [
    { width: 390, maxHeight: 50 },
    { width: 320, height: 50 },
  ],
  prebiddingConfigs: { tam: { tamAdSize: { slotUUID: 's' }, timeout: 1 } },
};
const options = { useTestConfiguration: false } as AdManagerOptions;

beforeEach(() => {
  jest.clearAllMocks();
  answer(native);
});

test.each([
  [true, { requestNonPersonalizedAdsOnly: true, networkExtras: { rdp: '1' } }],
  [false, { requestNonPersonalizedAdsOnly: false, networkExtras: undefined }],
])('each request tells whether data must not be sold: %s', async (doNotSell, said) => {
  await googleAds.configure({ ...options, doNotSell });
  const { ad, prebiddingErrors } = await googleAds.load(request);
  expect(create).toHaveBeenCalledWith({ adUnitId: 'unit', requestOptions: expect.objectContaining(said) });
  expect(ad).toMatchObject({ headline: 'Sofas', text: 'New', callToAction: 'Shop', imageUrl: '' });
  expect(prebiddingErrors).toEqual({ TAM: expect.any(String) });
});

test('a place takes drawn ads, banners of its size and the formats that it names', async () => {
  answer({ format: 'banner', adId: 'b1', size: { width: 320, height: 50 }, destroy });
  const { ad } = await googleAds.load({ ...request, formatIds: ['10'] });
  expect(create.mock.calls[0]?.[0].requestOptions).toMatchObject({
    formats: ['native', 'banner'],
    bannerSizes: [{ width: 320, height: 50 }],
    customNativeFormatIds: ['10'],
  });
  expect(ad).toEqual({ isDrawnByNetwork: true, responseId: 'b1' });
});

test('an ad that is all the app’s own says what it holds, and Google hears of sights and presses', async () => {
  const ad = {
    customFormatId: '10',
    assets: {
      formatId: { type: 'text', text: 'DirectSoldBanner' },
      businessLogoLink: { type: 'image', image: { url: 'https://logo.test', scale: 1 } },
    },
    recordImpression: jest.fn(),
    performClick: jest.fn(async () => undefined),
  };
  answer({ format: 'customNative', adId: 'c1', ad, destroy });
  const { ad: loaded } = await googleAds.load({ ...request, formatIds: ['10'] });
  expect(loaded).toMatchObject({
    customNative: { formatId: 'DirectSoldBanner', businessLogoLink: 'https://logo.test' },
  });
  googleAds.reportImpression(loaded);
  googleAds.reportClick(loaded, 'businessLogoLink');
  expect(ad.recordImpression).toHaveBeenCalledTimes(1);
  expect(ad.performClick).toHaveBeenCalledWith('businessLogoLink');
});

test.each([
  ['loaded', true],
  ['error', false],
])('an ad over the whole screen comes with the event "%s": %s', async (event, comes) => {
  const listeners = new Map<string, (payload?: Error) => void>();
  createInterstitial.mockReturnValue({
    addAdEventListener: (type: string, listener: () => void) => listeners.set(type, listener),
    load: () => listeners.get(event)?.(new Error('No fill')),
    destroy,
  } as never);
  const loading = googleAds.load({ ...request, adType: 'interstitial' }).then(
    ({ ad }) => ad,
    ({ message }) => message,
  );
  expect(await loading).toEqual(
    comes ? { isDrawnByNetwork: true, responseId: expect.any(String) } : 'No fill',
  );
  expect(destroy).toHaveBeenCalledTimes(comes ? 0 : 1);
});

test('no ad and ads that Google doesn’t have are failures', async () => {
  answer();
  await expect(googleAds.load(request)).rejects.toThrow('No ad');
  const search = { adId: '1', adType: 'search', adUnitId: 'unit', channel: 'c', query: 'q' } as const;
  await expect(googleAds.load({ ...search, templateId: 't', validAdSizes: [] })).rejects.toThrow('search');
});

test('an ad that the manager has forgotten stays until its view is gone', async () => {
  const { ad } = await googleAds.load(request);
  const letGo = holdGoogleAd('r1');
  googleAds.release(ad);
  expect(destroy).not.toHaveBeenCalled();
  letGo();
  expect(destroy).toHaveBeenCalledTimes(1);
});
