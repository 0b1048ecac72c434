import type { LDItemDetailAnalyticsController } from '@/analytics/item-detail/LDItemDetailAnalyticsController';
import type { ReportedListing } from '@/analytics/reportedListing';
import type { ListingView } from '@/data/transforms/transformListingDetail';
import type { ClaimEligibilityQuery } from '@/graphql/generated/claims';
import type { GetOrderReceiptQuery, OrderFragment } from '@/graphql/generated/orders';
import type { SellerAcceptRefundMutation, ShippingReturnFragment } from '@/graphql/generated/refunds';
import type { EditedShippingTransactionFragment } from '@/graphql/generated/shipping-changes';
import type { ShippingTransactionFragment } from '@/graphql/generated/shipping-transaction';

/** How somebody buys a shipped item. */
export const ShippingOfferType = {
  /** Buyer offers a price. */
  Default: 'default',
  /** Buyer pays the price asked for. */
  BuyNow: 'buyNow',
  /** Buyer orders from a merchant. */
  Merchant: 'merchant',
} as const;
export type ShippingOfferType = (typeof ShippingOfferType)[keyof typeof ShippingOfferType];

/** What buyers and sellers see of an item while they deal by parcel. */
export interface ShippedListing extends ReportedListing {
  /** Item id, in digits. */
  id?: string | number | null;
  ownerId?: number | null;
  title?: string | null;
  description?: string | null;
  photos?:
    | readonly {
        uuid?: string | null;
        detailSquare?: { url?: string | null } | null;
        list?: { url?: string | null } | null;
      }[]
    | null;
}

/** What an event about a buyer's step tells, but for the step itself. */
export type BuyerEventBaseParams = Omit<
  Parameters<typeof LDItemDetailAnalyticsController.trackBuyerEngagementMade>[1],
  'engagementType'
>;

/** A shipped sale between two people. Only the answers to edits and to the seller hold the return address. */
export type ShippingTransactionView = ShippingTransactionFragment &
  Partial<EditedShippingTransactionFragment>;

/** A purchase from a merchant. */
export type OrderView = OrderFragment;

export interface MakeOfferParams {
  listing: ListingView;
  originScreenName?: string;
  /** Event parameters in place of those made from the listing. */
  buyerEventBaseParams?: BuyerEventBaseParams;
}

export interface ShippingOfferParams {
  listing: ShippedListing;
  /** Seller's name, shown in the sheet of a wallet. */
  sellerName?: string | null;
  /** Offered price in dollars; by default the price asked for. */
  offerPrice?: number;
  offerType: ShippingOfferType;
  originScreenName?: string;
  buyerEventBaseParams?: BuyerEventBaseParams;
  /** Called when the offer has been sent and the checkout has closed. */
  onOfferMade?: () => void;
  /** Opens the conversation with the seller afterwards. */
  navigateToChat?: boolean;
}

export interface ShippingAddressParams {
  /** What is sold, and who sells it; orders in a store tell it themselves. */
  listing?: Pick<ShippedListing, 'listingId' | 'ownerId'>;
  shippingData?: ShippingTransactionView;
  orderData?: OrderView;
  /** Asks for the seller's return address instead of the buyer's. */
  isSeller?: boolean;
  onAddressUpdated: (updated: ShippingTransactionView | OrderView) => void;
}

export interface OfferPriceParams {
  listing: ShippedListing;
  offerPrice: number;
  transactionId: string;
  onOfferPriceUpdated: (updated: ShippingTransactionView) => void;
}

/** An offer that its seller is about to take. */
export interface AcceptedOfferParams {
  shippingData: ShippingTransactionView;
  buyerId: string;
  listing: ShippedListing;
}

/** A return as one of its two sides sees it. */
export type ReturnView = ShippingReturnFragment;
export type AcceptedReturn = NonNullable<SellerAcceptRefundMutation['returnSellerAccept']>;

type Receipt = NonNullable<GetOrderReceiptQuery['orderReceipt']>;

/** Order of a merchant that the buyer wants to return. */
export interface ClaimedOrder {
  order: NonNullable<Receipt['order']>;
  listing: Receipt['listing'];
}

/** State of a buyer's claim. The answer to a fresh claim holds the claim only. */
export type ClaimView = NonNullable<ClaimEligibilityQuery['claimEligibility']>;

export interface ClaimReasonParams extends ClaimedOrder {
  claimReasonKey: string;
  claimReasonDisplayString: string;
  claimType: string;
  buyerDetails: ClaimView['buyerDetails'];
}

export interface SentClaimParams extends ClaimedOrder {
  claim: Pick<ClaimView, 'activeClaim'> & Partial<Pick<ClaimView, 'buyerDetails'>>;
  eligibleForBPC: boolean;
}
