import { record } from './recorder';

/** A form in which testers report what they see. No service is connected in this build. */
export const bugReport = {
  isAvailable: false,
  init: (token: string): void => record('bugReport', 'init', { token }),
  show: (): void => record('bugReport', 'show'),
};
