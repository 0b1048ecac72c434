import type { EstimatedDelivery } from '@/config/format/formatEstimatedDeliveryDate';
import type { EditedShippingTransactionFragment } from '@/graphql/generated/shipping-changes';
import type { PurchaseSummary } from '@/platform/services/wallets';

export const CommerceOrderType = {
  /** Ordered from a store. */
  Merchant: 'merchant',
  /** Bought from another member, by parcel. */
  Consumer: 'consumer',
} as const;
export type CommerceOrderType = (typeof CommerceOrderType)[keyof typeof CommerceOrderType];

type OrderAddress = NonNullable<EditedShippingTransactionFragment['buyerAddress']>;
type CreditCard = NonNullable<EditedShippingTransactionFragment['buyerPaymentMethod']>['creditCard'];

interface OrderPaymentMethod {
  /** Id of the payment method in a store's order. */
  id?: string | null;
  /** Id of the payment method in a sale between members. */
  uuid?: string | null;
  type: string | null;
  creditCard: CreditCard;
}

interface BuyerDiscount {
  buyerDiscountTypeName: string | null;
  buyerDiscountAmount: string | null;
}

/** Something bought, in the one shape that screens show, whoever sells it. */
export interface Order {
  type?: CommerceOrderType;
  orderId: string | null;
  orderState: string | null;
  chatThreadId: string | null;
  sellerId: string | null;
  listingId: string | null;
  lineItemId: string | null;
  createdTimeStamp: string | null;
  buyerDetails: {
    userId: number | null;
    address: OrderAddress | null;
    paymentMethod: OrderPaymentMethod | null;
  };
  buyerOfferPrice: string | null;
  sellerAddress: OrderAddress | null;
  availableBuyerDiscounts: readonly BuyerDiscount[];
  orderSummary: Required<PurchaseSummary>;
  estimatedDelivery: Required<EstimatedDelivery>;
  fulfillment: { trackingDetails: { trackingUrl: string | null } };
  paymentId?: string | null;
}

export const createDefaultOrder = (): Order => ({
  orderId: null,
  orderState: null,
  chatThreadId: null,
  sellerId: null,
  listingId: null,
  lineItemId: null,
  createdTimeStamp: null,
  buyerDetails: { userId: null, address: null, paymentMethod: null },
  buyerOfferPrice: null,
  sellerAddress: null,
  availableBuyerDiscounts: [],
  orderSummary: { subTotal: {}, total: {}, fees: [] },
  estimatedDelivery: { minDeliveryTimestamp: null, maxDeliveryTimestamp: null },
  fulfillment: { trackingDetails: { trackingUrl: null } },
});
