import { transformListingDetail } from '@/data/transforms/transformListingDetail';
import { createListing, shipped } from '../testing/createListing';
import { generateBaseBuyerEventParamsFromListing } from './buyerEventParams';

const { listingCategory } = createListing();
const car = listingCategory?.categoryV2 && {
  ...listingCategory,
  categoryV2: { ...listingCategory.categoryV2, id: '5.1.3' },
};
const pickedUp = { ...shipped, canShipToBuyer: false };

/** What the rules make of an item, and what events tell of it. */
test.each([
  ['fetched or sent', { fulfillmentDetails: shipped }, 'LocalAndShipping', 'LocalAndShipping'],
  ['only fetched', { fulfillmentDetails: pickedUp }, 'LocalOnly', 'LocalOnly'],
  ['a store’s, which is always sent', { isMerchantItem: true }, 'ShippingOnly', 'ShippingOnly'],
  ['a car, which is always fetched', { listingCategory: car }, 'LocalOnly', 'LocalOnly'],
  [
    'a store’s car',
    { listingCategory: car, isMerchantItem: true, fulfillmentDetails: pickedUp },
    'LocalAndShipping',
    'ShippingOnly',
  ],
])('%s', (_, changes, fulfillmentType, type) => {
  const listing = createListing(changes);
  expect(transformListingDetail(listing)?.fulfillmentType).toBe(fulfillmentType);
  expect(generateBaseBuyerEventParamsFromListing(listing).type).toBe(type);
});

test('free shipping is paid by the seller, whatever their record says', () => {
  const fulfillmentDetails = { ...shipped, shippingPrice: '0' };
  expect(transformListingDetail(createListing({ fulfillmentDetails }))).toMatchObject({
    shippingPrice: 0,
    sellerPaysShipping: true,
  });
  expect(transformListingDetail(createListing())?.sellerPaysShipping).toBe(false);
});

test('ratings from outside count for businesses only', () => {
  const reviews = [{ __typename: 'ProfileReviews' as const, average: 4 }];
  const isRated = (seller: object) => transformListingDetail(createListing({ seller }))?.hasGoogleReviews;
  expect(isRated({ reviews })).toBe(false);
  expect(isRated({ reviews, isBusinessAccount: true })).toBe(true);
  expect(isRated({ isBusinessAccount: true })).toBe(false);
});

test('what isn’t known is told as such', () => {
  expect(generateBaseBuyerEventParamsFromListing(undefined)).toMatchObject({
    itemId: 'undefined',
    buyerId: 'undefined',
    sellerType: 'Consumer',
    type: 'ShippingOnly',
    fullPrice: false,
  });
});
