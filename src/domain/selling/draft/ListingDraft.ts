import { ListingCondition } from '@/graphql/generated/schema';

export const TITLE_MAX_CHARACTER_LENGTH = 150;

/** What the photo picker knows besides is carried along unchanged. */
export interface DraftPhoto {
  /** The picker's, a new one for a crop, or the server's for a photo of a posted listing. */
  id: string;
  /** A file on the device, or the address of a photo on the server. */
  uri: string;
  width?: number;
  height?: number;
  /** The server's id of an uploaded photo. */
  uuid?: string;
  /** The file lies in a folder of the app, or on the server. */
  isStored?: boolean;
  /** In a stored draft only: the file's place within the app's own folders, which move with updates. */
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
  /** Of the vehicle catalogue. */
  trimId?: string;
  trimName?: string;
  features?: string[];
  /** Of the title status, such as "clean". */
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

/** All that a seller enters while posting or editing. What was never set is absent. */
export interface ListingDraft {
  /** One posting: the server takes a second request with the same id for a repetition. */
  postSessionId: string;
  /** Absent for a new listing. */
  listingId?: string;
  title?: string;
  postDescription?: string;
  condition: ListingCondition;
  categoryId?: string;
  dynamicAttributes: Record<string, string | string[]>;
  /** Counts only while the category is cars and trucks. */
  vehicleDetails: VehicleDetails;
  price?: number;
  firmOnPrice?: boolean;
  coverPhotoOriginal?: DraftPhoto;
  coverPhotoSquare?: DraftPhoto;
  coverPhotoEdits?: CoverPhotoEdits;
  /** In their order, without the cover. */
  photos?: DraftPhoto[];
  location: DraftLocation;
  shippingEnabled?: boolean;
  /** The last choice made by hand: shipping is on once it is allowed, unless it was turned off. */
  shippingToggled: boolean;
  parcelId?: string;
  buyItNowEnabled?: boolean;
  isHazardousMaterial?: boolean;
  isQrCodeRequested?: boolean;
  /** For which title a category was asked for last; without `categorization` after a failure. */
  cachedAutocategorization?: { title: string; categorization?: Categorization };
}

export const DEFAULT_DRAFT: Omit<ListingDraft, 'postSessionId'> = {
  condition: ListingCondition.Used,
  vehicleDetails: {},
  dynamicAttributes: {},
  location: {},
  shippingToggled: true,
};
