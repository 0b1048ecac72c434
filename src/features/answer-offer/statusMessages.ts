import type { MessageDescriptor } from 'react-intl';
import { TransactionState } from '@/graphql/generated/schema';
import { answerOfferMessages as messages } from './answerOffer.messages';

type StatusMessages = Partial<Record<TransactionState, MessageDescriptor>>;

/** How an offer stands, told to its seller. An open one is answered by two buttons. */
export const shippingSellerStatusMessage: StatusMessages = {
  [TransactionState.SellerAcceptedOffer]: messages.sellerAccepted,
  [TransactionState.SellerRejectedOffer]: messages.sellerRejected,
  [TransactionState.BuyerCanceledOffer]: messages.canceled,
  [TransactionState.SellerCanceledSale]: messages.canceled,
};

/** How an offer stands, told to its buyer, who sees the receipt of an accepted one. */
export const shippingBuyerStatusMessage: StatusMessages = {
  [TransactionState.SellerRejectedOffer]: messages.buyerRejected,
  [TransactionState.BuyerCanceledOffer]: messages.buyerCanceled,
  [TransactionState.SellerCanceledSale]: messages.canceled,
};
