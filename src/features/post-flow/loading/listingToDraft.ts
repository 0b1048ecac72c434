import { isCarsAndTrucks } from '@/config/categories/categoryRules';
import type {
  DraftLocation,
  DraftPhoto,
  ListingDraft,
  VehicleDetails,
} from '@/domain/selling/draft/ListingDraft';
import type { GetListingForEditQuery } from '@/graphql/generated/listing-for-edit';
import { randomUUID } from '@/platform/device/random';
import { vehicleAttributeNames } from '../posting/toListingInput';
import { isCondition } from '../review/isCondition';
import { formatMileageInput } from '../vehicle/vehicleInputs';

export type EditedListing = NonNullable<GetListingForEditQuery['listing']>;
type ServerPhoto = NonNullable<EditedListing['photos']>[number];

/** What the user may have on the next listing as well, however little the server tells of this one. */
function readBasics({
  title,
  conditionText,
  price,
  fulfillmentDetails,
  locationDetails,
  ...listing
}: EditedListing) {
  return {
    title: title ?? undefined,
    ...(isCondition(conditionText) && { condition: conditionText }),
    categoryId: listing.listingCategory?.categoryV2?.id ?? undefined,
    price: Number(price ?? 0),
    location: readLocation(locationDetails),
    shippingEnabled: fulfillmentDetails?.shippingEnabled ?? undefined,
    parcelId: fulfillmentDetails?.shippingParcelId || undefined,
    buyItNowEnabled: fulfillmentDetails?.buyItNowEnabled ?? undefined,
    isHazardousMaterial: fulfillmentDetails?.isHazardousMaterial ?? undefined,
    isQrCodeRequested: fulfillmentDetails?.isQrCodeRequested ?? undefined,
  };
}

const readLocation = (details: EditedListing['locationDetails']): DraftLocation => ({
  locationName: details?.locationName || undefined,
  lat: Number(details?.latitude) || undefined,
  lon: Number(details?.longitude) || undefined,
  zipcode: details?.zipcode || undefined,
});

const readAttributes = ({ listingCategory }: EditedListing): Record<string, string[]> =>
  Object.fromEntries(
    (listingCategory?.categoryAttributeMap ?? []).map(({ attributeName, attributeValue }) => [
      attributeName,
      attributeValue ?? [],
    ]),
  );

/** As the form writes it: "41,870" */
const readMileage = (miles: string | null | undefined) => formatMileageInput(miles ?? '') || undefined;

function readVehicleFromAttributes(attributes: Record<string, string[]>): VehicleDetails {
  const first = (field: keyof typeof vehicleAttributeNames) => attributes[vehicleAttributeNames[field]]?.[0];
  return {
    year: first('year'),
    make: first('make'),
    model: first('model'),
    trimId: first('trimId'),
    features: attributes[vehicleAttributeNames.features],
    title: first('title'),
    color: first('color'),
    mileage: readMileage(first('mileage')),
    sellerType: first('sellerType'),
    vehicleVIN: first('vehicleVIN'),
  };
}

/** Vehicle details for another listing, without the identification number: each vehicle has its own. */
function readVehicleForAnother({ vehicleAttributes: vehicle }: EditedListing): VehicleDetails {
  const details: VehicleDetails = {
    mileage: readMileage(vehicle?.vehicleMiles),
    title: vehicle?.vehicleTitleStatus || undefined,
    color: vehicle?.vehicleColor || undefined,
    trimId: vehicle?.vehicleId || undefined,
    year: vehicle?.vehicleYear || undefined,
    make: vehicle?.vehicleMake || undefined,
    model: vehicle?.vehicleModel || undefined,
    features: vehicle?.vehicleOptions ? vehicle.vehicleOptions.split(',') : undefined,
  };
  return Object.fromEntries(Object.entries(details).filter(([, value]) => value !== undefined));
}

const readPhoto = (
  image: { url: string | null; width: number | null; height: number | null } | null,
  uuid: string | null | undefined,
): DraftPhoto => ({
  id: uuid ?? '',
  uuid: uuid ?? undefined,
  uri: image?.url ?? '',
  width: image?.width ?? undefined,
  height: image?.height ?? undefined,
  isStored: true,
});

function readCover({ uuid, detailFull, detailSquare }: ServerPhoto) {
  if (!detailSquare) return { coverPhotoOriginal: readPhoto(detailFull, uuid), coverPhotoSquare: undefined };
  const square = readPhoto(detailSquare, detailSquare.uuid);
  const hasOwnUpload = detailSquare.uuid && detailSquare.uuid !== uuid;
  return hasOwnUpload
    ? { coverPhotoOriginal: readPhoto(detailFull, uuid), coverPhotoSquare: square }
    : // Both are one upload then, and need ids by which they can be told apart.
      { coverPhotoOriginal: square, coverPhotoSquare: { ...square, id: randomUUID() } };
}

function readPhotos(photos: readonly ServerPhoto[]) {
  const cover = photos.findLast(({ mainImage }) => mainImage);
  return {
    ...(cover && readCover(cover)),
    photos: photos
      .filter(({ mainImage }) => !mainImage)
      .map(({ uuid, detailFull }) => readPhoto(detailFull, uuid)),
  };
}

/** Draft for editing the listing itself. A category that can't be chosen any more has to be picked anew. */
export function convertListingToDraft(
  listing: EditedListing,
  isCategoryAllowed: (categoryId: string | undefined) => boolean,
): Partial<ListingDraft> {
  const basics = readBasics(listing);
  const attributes = readAttributes(listing);
  return {
    ...basics,
    ...readPhotos(listing.photos ?? []),
    listingId: listing.listingId,
    categoryId: isCategoryAllowed(basics.categoryId) ? basics.categoryId : undefined,
    dynamicAttributes: attributes,
    vehicleDetails: isCarsAndTrucks(basics.categoryId) ? readVehicleFromAttributes(attributes) : {},
    postDescription: listing.description || undefined,
    firmOnPrice: listing.isFirmOnPrice ?? undefined,
  };
}

/** Draft for another listing like this one. */
export const partialDraftForSellingAnother = (listing: EditedListing): Partial<ListingDraft> => ({
  ...readBasics(listing),
  dynamicAttributes: {},
  vehicleDetails: {},
});

/** Draft for another listing, for those who may take over all that is written about this one. */
export const partialDraftForSellingAnotherCompleteData = (listing: EditedListing): Partial<ListingDraft> => ({
  ...readBasics(listing),
  dynamicAttributes: readAttributes(listing),
  vehicleDetails: readVehicleForAnother(listing),
  postDescription: listing.description || undefined,
  shippingToggled: listing.fulfillmentDetails?.shippingEnabled === true,
});
