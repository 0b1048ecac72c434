import { sameId } from '@/data/ids';
import { useGetListingDetail } from '@/domain/listing/useGetListingDetail';
import { useGetProfile } from '@/domain/people/useGetProfile';
import { useRefetchOnNews } from '@/domain/shipping/useRefetchOnNews';
import { useSharedList } from '@/frame/useSharedList';
import { ShippingTransactionDocument } from '@/graphql/generated/shipping-transaction';
import type { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';
import { useAuthUserId } from '@/state/session/session';

type Opening = ParamsOf<typeof LDNavigableRoute.AcceptDeclineOffer>;

/** An offer and what it is about. Either side may have changed it since it was last seen. */
export function useOffer({ listingId, itemId, buyerId }: Opening) {
  const userId = useAuthUserId();
  const isBuyer = sameId(userId, buyerId);
  const offer = useSharedList(ShippingTransactionDocument, {
    variables: { buyerId: Number(buyerId), ...(listingId ? { listingId } : { itemId: Number(itemId) }) },
  });
  useRefetchOnNews(offer.refetch);
  const item = useGetListingDetail(listingId ?? itemId ?? '', true);
  const buyer = useGetProfile({ id: isBuyer ? undefined : buyerId });
  const isMissing = offer.data?.getShippingTransaction === null;
  return {
    isBuyer,
    // The transaction waits until the user is known: a buyer would be taken for the seller.
    transaction: (userId && offer.data?.getShippingTransaction) || undefined,
    listing: item.data?.listing,
    buyerProfile: buyer.data,
    error: offer.error ?? item.error ?? (isMissing ? new Error('This offer doesn’t exist') : undefined),
    retry: () => Promise.all([offer.refetch(), item.error && item.refetch()]),
  };
}

export type Offer = ReturnType<typeof useOffer>;
