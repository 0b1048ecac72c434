import type { ListingCondition, ListingState } from '@/graphql/generated/schema';
import type { Place } from '../location/places';

export interface Listing {
  /** The number that the app calls item id. */
  id: number;
  listingId: string;
  sellerId: number;
  title: string;
  description: string;
  /** Dollars; 0 is free. */
  price: number;
  /** The price before it was reduced. */
  originalPrice?: number;
  isFirm: boolean;
  isGoodDeal: boolean;
  condition: ListingCondition;
  categoryId: string;
  /** "Brand: Trek" and the like, in the order shown. */
  facts: Readonly<Record<string, string | readonly string[]>>;
  vehicle?: Vehicle;
  /** Names of pictures, the main one first. */
  pictures: readonly string[];
  /** How the seller cut the main one for tiles; else its middle is shown. */
  squarePicture?: string;
  place: Place;
  /** What the buyer pays for shipping, 0 if the seller does. Absent: pickup only. */
  shippingPrice?: number;
  parcel?: Parcel;
  /** It has stood where posts cost a fee, and may go back there. */
  wasPaidFor?: boolean;
  state: ListingState;
  /** Sold things stay sold when their seller puts them away; others are unlisted then. */
  isPutAway?: boolean;
  /** Milliseconds, like the next two. */
  posted: number;
  edited: number;
  sold?: number;
  /** When the seller last said that it is still there. */
  confirmed?: number;
}

export interface Parcel {
  id?: string;
  isHazardous: boolean;
  isQrCodeRequested: boolean;
  /** Whoever pays the price asked for has it at once. An offer waits for the seller, also one of that price. */
  buyItNow: boolean;
}

export interface Vehicle {
  /** The id of the variant in the catalogue. */
  variantId?: string;
  color?: string;
  titleStatus?: string;
  year: number;
  make: string;
  model: string;
  miles: number;
  cityMpg?: number;
  highwayMpg?: number;
  vin?: string;
  /** What people ask for first, such as the transmission. */
  basics: readonly string[];
  features: readonly string[];
  /** What the history report found; an empty list is a clean record. Absent: no report. */
  history?: readonly string[];
}

export const isForSale = ({ state }: Listing) => state === 'LISTED';

/** Only the seller still sees it, among the archived ones. */
export const isArchived = ({ state, isPutAway = false }: Listing) => state === 'UNLISTED' || isPutAway;
