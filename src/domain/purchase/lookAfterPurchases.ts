import type { ApolloClient } from '@apollo/client';
import { isOpen } from '@/navigation/isOpen';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { isScreenHeld } from '@/navigation/useHoldScreen';
import { awaitedPurchases, bookedOrders } from './awaitedPurchases';
import { handInPurchases } from './purchase';
import { purchaseMessages } from './purchase.messages';
import type { useNotice } from './useNotice';

/** Hands in what was paid for, and says so to people who have read that it's pending: they would buy it again. */
export async function lookAfterPurchases(client: ApolloClient, tellNotice: ReturnType<typeof useNotice>) {
  const { isBooked, isAwaited } = await handInPurchases(client);
  const confirmed = [...awaitedPurchases].filter(([, orderId]) => bookedOrders.has(orderId));
  // In the middle of another payment it would seem to be about that one, and it would take the place of a question.
  if (confirmed.length > 0 && !isScreenHeld() && !isOpen(LDNavigableRoute.AffirmRejectDialog)) {
    for (const [what] of confirmed) awaitedPurchases.delete(what);
    tellNotice(purchaseMessages.confirmedTitle, purchaseMessages.confirmed);
  }
  return { isBooked, isAwaited: isAwaited || awaitedPurchases.size > 0 };
}
