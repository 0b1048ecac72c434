import type { TransactionState } from '@/graphql/generated/schema';

export interface PostalAddress {
  name: string;
  street1: string;
  street2?: string | null;
  city: string;
  state: string;
  zip: string;
}

/** Something that one person sends to another. */
export interface Sale {
  id: string;
  listingId: string;
  buyerId: number;
  sellerId: number;
  /** Dollars, as the next one. */
  price: number;
  shipping: number;
  /** Bought as it is, without a price of the buyer's own. */
  isAtItsPrice: boolean;
  /** Absent until the buyer has sent the offer. */
  state?: TransactionState;
  buyerAddress?: PostalAddress;
  sellerAddress?: PostalAddress;
  paymentMethodId?: string;
  /** The authorisation of a wallet, which pays once. */
  nonce?: string;
  paymentId?: string;
  /** Milliseconds, like all below. */
  accepted?: number;
  shipped?: number;
  delivered?: number;
  /** The buyer is content, and nothing can be given back any more. */
  closed?: number;
  refund?: Refund;
  /** The buyer has asked the marketplace to step in. */
  claimed?: number;
}

/** What the buyer asks of the seller when something is wrong. */
export interface Refund {
  reason: string;
  requested: number;
  answer?: 'accepted' | 'declined';
  answered?: number;
  /** Why the seller doesn't take it back. */
  answerReason?: string;
  /** The seller hasn't answered, and the buyer has heard where to ask for help. */
  helpOffered?: number;
  sentBack?: number;
  paidBack?: number;
}

export const isOpen = ({ state }: Sale) => state === 'BUYER_MADE_OFFER';
export const isAgreed = ({ state }: Sale) => state === 'SELLER_ACCEPTED_OFFER';
