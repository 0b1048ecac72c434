import { createAdRegistry } from './adRegistry';

test('an impression is claimed by one tile, until its report has failed', () => {
  const ads = createAdRegistry();
  expect(ads.addTrackingUrl('https://ad.test/1', 'first')).toBe(true);
  expect(ads.addTrackingUrl('https://ad.test/1', 'second')).toBe(false);
  expect(ads.getTrackingUrlDescription('https://ad.test/1')).toBe('first');
  ads.removeTrackingUrl('https://ad.test/1');
  expect(ads.hasTrackingUrl('https://ad.test/1')).toBe(false);
  expect(ads.addTrackingUrl('https://ad.test/1')).toBe(true);
});

test('all ads are marked for a reload once, and again after one has changed', () => {
  const ads = createAdRegistry();
  const fresh = { reloadCount: 2, shouldReload: false };
  ads.addAdToReload('a', fresh);
  ads.updateAdsShouldReload();
  expect(ads.getAdToReload('a')).toEqual({ reloadCount: 2, shouldReload: true });

  ads.addAdToReload('b', fresh);
  ads.updateAdsShouldReload();
  expect(ads.getAdToReload('b')).toEqual(fresh);

  ads.updateAdToReload('a', 0, false);
  expect(ads.getAdToReload('a')).toEqual({ reloadCount: 2, shouldReload: true });
  ads.updateAdsShouldReload();
  expect(ads.getAdToReload('b')).toEqual({ reloadCount: 2, shouldReload: true });
});
