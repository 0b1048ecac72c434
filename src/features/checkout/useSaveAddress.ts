import { useIntl } from 'react-intl';
import type { TypedAddress } from '@/domain/shipping/postalAddress';
import { useAction } from '@/frame/useAction';
import { useUpdateOrderAddressMutation } from '@/graphql/generated/orders';
import {
  useUpdateShippingTransactionBuyerAddressMutation,
  useUpdateShippingTransactionSellerAddressMutation,
} from '@/graphql/generated/shipping-changes';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import type { OrderView, ShippingAddressParams, ShippingTransactionView } from '@/navigation/routes/shipping';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { addressScreenMessages as messages } from './addressScreen.messages';

type Edited = Omit<ShippingAddressParams, 'onAddressUpdated'>;

/** Saves the address and hands the order back as the server has it then. A refusal leaves what was typed. */
export function useSaveAddress({ onAddressUpdated, ...edited }: ShippingAddressParams) {
  const { formatMessage } = useIntl();
  const { startLoading, stopLoading } = useLoadingState();
  const sendAddress = useSendAddress(edited);
  const closeScreen = useCloseScreen();

  return useAction(async (address: TypedAddress) => {
    startLoading(formatMessage(messages.saving));
    try {
      onAddressUpdated(await sendAddress(address));
      closeScreen();
    } finally {
      stopLoading();
    }
  });
}

function useSendAddress({ shippingData, orderData, isSeller }: Edited) {
  const [updateOrder] = useUpdateOrderAddressMutation();
  const [updateBuyerAddress] = useUpdateShippingTransactionBuyerAddressMutation();
  const [updateSellerAddress] = useUpdateShippingTransactionSellerAddressMutation();

  return async ({ country, ...lines }: TypedAddress): Promise<ShippingTransactionView | OrderView> => {
    if (orderData) {
      const type = orderData.buyerDetails?.address?.type ?? 'SHIPPING';
      const address = { ...lines, country: 'US', type };
      const { data } = await updateOrder({ variables: { orderId: orderData.orderId, address } });
      return data.updateOrderAddress;
    }
    const variables = { ...lines, transactionId: shippingData?.transactionId ?? '' };
    if (isSeller) {
      return (await updateSellerAddress({ variables })).data.updateShippingTransactionSellerAddress;
    }
    return (await updateBuyerAddress({ variables })).data.updateShippingTransactionBuyerAddress;
  };
}
