import { getLdSessionId, onSessionStart } from '@/config/analyticsSession';
import { appState } from '@/platform/device/appState';
import { getDeviceClass, Headless } from '@/platform/device/device';
import { getNetInfoState } from '@/platform/network/network';
import { crashReporter } from '@/platform/services/crashReporter';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { selectDeviceId } from '@/state/slices/device';
import { LDStorageController } from '@/state/storage/LDStorageController';
import { ANALYTICS_INFO_KEY } from '@/state/storage/storageKeys';
import { store } from '@/state/store';
import { showToDevelopers } from './developerEventLog';

export type EventParams = Record<string, string | number | boolean | null | undefined>;

const MOST_PARAMS = 25;
const STATE_PARAMS = 2;

const commonParams = (): EventParams => {
  const network = getNetInfoState();
  return {
    ip_address: network?.type === 'wifi' ? network.details?.ipAddress || undefined : undefined,
    device_id: selectDeviceId(store.getState()),
    device_class: getDeviceClass(),
    ld_session_id: getLdSessionId(),
  };
};

const withCommonParams = (params: EventParams): EventParams => {
  const merged = { ...params, ...commonParams() };
  if (Object.keys(merged).length > MOST_PARAMS - STATE_PARAMS) return merged;
  return { ...merged, app_state: appState.current(), is_headless: Headless.current };
};

const toSentParams = (params: EventParams): Record<string, string | number> =>
  Object.fromEntries(
    Object.entries(params).flatMap(([key, value]) =>
      value == null ? [] : [[key, typeof value === 'boolean' ? String(value) : value]],
    ),
  );

/** Sends one event with what all events carry. Never throws, and nobody waits for it. */
export const logEvent = (name: string, params: EventParams = {}): void => {
  try {
    const sent = toSentParams(withCommonParams(params));
    const count = Object.keys(sent).length;
    if (count > MOST_PARAMS) {
      crashReporter.recordError(
        new Error(`Too many params (${count}) sent to Firebase for ${name}`),
        '[LDAnalyticsEventLogger.tooManyParams]',
      );
    }
    showToDevelopers({ name, provider: 'Firebase', params: sent });
    firebaseAnalytics.logEvent(name, sent).catch(() => undefined);
  } catch (error) {
    crashReporter.recordError(error, '[LDAnalyticsEventLogger.logEvent]');
  }
};

onSessionStart((start) => logEvent('ld_session_start', start));

const sampling = LDStorageController<{ shouldLogSampledEvent?: boolean }>(ANALYTICS_INFO_KEY);
let decision: { shouldLogSampledEvent?: boolean } | undefined;

/** Sends an event of which there are many, only while the server wants them from this install. */
export const logSampledEvent = async (name: string, params?: EventParams): Promise<void> => {
  try {
    decision ??= (await sampling.getItem()) ?? { shouldLogSampledEvent: false };
    if (decision.shouldLogSampledEvent) logEvent(name, params);
  } catch (error) {
    crashReporter.recordError(error, '[LDAnalyticsEventLogger.logSampledEvent]');
  }
};

/** Counts from the next sampled event on; if there has been one already, from the next start of the app on. */
export const setShouldLogSampledEvents = (shouldLogSampledEvent: boolean): void => {
  sampling.setItem({ shouldLogSampledEvent }).catch(() => undefined);
};
