import { Config } from '@/platform/buildConfig';
import { sendLiveEvent } from '@/platform/services/liveEvents';
import { getLiveEventContext } from './liveEventContext';

/** Beside its type and version an event has parts of its own, such as `search` or `ui`. */
export type LiveEvent = { type: string; version: string; [part: string]: unknown };

const operations = {
  /** Nobody waits for the event, and one that doesn't arrive is lost. */
  logEvent: (event: LiveEvent): void => {
    sendLiveEvent(Config.NRT_EVENTING_URL, { ...event, ...getLiveEventContext() }).catch(() => undefined);
  },
};

/** The stream of events that the marketplace reads as they happen. */
export const useNRTAnalytics = () => operations;
