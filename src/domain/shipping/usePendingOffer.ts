import { useSharedList } from '@/frame/useSharedList';
import { TransactionState } from '@/graphql/generated/schema';
import { ShippingTransactionDocument } from '@/graphql/generated/shipping-transaction';
import { useAuthUserId } from '@/state/session/session';

/** Price that the buyer has offered for a shipped item, as text, until the seller answers. */
export function usePendingOffer(listingId: string | undefined, canBeShipped: boolean): string | undefined {
  const userId = useAuthUserId();
  const { data } = useSharedList(ShippingTransactionDocument, {
    variables: { buyerId: Number(userId), listingId },
    skip: !canBeShipped || !userId || !listingId,
  });
  const offer = data?.getShippingTransaction;
  const isOpen = offer?.transactionState === TransactionState.BuyerMadeOffer;
  return (isOpen && offer.buyerOfferPrice) || undefined;
}
