import { useAction } from '@/frame/useAction';
import { useSummaryShippingTransactionLazyQuery } from '@/graphql/generated/shipping-transaction';
import { LDNavigation } from '@/navigation/LDNavigation';
import { Urls } from '@/navigation/url/Urls';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import type { Offer } from './useOffer';

/** Shows what was paid, on the website's page for it. */
export function useOpenReceipt({ listing }: Offer, buyerId: string) {
  const [findPayment] = useSummaryShippingTransactionLazyQuery({ fetchPolicy: 'network-only' });
  const openOnTop = useOpenOnTop();
  const { run: openReceipt } = useAction(async () => {
    const variables = { buyerId: Number(buyerId), listingId: listing?.listingId };
    const { data } = await findPayment({ variables });
    const paymentId = data?.getSummaryShippingTransaction?.paymentUUID;
    if (!paymentId) throw new Error('There is no payment yet');
    openOnTop(() => LDNavigation.navigateToActionPath(`${Urls.receiptByPaymentId(paymentId)}?flavour=app`));
  });
  return { openReceipt };
}
