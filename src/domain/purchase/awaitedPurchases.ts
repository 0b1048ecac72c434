import { createListeners } from '@/platform/createListeners';

interface AwaitedPurchase {
  /** What is bought, as text: the server may know it by another order the next time. */
  what: string;
  isBooked: boolean;
}

/** By order: payments of which somebody has read that they aren't confirmed yet, until they hear that they are. */
export const awaitedPurchases = new Map<string, AwaitedPurchase>();

/** Tells that some of them have to be looked after soon. */
export const purchaseAwaited = createListeners();
