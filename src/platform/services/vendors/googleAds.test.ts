import { NativeAd } from 'react-native-google-mobile-ads';
import type { AdManagerOptions, DisplayAdRequest } from '../adManager';
import { googleAds, holdNativeAd } from './googleAds';

jest.mock('react-native-google-mobile-ads', () => ({
  MobileAds: () => ({ initialize: async () => [] }),
  NativeAd: { createForAdRequest: jest.fn() },
  TestIds: { NATIVE: 'test-unit' },
}));

const create = jest.mocked(NativeAd.createForAdRequest);
const destroy = jest.fn();
const nativeAd = {
  responseId: 'r1',
  headline: 'Sofas',
  body: 'New',
  callToAction: 'Shop',
  images: null,
  destroy,
};

const request: DisplayAdRequest = {
  adId: '1',
  adType: 'adloader',
  adUnitId: 'unit',
  neighboringContentUrls: [],
  customTargeting: {},
  formatIds: [],
  validAdSizes: [],
  prebiddingConfigs: { tam: { tamAdSize: { slotUUID: 's' }, timeout: 1 } },
};
const options = { useTestConfiguration: false } as AdManagerOptions;

beforeEach(() => {
  jest.clearAllMocks();
  create.mockResolvedValue(nativeAd as never);
});

test.each([
  [true, { requestNonPersonalizedAdsOnly: true, networkExtras: { rdp: '1' } }],
  [false, { requestNonPersonalizedAdsOnly: false, networkExtras: undefined }],
])('each request tells whether data must not be sold: %s', async (doNotSell, said) => {
  await googleAds.configure({ ...options, doNotSell });
  const { ad, prebiddingErrors } = await googleAds.load(request);
  expect(create).toHaveBeenCalledWith('unit', expect.objectContaining(said));
  expect(ad).toMatchObject({ headline: 'Sofas', text: 'New', callToAction: 'Shop', imageUrl: '' });
  expect(prebiddingErrors).toEqual({ TAM: expect.any(String) });
});

test('no ad and ads that Google doesn’t have are failures', async () => {
  create.mockRejectedValueOnce(new Error('No fill'));
  await expect(googleAds.load(request)).rejects.toThrow('No fill');
  const search = { adId: '1', adType: 'search', adUnitId: 'unit', channel: 'c', query: 'q' } as const;
  await expect(googleAds.load({ ...search, templateId: 't', validAdSizes: [] })).rejects.toThrow('search');
});

test('an ad that the manager has forgotten stays until its view is gone', async () => {
  const { ad } = await googleAds.load(request);
  const letGo = holdNativeAd('r1');
  googleAds.release(ad);
  expect(destroy).not.toHaveBeenCalled();
  letGo();
  expect(destroy).toHaveBeenCalledTimes(1);
});
