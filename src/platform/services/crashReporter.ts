import { phoneServices } from './phoneServices';
import { record } from './recorder';

export interface CrashReporter {
  /** Nothing is collected before this has been called. */
  setEnabled(enabled: boolean): void;
  /** A line that accompanies the next report. */
  log(text: string): void;
  recordError(error: unknown, label?: string): void;
}

/** Crashes and caught errors, grouped by label. */
export const crashReporter: CrashReporter = phoneServices.crashReporter ?? {
  setEnabled: (enabled) => record('crashReporter', 'setEnabled', { enabled }),
  log: (text) => record('crashReporter', 'log', { text }),
  recordError: (error, label) => record('crashReporter', 'recordError', { error, label }),
};
