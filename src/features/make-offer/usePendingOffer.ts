import type { ListingView } from '@/data/transforms/transformListingDetail';
import { TransactionState } from '@/graphql/generated/schema';
import { useShippingTransactionQuery } from '@/graphql/generated/shipping-transaction';
import { useAuthUserId } from '@/state/session/session';

/** Price that the buyer has offered for a shipped item, as text, until the seller answers. */
export function usePendingOffer({ listingId }: ListingView, canBeShipped: boolean): string | undefined {
  const userId = useAuthUserId();
  // The server knows nothing of an offer that nobody has made, and says so with an error.
  const { data } = useShippingTransactionQuery({
    variables: { buyerId: Number(userId), listingId },
    skip: !canBeShipped || !userId,
    fetchPolicy: 'network-only',
  });
  const offer = data?.getShippingTransaction;
  const isOpen = offer?.transactionState === TransactionState.BuyerMadeOffer;
  return (isOpen && offer.buyerOfferPrice) || undefined;
}
