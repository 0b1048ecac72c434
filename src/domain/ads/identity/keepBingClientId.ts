import { selectDoNotSellMyData, setBingId } from '@/state/slices/ads';
import { store } from '@/state/store';

/** Bing's client id, told by its ads and sent with the next request. Not for people who have forbidden it. */
export const keepBingClientId = (id: string): void => {
  if (!selectDoNotSellMyData(store.getState())) store.dispatch(setBingId(id));
};
