import type { ApolloClient } from '@apollo/client';
import {
  ADD_VIRTUAL_WALLET,
  FETCH_PAYMENT_METHODS,
  REMOVE_PAYMENT_METHOD,
} from '@/graphql/generated/payments';
import { type EWalletType, ewalletTypeForPaymentMethodType } from './eWalletType';
import { refreshPaymentMethods } from './refreshPaymentMethods';

/** Payment methods come from the server: others may have changed the list meanwhile. */
async function fetchPaymentMethodForEWalletType(client: ApolloClient, type: EWalletType) {
  const { data } = await client.query({ query: FETCH_PAYMENT_METHODS, fetchPolicy: 'network-only' });
  return data?.fetchPaymentMethods?.find((method) => method.type === type);
}

/** Makes a wallet of this phone one of the user's payment methods. */
export async function addEWallet(client: ApolloClient, type: EWalletType): Promise<void> {
  if (await fetchPaymentMethodForEWalletType(client, type)) return;
  await client.mutate({
    mutation: ADD_VIRTUAL_WALLET,
    variables: { walletType: ewalletTypeForPaymentMethodType(type) },
  });
  await refreshPaymentMethods(client);
}

export async function removeEWallet(client: ApolloClient, type: EWalletType): Promise<void> {
  const method = await fetchPaymentMethodForEWalletType(client, type);
  if (!method?.uuid) return;
  await client.mutate({ mutation: REMOVE_PAYMENT_METHOD, variables: { id: method.uuid } });
  await refreshPaymentMethods(client);
}
