import { showInConsole } from '@/platform/debugLog';
import { selectLogAdEventAnalyticsToConsole, trackAdEvent } from '@/state/slices/adsDevSettings';
import { store } from '@/state/store';
import type { LogAdEvent } from './createAdHandlers';

/** Writes into the developers' log of ads, which takes nothing unless they have switched it on. */
export const handleLogOrTrackAdEvent: LogAdEvent = (adId, adNetwork, eventType, errorMessage) => {
  const event = { adId: adId ?? '', adNetwork: adNetwork ?? '', eventType, errorMessage };
  if (selectLogAdEventAnalyticsToConsole(store.getState())) showInConsole('Ad event', event);
  store.dispatch(trackAdEvent(event));
};
