import { Config } from '@/platform/bundle/buildConfig';
import { sendLiveEvent } from '@/platform/services/liveEvents';
import { showToDevelopers } from '../developerEventLog';
import { getLiveEventContext } from './liveEventContext';

/** Beside its type and version an event has parts of its own, such as `search` or `ui`. */
export type LiveEvent = { type: string; version: string; [part: string]: unknown };

const operations = {
  /** Nobody waits for the event. One that doesn't arrive is lost, and developers see why. */
  logEvent: (event: LiveEvent): void => {
    const params = { ...event, ...getLiveEventContext() };
    const show = (error?: unknown) =>
      showToDevelopers({
        name: event.type,
        provider: 'Live events',
        params: error ? { ...params, error: String(error) } : params,
      });
    sendLiveEvent(Config.NRT_EVENTING_URL, params).then(() => show(), show);
  },
};

/** The stream of events that the marketplace reads as they happen. */
export const useNRTAnalytics = () => operations;
