import type { ApolloClient } from '@apollo/client';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { CompletePurchaseDocument, StartPurchaseDocument } from '@/graphql/generated/purchases';
import type { StartPurchaseInput } from '@/graphql/generated/schema';
import { platformStore } from '@/platform/services/platformStore';

export type PurchaseOutcome = 'bought' | 'cancelled' | 'pending';

type Sale = Awaited<ReturnType<typeof platformStore.unfinished>>[number];

/** Answers whether the order is booked. From here on the money is taken, so that nothing may read as a failure. */
async function handIn(client: ApolloClient, { orderId, proof }: Sale): Promise<boolean> {
  try {
    await client.mutate({
      mutation: CompletePurchaseDocument,
      variables: { orderId, proof },
      fetchPolicy: 'no-cache',
    });
    await platformStore.finish(proof).catch((error) => LdAnalyticsDebug.logError(error, 'Finishing a sale'));
    return true;
  } catch (error) {
    LdAnalyticsDebug.logError(error, 'Booking a purchase');
    return false;
  }
}

/**
 * Buys what the platform's store sells for us: memberships, promotions, fees for posts. The store's own sheet names
 * the price and asks. "Pending" means paid or about to be, and booked later by `handInPurchases`. Rejects only if
 * nothing was taken. Buttons use `usePurchase`, which also tells how it ended.
 */
export async function purchase(client: ApolloClient, input: StartPurchaseInput): Promise<PurchaseOutcome> {
  const { data } = await client.mutate({
    mutation: StartPurchaseDocument,
    variables: { input },
    fetchPolicy: 'no-cache',
  });
  const order = data?.startPurchase;
  if (!order) throw new Error('The purchase was answered without an order');
  // Paid before, but the answer got lost: the same order isn't paid for again.
  const earlier = (await platformStore.unfinished()).find(({ orderId }) => orderId === order.orderId);
  const sale = earlier ? ({ status: 'paid', proof: earlier.proof } as const) : await platformStore.buy(order);
  if (sale.status !== 'paid') return sale.status;
  return (await handIn(client, { orderId: order.orderId, proof: sale.proof })) ? 'bought' : 'pending';
}

/** Books what was paid for and couldn't be confirmed then. Answers whether there was something. */
export async function handInPurchases(client: ApolloClient): Promise<boolean> {
  const sales = await platformStore.unfinished();
  const results = await Promise.all(sales.map((sale) => handIn(client, sale)));
  return results.includes(true);
}
