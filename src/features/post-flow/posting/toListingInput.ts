import { isCarsAndTrucks } from '@/config/categories/categoryRules';
import type { DraftPhoto, ListingDraft, VehicleDetails } from '@/domain/selling/draft/ListingDraft';
import type { CategoryAttributeInput, ImageInput, ListingInputV2 } from '@/graphql/generated/schema';

/** The server's names for what describes a vehicle, in the order in which they are sent. */
export const vehicleAttributeNames = {
  year: 'year',
  make: 'make',
  model: 'model',
  trimId: 'vinauditVehicleId',
  features: 'options',
  title: 'titleStatus',
  color: 'color',
  mileage: 'miles',
  sellerType: 'reportedSellerType',
  vehicleVIN: 'vin',
} as const satisfies Partial<Record<keyof VehicleDetails, string>>;

const vehicleFields = Object.entries(vehicleAttributeNames) as [keyof typeof vehicleAttributeNames, string][];
const vehicleNames = new Set<string>(Object.values(vehicleAttributeNames));

const toAttribute = (attributeName: string, value: string | string[] = []): CategoryAttributeInput => ({
  attributeName,
  attributeValue: [value].flat().flatMap((text) => text.trim() || []),
});

function toCategoryAttributes({ categoryId, dynamicAttributes, vehicleDetails }: ListingDraft) {
  const others = Object.entries(dynamicAttributes);
  if (!isCarsAndTrucks(categoryId)) return others.map(([name, value]) => toAttribute(name, value));
  return [
    ...vehicleFields.map(([field, name]) => toAttribute(name, vehicleDetails[field])),
    // Vehicle attributes are left out here: a loaded vehicle has its old values among the others.
    ...others.filter(([name]) => !vehicleNames.has(name)).map(([name, value]) => toAttribute(name, value)),
  ];
}

const toImage = (photo: DraftPhoto | undefined): ImageInput | undefined =>
  photo?.uuid ? { uuid: photo.uuid, width: photo.width, height: photo.height } : undefined;

/** Each field has to be named: one that is forgotten would be wiped by the next change of the price. */
type CompleteInput = { [Field in keyof Required<ListingInputV2>]: ListingInputV2[Field] };

/** Turns a draft whose photos have all been uploaded into what the server is sent. */
export const toListingInput = (draft: ListingDraft): CompleteInput => ({
  listingId: draft.listingId,
  postSessionId: draft.postSessionId,
  title: draft.title,
  description: draft.postDescription,
  price: draft.price?.toString(),
  isFirmPrice: draft.firmOnPrice,
  condition: draft.condition,
  categoryId: draft.categoryId,
  categoryAttributes: toCategoryAttributes(draft),
  coverImageSquare: toImage(draft.coverPhotoSquare),
  coverImageFullSize: toImage(draft.coverPhotoOriginal),
  additionalImages: (draft.photos ?? []).flatMap((photo) => toImage(photo) ?? []),
  latitude: draft.location.lat,
  longitude: draft.location.lon,
  zipcode: draft.location.zipcode,
  shippingEnabled: draft.shippingEnabled ?? false,
  shippingParcelId: draft.parcelId,
  localPickupEnabled: true,
  buyItNowEnabled: draft.buyItNowEnabled ?? false,
  isHazardousMaterial: draft.isHazardousMaterial ?? false,
  isQrCodeRequested: draft.isQrCodeRequested ?? false,
  // Purchases aren't sent with the listing: the order on the server tells what was paid for.
  purchaseOptionType: undefined,
  // These two are known only to the flow that begins with the camera.
  potentiallyProhibited: undefined,
  source: undefined,
});
