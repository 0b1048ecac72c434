import type { RequestContext } from '../../context';
import { categoryLine } from '../categories/categoryTree';
import { placeName } from '../location/geocoder';
import { CONDITIONS } from './conditions';
import type { Listing, Vehicle } from './listing';
import { describeImage, describePhotos } from './listingPhotos';
import { askingPrice, formatPrice, hidesPrice, plainPrice } from './price';
import { shipsToViewer, type ViewedListing } from './viewedListing';

const sellerOf = ({ sellerId }: Listing, { world }: RequestContext) => world.people.find(sellerId);

/** What the app reads of a listing. Only `price` and the photos are needed before anything else can be shown. */
export const listingFields = {
  id: ({ id }: Listing) => String(id),
  ownerId: ({ sellerId }: Listing) => sellerId,
  owner: (listing: Listing, _: unknown, context: RequestContext) => sellerOf(listing, context),
  originalTitle: ({ title }: Listing) => title,
  price: ({ price }: Listing) => plainPrice(price),
  originalPrice: ({ originalPrice }: Listing) => originalPrice && plainPrice(originalPrice),
  formattedPrice: (listing: Listing, _: unknown, context: RequestContext) =>
    askingPrice(listing.price, sellerOf(listing, context)),
  formattedOriginalPrice: ({ originalPrice }: Listing) => originalPrice && formatPrice(originalPrice),
  showOriginalPrice: ({ originalPrice }: Listing) => originalPrice !== undefined,
  isFirmOnPrice: ({ isFirm }: Listing) => isFirm,
  showCallForPrice: (listing: Listing, _: unknown, context: RequestContext) =>
    hidesPrice(sellerOf(listing, context)),
  conditionText: ({ condition }: Listing) => condition,
  conditionDisplayText: ({ condition }: Listing) => CONDITIONS[condition],
  isOwnItem: ({ sellerId }: Listing, _: unknown, { caller }: RequestContext) => caller?.id === sellerId,
  isSold: ({ state }: Listing) => state === 'SOLD',
  isUnlisted: ({ state }: Listing) => state === 'UNLISTED',
  isRemoved: ({ state }: Listing) => state === 'REMOVED' || state === 'DELETED',
  quantity: () => 1,
  postDate: ({ posted }: Listing) => new Date(posted).toISOString(),
  lastEdited: ({ posted, edited }: Listing) => (edited > posted ? new Date(edited).toISOString() : null),
  photo: ({ pictures: [main] }: Listing, _: unknown, { origin }: RequestContext) =>
    main && describeImage(origin, main, 'list').url,
  photos: ({ pictures }: Listing, _: unknown, { origin }: RequestContext) => describePhotos(origin, pictures),
  listingCategory: ({ categoryId, facts }: Listing) => ({
    id: categoryId,
    categoryV2: describeCategory(categoryId),
    categoryAttributeMap: Object.entries(facts).map(([name, value], index) => ({
      attributeName: name,
      attributeValue: [value],
      attributePriority: index + 1,
    })),
  }),
  extractedAttributes: () => [],
  badges: () => [],
  isAutosPost: ({ vehicle }: Listing) => vehicle !== undefined,
  vehicleAttributes: ({ vehicle, listingId, posted }: Listing, _: unknown, { origin }: RequestContext) =>
    vehicle && {
      ...describeVehicle(vehicle),
      vehicleExternalHistoryReport: vehicle.history && {
        providerName: 'VinAudit',
        issues: vehicle.history,
        price: { microUnits: 9_990_000 },
        epochDate: Math.round(posted / 1000),
        reportUrl: `${origin}/vehicle-reports/${listingId}`,
      },
    },
  locationDetails: ({ place }: Listing) => ({
    latitude: String(place.latitude),
    longitude: String(place.longitude),
    locationName: placeName(place),
    zipcode: place.zipcode,
  }),
  fulfillmentDetails: (listing: ViewedListing) => ({
    localPickupEnabled: true,
    shippingEnabled: listing.shippingPrice !== undefined,
    canShipToBuyer: shipsToViewer(listing),
    shippingPrice: listing.shippingPrice === undefined ? null : plainPrice(listing.shippingPrice),
    isFreeShipping: listing.shippingPrice === 0,
    sellerPaysShipping: listing.shippingPrice === 0,
    shippingType: listing.shippingPrice === undefined ? 'local' : 'shipping',
    showAsShipped: false,
    buyItNowEnabled: false,
    showBuyNow: false,
  }),
  isBuyNowEnabled: () => false,
  isLocal: ({ shippingPrice }: Listing) => shippingPrice === undefined,
  isMerchantItem: (listing: Listing, _: unknown, context: RequestContext) =>
    sellerOf(listing, context)?.kind === 'business',
};

function describeCategory(id: string) {
  const [first, second, third] = categoryLine(id);
  return {
    id,
    name: (third ?? second ?? first)?.label,
    l1Id: first?.id,
    l1Name: first?.label,
    l2Id: second?.id,
    l2Name: second?.label,
    l3Id: third?.id,
    l3Name: third?.label,
  };
}

function describeVehicle({ cityMpg, highwayMpg, basics, features, ...vehicle }: Vehicle) {
  return {
    vehicleYear: String(vehicle.year),
    vehicleMake: vehicle.make,
    vehicleModel: vehicle.model,
    vehicleMiles: String(vehicle.miles),
    vehicleVin: vehicle.vin,
    vehicleCityMpg: String(cityMpg),
    vehicleHighwayMpg: String(highwayMpg),
    vehicleEpaCity: `${cityMpg} miles/gallon`,
    vehicleEpaHighway: `${highwayMpg} miles/gallon`,
    vehicleFundamentals: basics,
    vehicleOptions: features.join(','),
  };
}
