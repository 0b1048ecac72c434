import type { ApolloClient } from '@apollo/client';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { RestorePurchasesDocument } from '@/graphql/generated/purchases';
import { platformStore } from '@/platform/services/platformStore';
import { handInPurchases } from './purchase';

async function askStore(client: ApolloClient) {
  try {
    const { isAwaited } = await handInPurchases(client);
    const proofs = await platformStore.held();
    return proofs ? { isAwaited, proofs: [...proofs] } : 'cancelled';
  } catch (error) {
    LdAnalyticsDebug.logError(error, 'Asking the store for earlier purchases');
    return undefined;
  }
}

/**
 * Restored purchases: hands in all that the store holds for this phone's owner, and tells what the signed-in account has
 * of it. The server decides whose it is. Undefined if the store can't be asked, "cancelled" if they closed its question.
 */
export async function restorePurchases(client: ApolloClient) {
  const held = await askStore(client);
  if (!held || held === 'cancelled') return held;
  const { data } = await client.mutate({
    mutation: RestorePurchasesDocument,
    variables: { proofs: held.proofs },
    fetchPolicy: 'no-cache',
  });
  if (!data?.restorePurchases) throw new Error('The search for purchases was answered without a result');
  return { ...data.restorePurchases, isAwaited: held.isAwaited };
}
