import type { BackendModule } from '../../module';
import { findListing } from '../chat/conversation';
import { viewedFrom } from '../listings/viewedListing';
import { findZipcode } from '../location/geocoder';
import {
  cancelOffer,
  changeBuyerAddress,
  changePaymentMethod,
  changePrice,
  findLatestSale,
  findSale,
  prepareSale,
  sendOffer,
} from './buyerSteps';
import { cancelUnsent } from './cancelUnsent';
import { createClaim, describeClaims } from './claims';
import { describeOrder, describeReceipt } from './describeOrder';
import { describeSale, describeShipping } from './describeSale';
import { moveParcel } from './moveParcel';
import { offerHelp } from './offerHelp';
import { DELIVERY_DAYS } from './order';
import {
  changeOrderAddress,
  changeOrderPaymentMethod,
  confirmOrder,
  findOwnOrder,
  prepareOrder,
} from './orderSteps';
import { payForSeeds } from './payForSeeds';
import { payOutDue } from './payOutDue';
import { acceptRefund, closeInspection, declineRefund, describeReturn, requestRefund } from './returns';
import { acceptOffer, changeSellerAddress, declineOffer } from './sellerSteps';
import { daysAfter, writeTime } from './times';

/** What is sent by parcel: from neighbour to neighbour, or from a store. */
export const ordersModule: BackendModule = {
  name: 'orders',
  seed: payForSeeds,
  catchUp: (world) => {
    cancelUnsent(world);
    offerHelp(world);
    payOutDue(world);
  },
  actions: [{ id: 'move-parcel', label: 'Move the latest parcel on by one stop', run: moveParcel }],
  resolvers: {
    Query: {
      getShippingTransaction: (_, { data }, context) => {
        // Whoever looks at an item asks whether they have made an offer: most haven't.
        const sale = findLatestSale(data, context);
        return sale ? describeSale(sale, context) : null;
      },
      getSummaryShippingTransaction: (_, { data }, context) => {
        const sale = findSale(data, context);
        const listing = findListing(sale.listingId, context);
        const viewed = viewedFrom(listing, findZipcode(context.requireUser().zipcode));
        return {
          itemId: String(listing.id),
          listingId: sale.listingId,
          buyerId: sale.buyerId,
          sellerId: sale.sellerId,
          paymentUUID: sale.paymentId,
          canSendPhotos: true,
          shippingContext: describeShipping(viewed, sale.buyerId, context),
        };
      },
      getReturnBuyerView: (_, { returnId }, context) => describeReturn(returnId, 'buyer', context),
      getReturnSellerView: (_, { returnId }, context) => describeReturn(returnId, 'seller', context),
      orderReceipt: (_, { data }, context) => describeReceipt(findOwnOrder(data.orderId, context), context),
      claimEligibility: (_, { data }, context) => describeClaims(data, context),
      bestShippingOption: (_, { data }, context) => {
        const { shippingPrice = 0 } = findListing(data.listingId, context);
        const { from, to } = DELIVERY_DAYS;
        const day = (days: number) => writeTime(daysAfter(context.world.clock.now(), days));
        return {
          priority: 'STANDARD',
          price: String(shippingPrice),
          minDeliveryDays: from,
          maxDeliveryDays: to,
          minEstimatedDeliveryDate: day(from),
          maxEstimatedDeliveryDate: day(to),
        };
      },
    },
    Mutation: {
      createShippingTransaction: (_, { data }, context) => describeSale(prepareSale(data, context), context),
      updateShippingTransactionBuyerAddress: (_, { data }, context) =>
        describeSale(changeBuyerAddress(data, context), context),
      updateShippingTransactionSellerAddress: (_, { data }, context) =>
        describeSale(changeSellerAddress(data, context), context),
      updateShippingTransactionOfferPrice: (_, { transactionId, offerPrice }, context) =>
        describeSale(changePrice(transactionId, offerPrice, context), context),
      updateShippingTransactionPaymentMethod: (_, { transactionId, paymentMethodUUID }, context) =>
        describeSale(changePaymentMethod(transactionId, paymentMethodUUID, context), context),
      updateShippingTransactionBuyerMakeOffer: (_, { data }, context) =>
        describeSale(sendOffer(data, context), context),
      updateShippingTransactionBuyerCancelOffer: (_, { transactionId }, context) =>
        describeSale(cancelOffer(transactionId, context), context),
      sellerAcceptShippingOffer: (_, { data }, context) => acceptOffer(data, context),
      sellerDeclineShippingOffer: (_, { transactionId }, context) => declineOffer(transactionId, context),
      returnBuyerClose: (_, { returnId }, context) => closeInspection(returnId, context),
      returnBuyerRequest: (_, { data }, context) => requestRefund(data, context),
      returnSellerAccept: (_, { returnId }, context) => acceptRefund(returnId, context),
      returnSellerDecline: (_, { data }, context) => declineRefund(data, context),
      createOrder: (_, { data }, context) => describeOrder(prepareOrder(data, context), context),
      updateOrderAddress: (_, { data }, context) => describeOrder(changeOrderAddress(data, context), context),
      updateOrderPaymentMethod: (_, { data }, context) =>
        describeOrder(changeOrderPaymentMethod(data, context), context),
      confirmOrder: (_, { data }, context) => confirmOrder(data, context),
      createClaim: (_, { data }, context) => createClaim(data, context),
    },
  },
};
