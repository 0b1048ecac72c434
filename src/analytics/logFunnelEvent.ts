import { logAppsflyerEvent } from './appsflyer';
import { logBrazeEvent } from './braze';
import { type EventParams, logEvent } from './logEvent';

/** For the steps that tell how the marketplace does: attribution and the marketing service hear of them too. */
export const logFunnelEvent = (name: string, params: EventParams): void => {
  logEvent(name, params);
  logBrazeEvent(name, params);
  logAppsflyerEvent(name, params);
};
