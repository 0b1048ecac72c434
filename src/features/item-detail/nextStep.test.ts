import { createListing, shipped } from '@/domain/testing/createListing';
import { getNextStep } from './nextStep';

const takesCalls = { clickToCallEnabled: true };
const bought = {
  isFirmOnPrice: true,
  isLocal: false,
  fulfillmentDetails: { ...shipped, buyItNowEnabled: true },
};

test.each([
  ['offer', createListing()],
  ['offer', createListing({ ...bought, isFirmOnPrice: false })],
  ['offer', createListing({ ...bought, isLocal: null })],
  ['offer', createListing({ ...bought, fulfillmentDetails: shipped })],
  ['ask', createListing(bought)],
  ['ask', createListing({ ...bought, fulfillmentDetails: null, isMerchantItem: true })],
  ['ask', createListing({ seller: { isAutosDealer: true } })],
  ['own', createListing({ isOwnItem: true, isSold: true })],
  ['removed', createListing({ isRemoved: true, isOwnItem: true })],
  ['sold', createListing({ isSold: true, seller: takesCalls })],
  ['unlisted', createListing({ isUnlisted: true })],
  ['call', createListing({ isUnlisted: true, seller: takesCalls })],
] as const)('%s (%#)', (nextStep, listing) => {
  expect(getNextStep(listing, false)).toBe(nextStep);
});

test('seller tiers decide who takes calls, once they are on', () => {
  const seller = {
    ...takesCalls,
    profileFeatures: { canClickToCall: false, canViewItemsFromThisSeller: true },
  };
  expect(getNextStep(createListing({ seller }), false)).toBe('call');
  expect(getNextStep(createListing({ seller }), true)).toBe('offer');
});
