import type { ContentRecommendation, ListingCondition, ProhibitedNotice } from '@/graphql/generated/schema';
import type { LocationDetails } from '../location/LocationDetails';
import type { CameraPhoto } from '../photos/full-screen-camera/CameraPhoto';

/** One advice of the server, with the time that it took to arrive; sent back with what the seller made of it. */
export type ClientRecommendation = Omit<
  Partial<ContentRecommendation>,
  '__typename' | 'recommendationServerRenderTimeMS'
> & {
  recommendationServerRenderTime?: number;
  recommendationClientRenderTime: number;
  recommendationClientRequestTimestamp?: string;
};

export interface PriceAdvice {
  /** Prices as sellers type them. */
  minPrice?: string;
  recommendedPrice?: string;
  maxPrice?: string;
  /** Price recommendation: false where the server knows no price. */
  validPriceRecommendation: boolean;
}

/** A listing that is being made of its photos. */
export interface PhoenixItem {
  title: string;
  description: string;
  /** The price, as typed or advised. */
  price: string;
  condition: ListingCondition;
  categoryId: string;
  location?: LocationDetails;
  /** The photos; the first is the cover. */
  images: readonly CameraPhoto[];

  titleRecommendation?: string;
  descriptionRecommendation?: string;
  priceRecommendation?: PriceAdvice;
  titleCR?: ClientRecommendation;
  descriptionCR?: ClientRecommendation;
  categoryCR?: ClientRecommendation;
  priceCR?: ClientRecommendation;
  /** The seller has chosen the price: later advice leaves it alone. */
  priceChangedByUser: boolean;
  categoryChangedByUser: boolean;
  /** Forced category: the server insists on it. */
  forcedCategory: boolean;
  /** Why the item may not be allowed, until the seller has read it. */
  prohibited?: Omit<ProhibitedNotice, '__typename'>;
  markedAsProhibited: boolean;
  /** Invalid category: a vehicle, which is posted step by step. */
  invalidCategory: boolean;
  /** Tells the server which requests belong to this posting. */
  postflowSessionId: string;
}
