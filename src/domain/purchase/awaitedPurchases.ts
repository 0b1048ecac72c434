import { createListeners } from '@/platform/createListeners';

/** Pending purchases: tells of each, so that somebody looks after it. */
export const awaitedPurchases = createListeners();
