import { useRef } from 'react';
import {
  type CreateOrderMutationVariables,
  useBestShippingMethodLazyQuery,
  useCreateOrderMutation,
} from '@/graphql/generated/orders';
import { useCreateShippingTransactionMutation } from '@/graphql/generated/shipping-transaction';
import { type ShippingOfferParams, ShippingOfferType } from '@/navigation/routes/shipping';
import { useAuthUserId } from '@/state/session/session';
import type { Purchase } from './purchase';
import { readOrderAnalytics } from './readOrderAnalytics';

/**
 * Asks the server how the purchase stands. It begins one, or answers the one that has begun or ended already: on another
 * phone, or before an answer got lost. `shown` is the purchase as the buyer sees it.
 */
export function useAskForPurchase(params: ShippingOfferParams) {
  const askForTransaction = useAskForTransaction(params);
  const askForOrder = useAskForOrder(params);
  return (shown?: Purchase): Promise<Purchase> =>
    params.offerType === ShippingOfferType.Merchant ? askForOrder() : askForTransaction(shown);
}

function useAskForTransaction({ listing, offerType, offerPrice }: ShippingOfferParams) {
  const userId = useAuthUserId();
  const [createShippingTransaction] = useCreateShippingTransactionMutation();

  return async (shown: Purchase | undefined): Promise<Purchase> => {
    const { data } = await createShippingTransaction({
      variables: {
        buyerId: Number(userId),
        ...(listing.listingId ? { listingId: listing.listingId } : { itemId: Number(listing.id) }),
        // What is bought as it is costs what the server says: the price may have changed since it was shown.
        ...(offerType === ShippingOfferType.Default && {
          offerPrice: shown?.transaction?.buyerOfferPrice ?? String(offerPrice ?? listing.price ?? ''),
        }),
      },
    });
    return { transaction: data.createShippingTransaction };
  };
}

function useAskForOrder({ listing }: ShippingOfferParams) {
  const userId = useAuthUserId();
  const [findShippingRate] = useBestShippingMethodLazyQuery({ fetchPolicy: 'network-only' });
  const [createOrder] = useCreateOrderMutation();
  // Found out once: the services that know where the buyer comes from can take their time.
  const circumstances =
    useRef<Pick<CreateOrderMutationVariables, 'shippingPriority' | 'analyticsDetails'>>(undefined);

  async function findCircumstances(listingId: string) {
    const [rate, analyticsDetails] = await Promise.all([
      findShippingRate({ variables: { listingId } }),
      readOrderAnalytics(),
    ]);
    return { shippingPriority: rate.data?.bestShippingOption?.priority ?? '', analyticsDetails };
  }

  return async (): Promise<Purchase> => {
    const listingId = listing.listingId ?? '';
    circumstances.current ??= await findCircumstances(listingId);
    const variables = { buyerId: userId ?? '', listingId, ...circumstances.current };
    return { order: (await createOrder({ variables })).data.createOrder };
  };
}
