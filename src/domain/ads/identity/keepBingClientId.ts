import { selectDoNotSellMyData, setBingId } from '@/state/slices/ads';
import { store } from '@/state/store';

/** Bing's name for this device, told by its ads and sent with the next request. Not for who has forbidden it. */
export const keepBingClientId = (id: string): void => {
  if (!selectDoNotSellMyData(store.getState())) store.dispatch(setBingId(id));
};
