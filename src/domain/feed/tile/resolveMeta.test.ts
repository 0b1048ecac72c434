import { resolveMeta } from './resolveMeta';

test.each([
  [{ vehicleMiles: '87123', conditionText: 'Used' }, '87.1K mi'],
  [{ vehicleMiles: '87123', showEnhancedFeedDetails: true }, '87.1K miles'],
  [{ vehicleMiles: 0, conditionText: 'Used' }, '0 mi'],
  [{ vehicleMiles: null, conditionText: 'Used' }, 'Used'],
  [{ conditionText: 'Used', showVehicleDetails: true }, undefined],
  [{}, undefined],
])('%j says %s', (listing, text) => {
  expect(resolveMeta(listing)).toBe(text);
});
