import { useEffect, useEffectEvent, useState } from 'react';
import { useAction } from '@/frame/useAction';
import {
  useBestShippingMethodLazyQuery,
  useCreateOrderMutation,
  useUpdateOrderPaymentMethodMutation,
} from '@/graphql/generated/orders';
import { useUpdateShippingTransactionPaymentMethodMutation } from '@/graphql/generated/shipping-changes';
import { useCreateShippingTransactionMutation } from '@/graphql/generated/shipping-transaction';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import type { PaymentMethod } from '@/navigation/routes/payments';
import { type ShippingOfferParams, ShippingOfferType } from '@/navigation/routes/shipping';
import { useAuthUserId } from '@/state/session/session';
import { type Purchase, purchaseId } from './purchase';
import { readOrderAnalytics } from './readOrderAnalytics';

/** Has the server open the purchase, and keeps it as the server has it after each change. */
export function usePurchase(params: ShippingOfferParams) {
  const isMerchant = params.offerType === ShippingOfferType.Merchant;
  const { startLoading, stopLoading } = useLoadingState();
  const [purchase, setPurchase] = useState<Purchase>();
  const [error, setError] = useState<unknown>();
  const createTransaction = useCreateTransaction(params);
  const fetchMerchantOrderData = useFetchMerchantOrderData(params);
  const [updateOrder] = useUpdateOrderPaymentMethodMutation();
  const [updateTransaction] = useUpdateShippingTransactionPaymentMethodMutation();

  const { run: open, loading: isOpening } = useSingleAction(async () => {
    if (isMerchant) startLoading();
    try {
      setPurchase(isMerchant ? await fetchMerchantOrderData() : await createTransaction());
      setError(undefined);
    } catch (failure) {
      setError(failure);
    } finally {
      if (isMerchant) stopLoading();
    }
  });
  const isKnownBuyer = useAuthUserId() !== undefined;
  const begin = useEffectEvent(() => {
    open();
  });
  useEffect(() => {
    if (isKnownBuyer) begin();
  }, [isKnownBuyer]);

  const { run: onPaymentMethodUpdated } = useAction(async ({ uuid }: Pick<PaymentMethod, 'uuid'>) => {
    if (!purchase || !uuid) return;
    startLoading();
    try {
      const id = purchaseId(purchase);
      if (purchase.order) {
        const { data } = await updateOrder({ variables: { orderId: id, paymentMethodId: uuid } });
        setPurchase({ order: data.updateOrderPaymentMethod });
      } else {
        const { data } = await updateTransaction({
          variables: { transactionId: id, paymentMethodUUID: uuid },
        });
        setPurchase({ transaction: data.updateShippingTransactionPaymentMethod });
      }
    } finally {
      stopLoading();
    }
  });

  return { purchase, setPurchase, error, retry: open, isOpening, onPaymentMethodUpdated };
}

function useCreateTransaction({ listing, offerType, offerPrice }: ShippingOfferParams) {
  const userId = useAuthUserId();
  const [createShippingTransaction] = useCreateShippingTransactionMutation();

  return async (): Promise<Purchase> => {
    const { data } = await createShippingTransaction({
      variables: {
        buyerId: Number(userId),
        ...(listing.listingId ? { listingId: listing.listingId } : { itemId: Number(listing.id) }),
        // What is bought as it is costs what the server says: the price may have changed since it was shown.
        ...(offerType === ShippingOfferType.Default && {
          offerPrice: String(offerPrice ?? listing.price ?? ''),
        }),
      },
    });
    return { transaction: data.createShippingTransaction };
  };
}

function useFetchMerchantOrderData({ listing }: ShippingOfferParams) {
  const userId = useAuthUserId();
  const [findShippingRate] = useBestShippingMethodLazyQuery({ fetchPolicy: 'network-only' });
  const [createOrder] = useCreateOrderMutation();

  return async (): Promise<Purchase> => {
    const listingId = listing.listingId ?? '';
    const [rate, analyticsDetails] = await Promise.all([
      findShippingRate({ variables: { listingId } }),
      readOrderAnalytics(),
    ]);
    const { data } = await createOrder({
      variables: {
        buyerId: userId ?? '',
        listingId,
        shippingPriority: rate.data?.bestShippingOption?.priority ?? '',
        analyticsDetails,
      },
    });
    return { order: data.createOrder };
  };
}
