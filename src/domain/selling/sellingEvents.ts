import { createListeners } from '@/platform/createListeners';

interface SellingEvent {
  /** A listing was posted or its changes saved. */
  newListingPosted: true;
}

const listeners = createListeners<[SellingEvent]>();

/** Tells the seller's lists that they are out of date. */
export const emitSellingEvent = listeners.tell;

/** Answers how to stop hearing. */
export const subscribeToSellingEventEmitter = listeners.add;
