import { type DisplayAdRequest, findLoadedAd, LDGoogleAdManager } from './adManager';
import { playedAds } from './played/playedAds';

const ad = { headline: 'Sofas', text: '', callToAction: '', imageUrl: '', clickUrl: '' };
const load = jest.spyOn(playedAds, 'load');
const release = jest.spyOn(playedAds, 'release');

const request: DisplayAdRequest = {
  adId: '1',
  adType: 'adloader',
  adUnitId: 'unit',
  neighboringContentUrls: [],
  customTargeting: {},
  formatIds: [],
  validAdSizes: [],
  timeoutMS: 1000,
  prebiddingConfigs: {},
};

beforeEach(async () => {
  jest.useFakeTimers();
  await LDGoogleAdManager.clearCache();
  jest.clearAllMocks();
  load.mockResolvedValue({ ad });
});

test('an ad is given out again until three quarters of its hour are over', async () => {
  const ask = async () => (await LDGoogleAdManager.loadAd(request)).fromCache;
  expect(await ask()).toBe(false);
  jest.advanceTimersByTime(44 * 60_000);
  expect(await ask()).toBe(true);
  expect(release).not.toHaveBeenCalled();
  jest.advanceTimersByTime(60_000);
  expect(await ask()).toBe(false);
  expect(release).toHaveBeenCalledTimes(1);
});

test('nobody waits longer for an ad than its request says, and a late one is there for the next', async () => {
  load.mockReturnValue(new Promise((answer) => setTimeout(answer, 1500, { ad })));
  const outcome = expect(LDGoogleAdManager.loadAd(request)).rejects.toThrow('took too long');
  await jest.advanceTimersByTimeAsync(1000);
  await outcome;
  expect(findLoadedAd(request)).toBeUndefined();
  await jest.advanceTimersByTimeAsync(500);
  expect(findLoadedAd(request)).toBe(ad);
});
