import { Config } from '../bundle/buildConfig';
import { withoutSecrets } from './withoutSecrets';

export interface ServiceCall {
  service: string;
  operation: string;
  details: unknown;
  /** Milliseconds since the epoch. */
  at: number;
}

const capacity = 500;
let calls: readonly ServiceCall[] = [];

/**
 * Keeps what the app told an outside service that isn't connected in this build. Tests and the development
 * log read it. Passwords, codes and tokens never enter it.
 */
export const record = (service: string, operation: string, details?: unknown): void => {
  // Calls are recorded beside a local backend only: on real people's phones nobody reads them.
  if (!Config.LOCAL_BACKEND_URL) return;
  const call = { service, operation, details: withoutSecrets(details), at: Date.now() };
  calls = [...calls.slice(1 - capacity), call];
};

/** The latest calls, oldest first; of one service when named. The whole list is the same object until it changes. */
export const recordedCalls = (service?: string): readonly ServiceCall[] =>
  service === undefined ? calls : calls.filter((call) => call.service === service);

export const clearRecordedCalls = (): void => {
  calls = [];
};

// Automated journeys through the running app read the recorded calls from outside.
Object.assign(globalThis, { lindoraServiceCalls: recordedCalls });
