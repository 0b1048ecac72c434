import { ListingCondition } from '@/graphql/generated/schema';

export const TITLE_MAX_CHARACTER_LENGTH = 150;

/** Draft photo: what the photo picker knows besides is carried along unchanged. */
export interface DraftPhoto {
  /** Photo id: the picker's, a new one for a crop, or the server's for a photo of a posted listing. */
  id: string;
  /** Address of a file on the device, or of a photo on the server. */
  uri: string;
  width?: number;
  height?: number;
  /** The server's id of an uploaded photo. */
  uuid?: string;
  /** Stored photo: the file lies in a folder of the app, or on the server. */
  isStored?: boolean;
  /** Relative address, in a stored draft only: the app's own folders move with updates. */
  relativeUri?: string;
}

export interface CoverPhotoEdits {
  rotation: number;
  offset: { x: number; y: number };
  scale: number;
  uri: string;
}

export interface VehicleDetails {
  year?: string;
  make?: string;
  model?: string;
  /** Trim id of the vehicle catalogue. */
  trimId?: string;
  trimName?: string;
  features?: string[];
  /** Title status, such as "clean". */
  title?: string;
  color?: string;
  mileage?: string;
  vehicleVIN?: string;
  sellerType?: string;
}

export interface DraftLocation {
  lat?: number;
  lon?: number;
  zipcode?: string;
  locationName?: string;
}

export interface Categorization {
  action?: string | null;
  categoryId?: string | null;
  categoryAttributeMap?: readonly { attributeName: string | null; attributeValue: string[] | null }[] | null;
}

/** Listing draft: all that a seller enters while posting or editing. What was never set is absent. */
export interface ListingDraft {
  /** Post session: the server takes a second request with the same id for a repetition. */
  postSessionId: string;
  /** Listing id; absent for a new listing. */
  listingId?: string;
  title?: string;
  postDescription?: string;
  condition: ListingCondition;
  categoryId?: string;
  dynamicAttributes: Record<string, string | string[]>;
  /** Vehicle details count only while the category is cars and trucks. */
  vehicleDetails: VehicleDetails;
  price?: number;
  firmOnPrice?: boolean;
  coverPhotoOriginal?: DraftPhoto;
  coverPhotoSquare?: DraftPhoto;
  coverPhotoEdits?: CoverPhotoEdits;
  /** Photos in their order, without the cover. */
  photos?: DraftPhoto[];
  location: DraftLocation;
  shippingEnabled?: boolean;
  /** Shipping as last chosen by hand: it is on once it is allowed, unless it was turned off. */
  shippingToggled: boolean;
  parcelId?: string;
  buyItNowEnabled?: boolean;
  isHazardousMaterial?: boolean;
  isQrCodeRequested?: boolean;
  /** Title for which a category was asked for last; without `categorization` after a failure. */
  cachedAutocategorization?: { title: string; categorization?: Categorization };
}

export const DEFAULT_DRAFT: Omit<ListingDraft, 'postSessionId'> = {
  condition: ListingCondition.Used,
  vehicleDetails: {},
  dynamicAttributes: {},
  location: {},
  shippingToggled: true,
};
