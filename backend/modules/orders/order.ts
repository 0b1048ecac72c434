import type { PostalAddress } from './sale';

export type OrderState = 'DRAFT' | 'PURCHASED' | 'SHIPPED' | 'DELIVERED' | 'CANCELED';

/** Something that a store sends. Times are in milliseconds. */
export interface MerchantOrder {
  id: string;
  listingId: string;
  buyerId: number;
  sellerId: number;
  /** Dollars, as the next one. */
  price: number;
  shipping: number;
  state: OrderState;
  created: number;
  address?: PostalAddress;
  paymentMethodId?: string;
  /** The authorisation of a wallet, which pays once. */
  nonce?: string;
  paymentId?: string;
  purchased?: number;
  shipped?: number;
  delivered?: number;
  canceled?: number;
  /** Tracking is missing where a store brings things itself. */
  hasTracking: boolean;
  /** What the buyer has asked of the store, and then of the marketplace. */
  claims: readonly Claim[];
}

export interface Claim {
  id: string;
  type: 'SELF_RESOLUTION' | 'BUYER_PROTECTION';
  reasonKey: string;
  description: string;
  submitted: number;
  /** The store's time to answer is over, and the buyer has heard where to ask for help. */
  helpOffered?: number;
  denied?: number;
}

/** How long a parcel takes, in days. */
export const DELIVERY_DAYS = { from: 3, to: 6 };
