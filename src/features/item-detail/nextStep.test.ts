import { getNextStep } from './nextStep';
import { createListing } from './testing/createListing';

const takesCalls = { clickToCallEnabled: true };

test.each([
  ['ask', createListing()],
  ['own', createListing({ isOwnItem: true, isSold: true })],
  ['removed', createListing({ isRemoved: true, isOwnItem: true })],
  ['sold', createListing({ isSold: true, seller: takesCalls })],
  ['unlisted', createListing({ isUnlisted: true })],
  ['chat', createListing({ isUnlisted: true, seller: takesCalls })],
] as const)('%s', (nextStep, listing) => {
  expect(getNextStep(listing, false)).toBe(nextStep);
});

test('seller tiers decide who takes calls, once they are on', () => {
  const seller = {
    ...takesCalls,
    profileFeatures: { canClickToCall: false, canViewItemsFromThisSeller: true },
  };
  expect(getNextStep(createListing({ seller }), false)).toBe('chat');
  expect(getNextStep(createListing({ seller }), true)).toBe('ask');
});
