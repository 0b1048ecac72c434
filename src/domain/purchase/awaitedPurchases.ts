import { createListeners } from '@/platform/createListeners';

/** Tells of each purchase that ended as pending, so that somebody looks after it. */
export const awaitedPurchases = createListeners();
