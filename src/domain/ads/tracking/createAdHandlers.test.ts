import { AdTileType } from '@/graphql/generated/schema';
import { callPixel } from '@/platform/network/pixel';
import { afterPaint } from '@/platform/screen/afterPaint';
import { createAdRegistry } from '../adRegistry';
import { createAdHandlers } from './createAdHandlers';

jest.mock('@/platform/network/pixel', () => ({ callPixel: jest.fn() }));
const call = jest.mocked(callPixel);

const log = jest.fn();
const settled = () =>
  new Promise<void>((resolve) => {
    afterPaint(() => setTimeout(resolve));
  });
const called = () => call.mock.calls.map(([url]) => url);
const events = () => log.mock.calls.map(([, , event]) => event);

let handlers: ReturnType<typeof createAdHandlers>;

beforeEach(() => {
  jest.clearAllMocks();
  call.mockResolvedValue();
  handlers = createAdHandlers(createAdRegistry(), log);
});

const see = async (trackableAd: object) => {
  handlers.handleViewableAdImpressionTracking({ trackableAd, screenName: 'Browse' });
  await settled();
};

const SEEN = 'https://ads.test/seen';
const viewable = { ldAdId: '1', viewableImpressionUrls: [SEEN] };

test('an advertiser hears of an impression once, and again only if the first call was lost', async () => {
  call.mockRejectedValueOnce(new Error('offline'));
  await see(viewable);
  await see(viewable);
  await see(viewable);
  expect(called()).toEqual([SEEN, SEEN]);
  expect(events()).toEqual(['viewable_impression_failed', 'viewable_impression']);
});

test('impressions that were lost with the connection follow once another gets through', async () => {
  const ad = (name: string) => ({ ldAdId: name, viewableImpressionUrls: [`https://ads.test/${name}`] });
  call.mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
  await see(ad('a'));
  await see(ad('b'));
  expect(called()).toHaveLength(2);
  await see(ad('c'));
  await settled();
  expect(called().slice(2)).toEqual(['https://ads.test/c', 'https://ads.test/a', 'https://ads.test/b']);
  await see(ad('d'));
  await see(ad('a'));
  expect(called()).toHaveLength(6);
});

test('an address that never answers is given up', async () => {
  call.mockImplementation(async (url) => {
    if (url === SEEN) throw new Error('blocked');
  });
  await see(viewable);
  for (const name of ['1', '2', '3', '4', '5']) {
    await see({ viewableImpressionUrls: [`https://ads.test/${name}`] });
    await settled();
  }
  expect(called().filter((url) => url === SEEN)).toHaveLength(4);
});

test.each([
  ['once', AdTileType.BingTileAd, 1],
  ['each time for Google, which counts by itself', AdTileType.GoogleDisplayTileAd, 2],
])('an ad with a single address reports there %s', async (_, tileType, times) => {
  const ad = { ldAdId: '1', tileType, impressionFeedbackUrl: SEEN };
  await see(ad);
  await see(ad);
  expect(called()).toHaveLength(times);
  await see({ ...ad, viewableImpressionUrls: [] });
  expect(called()).toHaveLength(times);
});

test('hurried clicks count once, unless the first was lost', async () => {
  const onClickLog = jest.fn();
  const trackableAd = {
    ldAdId: '1',
    clickFeedbackUrl: 'https://ads.test/click?id=a%2Fb',
    adSettings: { repeatClickRefractoryPeriodMillis: 1000 },
  };
  const click = (queryParams?: Record<string, string>) =>
    handlers.handleAdClickTracking({ trackableAd, screenName: 'Browse', onClickLog, queryParams });
  click();
  click();
  await settled();
  expect(called()).toEqual(['https://ads.test/click?id=a%2Fb']);
  expect(onClickLog).toHaveBeenCalledTimes(1);
  expect(log).toHaveBeenCalledWith(
    '1',
    undefined,
    'click_failed',
    'Too many clicks in a short period of time',
  );

  handlers = createAdHandlers(createAdRegistry(), log);
  call.mockRejectedValueOnce(new Error('offline'));
  click();
  await settled();
  click({ cta_resource_id: '7' });
  await settled();
  expect(called().at(-1)).toBe('https://ads.test/click?id=a%2Fb&cta_resource_id=7');
});

test('the return from an advertiser’s page is reported once', async () => {
  const trackableAd = { ldAdId: '1', clickFeedbackUrl: SEEN, clickReturnUrl: 'https://ads.test/back' };
  handlers.handleInAppClickReturnUrl(trackableAd);
  handlers.handleAdClickTracking({ trackableAd, screenName: 'Browse' });
  handlers.handleInAppClickReturnUrl(trackableAd);
  handlers.handleInAppClickReturnUrl(trackableAd);
  await settled();
  expect(called()).toEqual([SEEN, 'https://ads.test/back']);
});

test('addresses that are none, or no pages, are never called', async () => {
  await see({ ldAdId: '1', viewableImpressionUrls: ['javascript:alert(1)', 'file:///etc/hosts'] });
  expect(called()).toEqual([]);
});
