import { createListing, shipped } from '@/domain/testing/createListing';
import { getItemDetailSections } from './sections';
import type { SellerProfile } from './sellerProfile';

const { listingCategory } = createListing();
const brand = {
  attributeName: 'brand',
  attributeUILabel: 'Brand',
  attributeValue: ['Trek'],
  attributePriority: 1,
};
const report = {
  providerName: 'VinAudit',
  imageUrl: null,
  issues: [],
  epochDate: null,
  reportUrl: null,
  price: null,
};
const vehicle = {
  vehicleYear: null,
  vehicleMake: null,
  vehicleModel: null,
  vehicleMiles: null,
  vehicleVin: null,
  vehicleCityMpg: null,
  vehicleHighwayMpg: null,
  vehicleEpaCity: null,
  vehicleEpaHighway: null,
  vehicleFundamentals: null,
  vehicleOptions: null,
};
const shop: Partial<SellerProfile> = {
  businessInfo: { publicLocation: { formattedAddress: '1 Main St, Springfield' }, openingHours: [] },
};

const visit = { isSignedIn: false, hasVerifiedCheckout: false };

test.each([
  [
    'a bare item',
    { description: ' \n', locationDetails: null, seller: { name: '' } },
    ['AdLoadTrigger', 'Actions', 'Ad'],
  ],
  ['one’s own', { isOwnItem: true }, ['SellerProfile', 'Description', 'AdLoadTrigger', 'Ad', 'Map']],
  ['an ordinary item', {}, ['SellerProfile', 'Description', 'AdLoadTrigger', 'Actions', 'Ad', 'Map']],
  [
    'a shop’s item with facts, which can be shipped',
    {
      listingCategory: listingCategory && { ...listingCategory, categoryAttributeMap: [brand] },
      fulfillmentDetails: shipped,
      seller: shop,
    },
    [
      'Details',
      'SellerProfile',
      'PurchaseProtection',
      'StoreInfo',
      'Description',
      'AdLoadTrigger',
      'Actions',
      'Ad',
      'Map',
    ],
  ],
  [
    'a dealer’s car',
    {
      vehicleAttributes: { ...vehicle, vehicleOptions: 'Sunroof', vehicleExternalHistoryReport: report },
      fulfillmentDetails: shipped,
      seller: { ...shop, isAutosDealer: true },
    },
    [
      'SellerProfile',
      'StoreInfo',
      'VehicleHistory',
      'TypicalFeatures',
      'Description',
      'AdLoadTrigger',
      'Actions',
      'Ad',
    ],
  ],
  [
    'an item without coordinates, of a shop that has told nothing',
    {
      locationDetails: { latitude: '0', longitude: '0', locationName: 'Springfield', zipcode: null },
      seller: { businessInfo: { publicLocation: null, openingHours: [{ day: 'Monday', hours: [] }] } },
    },
    ['SellerProfile', 'Description', 'AdLoadTrigger', 'Actions', 'Ad'],
  ],
])('%s', (_, changes, sections) => {
  expect(getItemDetailSections(createListing(changes), visit)).toEqual(sections);
});
