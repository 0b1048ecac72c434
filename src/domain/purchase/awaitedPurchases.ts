import { createListeners } from '@/platform/createListeners';

/**
 * Orders by what they are for, as text: payments of which somebody has read that they aren't confirmed yet, until they
 * hear that they are.
 */
export const awaitedPurchases = new Map<string, string>();

/** Orders that the server has confirmed since the app was started. */
export const bookedOrders = new Set<string>();

/** Tells that some payments have to be looked after soon. */
export const purchaseAwaited = createListeners();
