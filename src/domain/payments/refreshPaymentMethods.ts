import type { ApolloClient } from '@apollo/client';
import { FETCH_PAYMENT_METHODS, PAYMENT_ACCOUNT_QUERY } from '@/graphql/generated/payments';

/** Payment methods on screen are loaded again after a change, which counts even if that fails. */
export async function refreshPaymentMethods(client: ApolloClient): Promise<void> {
  const answer = await client
    .query({
      query: FETCH_PAYMENT_METHODS,
      fetchPolicy: 'network-only',
      // No deduplication: another request for them may have been answered before the change.
      context: { queryDeduplication: false },
    })
    .catch(() => undefined);
  const paymentMethods = answer?.data?.fetchPaymentMethods;
  if (!paymentMethods) return;
  client.cache.updateQuery({ query: PAYMENT_ACCOUNT_QUERY }, (known) =>
    known?.paymentAccount ? { paymentAccount: { ...known.paymentAccount, paymentMethods } } : undefined,
  );
}
