import { record } from './recorder';

/** Crashes and caught errors, grouped by label. No reporter is connected in this build. */
export const crashReporter = {
  setEnabled: (enabled: boolean): void => record('crashReporter', 'setEnabled', { enabled }),
  /** A line that accompanies the next report. */
  log: (text: string): void => record('crashReporter', 'log', { text }),
  recordError: (error: unknown, label?: string): void =>
    record('crashReporter', 'recordError', { error, label }),
};
