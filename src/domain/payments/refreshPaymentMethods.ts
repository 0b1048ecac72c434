import type { ApolloClient } from '@apollo/client';
import { FETCH_PAYMENT_METHODS, PAYMENT_ACCOUNT_QUERY } from '@/graphql/generated/payments';

/** After a change, for the lists on screen. The change has been made, whether or not they hear of it now. */
export async function refreshPaymentMethods(client: ApolloClient): Promise<void> {
  const answer = await client
    .query({
      query: FETCH_PAYMENT_METHODS,
      fetchPolicy: 'network-only',
      // Another request for them may have been answered before the change.
      context: { queryDeduplication: false },
    })
    .catch(() => undefined);
  const paymentMethods = answer?.data?.fetchPaymentMethods;
  if (!paymentMethods) return;
  client.cache.updateQuery({ query: PAYMENT_ACCOUNT_QUERY }, (known) =>
    known?.paymentAccount ? { paymentAccount: { ...known.paymentAccount, paymentMethods } } : undefined,
  );
}
