import { TransactionState } from '@/graphql/generated/schema';
import { CommerceOrderType, createDefaultOrder } from './createDefaultOrder';
import { transformConsumerOrder, transformMerchantOrderResponse } from './transformOrders';

const address = {
  name: 'Ann',
  street1: '1 Main St',
  street2: null,
  city: 'Ogden',
  state: 'UT',
  zip: '84401',
};
const creditCard = {
  cardType: 'visa',
  displayName: 'Visa',
  lastFour: '4242',
  expirationYear: 2030,
  expirationMonth: 1,
};

const merchantOrder = {
  orderId: 'o-1',
  sellerId: 's-1',
  listingId: 'l-1',
  lineItemId: 'i-1',
  orderState: 'ORDERED',
  createdTimeStamp: '2025-01-05T10:00:00Z',
  buyerDetails: { userId: 7, address: { ...address, country: 'US', type: 'SHIPPING' } },
  paymentDetail: { paymentMethod: { uuid: 'm-1', type: 'card', creditCard } },
  buyerOrderDetails: {
    orderSubTotal: { name: 'Item', value: '10.00' },
    orderTotal: { name: 'Total', value: '12.00' },
    fees: [{ name: 'Tax', value: '2.00', currency: 'USD' }],
  },
  estimatedDelivery: { minDeliveryTimestamp: '2025-01-08', maxDeliveryTimestamp: null },
  fulfillment: null,
};

const consumerOrder = {
  transactionId: 't-1',
  transactionState: TransactionState.BuyerMadeOffer,
  buyerAddress: address,
  buyerOfferPrice: '10.00',
  offerSummary: {
    offerPrice: { name: 'Offer', value: '10.00' },
    adjustments: [{ name: 'Shipping', value: '5.00' }],
    totalAmount: { name: 'Total', value: '15.00' },
  },
  availableBuyerDiscounts: null,
  buyerPaymentMethod: { uuid: 'm-2', type: 'applepaycard', creditCard: null },
  chatThreadId: 'c-1',
};

test('shows what a store and what a member sells in one shape', () => {
  expect(transformMerchantOrderResponse({ order: merchantOrder })).toEqual({
    ...createDefaultOrder(),
    type: CommerceOrderType.Merchant,
    orderId: 'o-1',
    orderState: 'ORDERED',
    sellerId: 's-1',
    listingId: 'l-1',
    lineItemId: 'i-1',
    buyerDetails: { userId: 7, address, paymentMethod: { id: 'm-1', type: 'card', creditCard } },
    orderSummary: {
      subTotal: { name: 'Item', value: '10.00' },
      total: { name: 'Total', value: '12.00' },
      fees: [{ name: 'Tax', value: '2.00', currency: 'USD' }],
    },
    estimatedDelivery: { minDeliveryTimestamp: '2025-01-08', maxDeliveryTimestamp: null },
  });
  expect(transformConsumerOrder({ order: consumerOrder })).toEqual({
    ...createDefaultOrder(),
    type: CommerceOrderType.Consumer,
    orderId: 't-1',
    orderState: TransactionState.BuyerMadeOffer,
    chatThreadId: 'c-1',
    buyerDetails: { userId: null, address, paymentMethod: consumerOrder.buyerPaymentMethod },
    buyerOfferPrice: '10.00',
    orderSummary: {
      subTotal: { name: 'Offer', value: '10.00' },
      total: { name: 'Total', value: '15.00' },
      fees: [{ name: 'Shipping', value: '5.00' }],
    },
  });
});

test('makes no order of an answer without one, and misses no part of a bare one', () => {
  expect(transformMerchantOrderResponse(undefined)).toBeUndefined();
  expect(transformConsumerOrder({ order: null })).toBeUndefined();
  const nothing = { name: null, value: null };
  expect(transformConsumerOrder({ order: { ...consumerOrder, offerSummary: null } })?.orderSummary).toEqual({
    subTotal: nothing,
    total: nothing,
    fees: [],
  });
  const bare = { ...merchantOrder, buyerDetails: null, paymentDetail: null, buyerOrderDetails: null };
  expect(transformMerchantOrderResponse({ order: bare })).toMatchObject({
    buyerDetails: { userId: null, address: null, paymentMethod: null },
    orderSummary: { subTotal: nothing, total: nothing, fees: [] },
  });
});
