import { createListeners } from '@/platform/createListeners';

interface SellingEvent {
  /** New post: a listing was posted or its changes saved. */
  newListingPosted: true;
}

const listeners = createListeners<[SellingEvent]>();

/** Selling events tell the seller's lists that they are out of date. */
export const emitSellingEvent = listeners.tell;

/** Subscribes to selling events. Answers how to stop hearing of them. */
export const subscribeToSellingEventEmitter = listeners.add;
