import type { ApolloClient } from '@apollo/client';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { CompletePurchaseDocument, StartPurchaseDocument } from '@/graphql/generated/purchases';
import { PurchaseState, type StartPurchaseInput } from '@/graphql/generated/schema';
import { platformStore } from '@/platform/services/platformStore';
import { awaitedPurchases, bookedOrders, purchaseAwaited } from './awaitedPurchases';

export type PurchaseOutcome =
  'bought' | 'cancelled' | 'failed' | 'owned' | 'pending' | 'refunded' | 'unknown';

interface Sale {
  orderId: string;
  /** Proof of the payment; absent while somebody else has to approve it. */
  proof?: string;
}

/** Order state after the payment. Nothing may read as a failure from here on: the money is taken. */
async function handIn(client: ApolloClient, { orderId, proof }: Sale): Promise<PurchaseState> {
  const ask = async () => {
    const { data } = await client.mutate({
      mutation: CompletePurchaseDocument,
      variables: { orderId, proof },
      fetchPolicy: 'no-cache',
    });
    return data?.completePurchase ?? PurchaseState.Pending;
  };
  try {
    // Lost answers are asked for again.
    const state = await ask().catch(ask);
    if (state === PurchaseState.Paid) bookedOrders.add(orderId);
    for (const [what, awaited] of awaitedPurchases) {
      if (awaited === orderId && state === PurchaseState.Refunded) awaitedPurchases.delete(what);
    }
    if (proof && (state === PurchaseState.Paid || state === PurchaseState.Refunded)) {
      await platformStore
        .finish(proof)
        .catch((error) => LdAnalyticsDebug.logError(error, 'Finishing a sale'));
    }
    return state;
  } catch (error) {
    LdAnalyticsDebug.logError(error, 'Booking a purchase');
    // Phones look after purchases when the store's sheet closes, too: only that answer may have arrived.
    return bookedOrders.has(orderId) ? PurchaseState.Paid : PurchaseState.Pending;
  }
}

/** Unfinished purchases: hands in all that this phone has paid for and the server may not know of. */
async function handInUnfinished(client: ApolloClient) {
  const sales = await platformStore.unfinished();
  return Promise.all(sales.map(async (sale) => ({ ...sale, state: await handIn(client, sale) })));
}

async function findOrder(client: ApolloClient, input: StartPurchaseInput) {
  const { data } = await client.mutate({
    mutation: StartPurchaseDocument,
    variables: { input },
    fetchPolicy: 'no-cache',
  });
  if (!data?.startPurchase) throw new Error('The purchase was answered without an order');
  return data.startPurchase;
}

async function pay(
  client: ApolloClient,
  order: Awaited<ReturnType<typeof findOrder>>,
  earlier: readonly Sale[],
): Promise<PurchaseState | 'cancelled' | 'failed' | 'owned' | 'unknown'> {
  if (order.state !== PurchaseState.Open) return order.state;
  // Earlier payment: this phone has paid, whatever the server knows.
  if (earlier.some(({ orderId }) => orderId === order.orderId)) return PurchaseState.Pending;
  const sale = await platformStore.buy(order).catch(async (error) => {
    // Failed purchases: the store can have taken the payment all the same. If it can't be asked, nobody knows.
    const open = await platformStore.unfinished().catch(() => undefined);
    if (!open) return { status: 'unknown' } as const;
    const taken = open.find(({ orderId }) => orderId === order.orderId);
    if (taken) return taken;
    LdAnalyticsDebug.logError(error, 'Paying in the store');
    return { status: 'failed' } as const;
  });
  if (sale.status !== 'paid' && sale.status !== 'pending') return sale.status;
  return handIn(client, { orderId: order.orderId, proof: sale.proof });
}

/**
 * Buys what the platform's store sells for us: memberships, promotions, fees for posts. The order on the server says
 * how things stand, so it is asked before the store's own sheet opens: what is paid for, on this phone or another, is
 * "bought" without a second payment. "Pending" means paid or about to be, and handed out by the server once it's
 * approved. "Owned" means that this phone's account of the store holds it for another account of ours. "Failed" and a
 * rejection both mean that nothing was taken; "unknown" that the next press finds out. Buttons use `useStorePurchase`,
 * which also tells how it ended.
 */
export async function purchase(client: ApolloClient, input: StartPurchaseInput): Promise<PurchaseOutcome> {
  const earlier = await handInUnfinished(client);
  const what = JSON.stringify(input);
  // Confirmed, but they haven't heard of it yet: they would pay for another order.
  if (bookedOrders.has(awaitedPurchases.get(what) ?? '')) {
    awaitedPurchases.delete(what);
    return 'bought';
  }
  const order = await findOrder(client, input);
  const state = await pay(client, order, earlier);
  if (state === 'cancelled' || state === 'failed' || state === 'owned') return state;
  const isOver = state === PurchaseState.Paid || state === PurchaseState.Refunded;
  if (isOver) awaitedPurchases.delete(what);
  else awaitedPurchases.set(what, order.orderId);
  // Others too: this purchase may have handed them in.
  if (awaitedPurchases.size > 0) purchaseAwaited.tell();
  if (isOver) return state === PurchaseState.Paid ? 'bought' : 'refunded';
  return state === 'unknown' ? state : 'pending';
}

/** Unfinished purchases: looks after payments that were pending, or whose answer got lost. */
export async function handInPurchases(client: ApolloClient) {
  const states = (await handInUnfinished(client)).map(({ state }) => state);
  return {
    isBooked: states.includes(PurchaseState.Paid),
    isAwaited: states.includes(PurchaseState.Pending),
  };
}
