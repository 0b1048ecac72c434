import type { ListingCondition } from '@/graphql/generated/schema';
import type { Vehicle } from '../listing';

/** What a household or shop sells, as it would write it. */
export interface SellerSeed {
  /** The part of the seller's e-mail address before the at sign. */
  seller: string;
  /** Where a neighbour lives; people who log in have a place of their own. */
  zipcode?: string;
  listings: readonly ListingSeed[];
}

export interface ListingSeed {
  title: string;
  /** Dollars; 0 is free. */
  price: number;
  /** The price before it was reduced. */
  was?: number;
  category: string;
  /** "USED" if left out. */
  condition?: ListingCondition;
  /** One emoji for each photo, the main photo first. The same one again is another view of the same thing. */
  photos: string;
  text: string;
  /** Days since it was posted. */
  days: number;
  /** Days since it was changed. */
  edited?: number;
  /** What shipping costs the buyer, 0 if the seller pays. Left out: pickup only. */
  ships?: number;
  /** The first offer of the full price is taken by itself. */
  buyNow?: true;
  firm?: true;
  goodDeal?: true;
  /** Days since it was sold. */
  sold?: number;
  /** Taken off the market by its seller, or by the marketplace. */
  state?: 'UNLISTED' | 'REMOVED';
  /** "Brand: Trek" and the like, in the order shown. */
  facts?: Record<string, string>;
  vehicle?: Vehicle;
}
