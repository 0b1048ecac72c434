import type { RequestContext } from '../../context';
import type { Resolvers } from '../../graphql/resolvers';
import { categoryLine } from '../categories/categoryTree';
import { placeName } from '../location/geocoder';
import { CONDITIONS } from './conditions';
import { isForSale, type Listing, type Vehicle } from './listing';
import { describeFacts } from './listingFacts';
import { describeImage, describePhotos } from './listingPhotos';
import { askingPrice, formatPrice, hidesPrice, plainPrice } from './price';
import { shipsToViewer, type ViewedListing } from './viewedListing';

/** Everything of a store that can be sent, and what its seller lets go without being asked. */
const canBuyNow = (listing: ViewedListing, context: RequestContext) =>
  isForSale(listing) &&
  shipsToViewer(listing) &&
  (sellerOf(listing, context)?.kind === 'business' || (listing.parcel?.buyItNow ?? false));

const sellerOf = ({ sellerId }: Listing, { world }: RequestContext) => world.people.find(sellerId);

/** What the app reads of a listing. Only `price` and the photos are needed before anything else can be shown. */
export const listingFields: Resolvers['Listing'] = {
  id: ({ id }) => String(id),
  ownerId: ({ sellerId }) => sellerId,
  owner: (listing, _, context) => sellerOf(listing, context),
  originalTitle: ({ title }) => title,
  price: ({ price }) => plainPrice(price),
  originalPrice: ({ originalPrice }) => (originalPrice === undefined ? null : plainPrice(originalPrice)),
  formattedPrice: (listing, _, context) => askingPrice(listing.price, sellerOf(listing, context)),
  formattedOriginalPrice: ({ originalPrice }) =>
    originalPrice === undefined ? null : formatPrice(originalPrice),
  showOriginalPrice: ({ originalPrice }) => originalPrice !== undefined,
  isFirmOnPrice: ({ isFirm }) => isFirm,
  showCallForPrice: (listing, _, context) => hidesPrice(sellerOf(listing, context)),
  conditionText: ({ condition }) => condition,
  conditionDisplayText: ({ condition }) => CONDITIONS[condition],
  isOwnItem: ({ sellerId }, _, { caller }) => caller?.id === sellerId,
  isSold: ({ state }) => state === 'SOLD',
  isUnlisted: ({ state }) => state === 'UNLISTED',
  isRemoved: ({ state }) => state === 'REMOVED' || state === 'DELETED',
  quantity: () => 1,
  postDate: ({ posted }) => new Date(posted).toISOString(),
  lastEdited: ({ posted, edited }) => (edited > posted ? new Date(edited).toISOString() : null),
  availabilityConfirmedAt: ({ confirmed }) =>
    confirmed === undefined ? null : new Date(confirmed).toISOString(),
  photo: ({ pictures: [main], squarePicture = main }, _, { origin }) =>
    squarePicture && describeImage(origin, squarePicture, 'list').url,
  photos: ({ pictures, squarePicture }, _, context) => describePhotos(context, pictures, squarePicture),
  listingCategory: (listing) => ({
    id: listing.categoryId,
    categoryV2: describeCategory(listing.categoryId),
    categoryAttributeMap: describeFacts(listing),
  }),
  extractedAttributes: () => [],
  badges: () => [],
  isAutosPost: ({ vehicle }) => vehicle !== undefined,
  vehicleAttributes: ({ vehicle, listingId, posted }, _, { origin }) =>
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
  locationDetails: ({ place }) => ({
    latitude: String(place.latitude),
    longitude: String(place.longitude),
    locationName: placeName(place),
    zipcode: place.zipcode,
  }),
  fulfillmentDetails: (listing, _, context) => ({
    localPickupEnabled: true,
    shippingEnabled: listing.shippingPrice !== undefined,
    canShipToBuyer: shipsToViewer(listing),
    shippingPrice: listing.shippingPrice === undefined ? null : plainPrice(listing.shippingPrice),
    isFreeShipping: listing.shippingPrice === 0,
    sellerPaysShipping: listing.shippingPrice === 0,
    shippingType: listing.shippingPrice === undefined ? 'local' : 'shipping',
    showAsShipped: false,
    shippingParcelId: listing.parcel?.id,
    isHazardousMaterial: listing.parcel?.isHazardous ?? false,
    isQrCodeRequested: listing.parcel?.isQrCodeRequested ?? false,
    buyItNowEnabled: listing.parcel?.buyItNow ?? false,
    showBuyNow: canBuyNow(listing, context),
  }),
  isBuyNowEnabled: (listing, _, context) => canBuyNow(listing, context),
  isLocal: ({ shippingPrice }) => shippingPrice === undefined,
  isMerchantItem: (listing, _, context) => sellerOf(listing, context)?.kind === 'business',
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

const perGallon = (miles: number | undefined) => (miles === undefined ? null : `${miles} miles/gallon`);

function describeVehicle({ cityMpg, highwayMpg, basics, features, ...vehicle }: Vehicle) {
  return {
    vehicleId: vehicle.variantId,
    vehicleYear: String(vehicle.year),
    vehicleMake: vehicle.make,
    vehicleModel: vehicle.model,
    vehicleMiles: String(vehicle.miles),
    vehicleColor: vehicle.color,
    vehicleTitleStatus: vehicle.titleStatus,
    vehicleVin: vehicle.vin,
    vehicleCityMpg: cityMpg?.toString(),
    vehicleHighwayMpg: highwayMpg?.toString(),
    vehicleEpaCity: perGallon(cityMpg),
    vehicleEpaHighway: perGallon(highwayMpg),
    vehicleFundamentals: basics,
    vehicleOptions: features.join(','),
  };
}
