import { useEffect, useEffectEvent, useState } from 'react';
import { useRefreshItem } from '@/domain/listing/useRefreshItem';
import { useAction } from '@/frame/useAction';
import { useUpdateOrderPaymentMethodMutation } from '@/graphql/generated/orders';
import { useUpdateShippingTransactionPaymentMethodMutation } from '@/graphql/generated/shipping-changes';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import type { PaymentMethod } from '@/navigation/routes/payments';
import { type ShippingOfferParams, ShippingOfferType } from '@/navigation/routes/shipping';
import { useAuthUserId } from '@/state/session/session';
import { type Purchase, purchaseId } from './purchase';
import { useAskForPurchase } from './useAskForPurchase';

/** Has the server open the purchase, and keeps it as the server has it after each change. */
export function usePurchase(params: ShippingOfferParams) {
  const isMerchant = params.offerType === ShippingOfferType.Merchant;
  const { startLoading, stopLoading } = useLoadingState();
  const [purchase, setPurchase] = useState<Purchase>();
  const [error, setError] = useState<unknown>();
  const askForPurchase = useAskForPurchase(params);
  const refreshItem = useRefreshItem();
  const [updateOrder] = useUpdateOrderPaymentMethodMutation();
  const [updateTransaction] = useUpdateShippingTransactionPaymentMethodMutation();

  const { run: open, loading: isOpening } = useSingleAction(async () => {
    if (isMerchant) startLoading();
    const answer = await askForPurchase().then(
      (opened) => ({ opened, failure: undefined }),
      (failure: unknown) => ({ opened: undefined, failure }),
    );
    // The spinner goes first, as a finished purchase says so in the same place.
    if (isMerchant) stopLoading();
    setPurchase(answer.opened);
    setError(answer.failure);
    if (answer.failure) refreshItem();
  });
  const isKnownBuyer = useAuthUserId() !== undefined;
  const begin = useEffectEvent(() => {
    if (!purchase) open();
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

  return { purchase, setPurchase, askForPurchase, error, retry: open, isOpening, onPaymentMethodUpdated };
}
