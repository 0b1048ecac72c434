import type { ApolloClient } from '@apollo/client';
import { FETCH_PAYMENT_METHODS } from '@/graphql/generated/handwritten/payments';

/** After a change, for the lists on screen. The change has been made, whether or not they hear of it now. */
export const refreshPaymentMethods = (client: ApolloClient): Promise<unknown> =>
  client.query({ query: FETCH_PAYMENT_METHODS, fetchPolicy: 'network-only' }).catch(() => undefined);
