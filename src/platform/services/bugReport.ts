import { record } from './recorder';

/** A form in which testers report what they see. No service is connected in this build. */
export const bugReport = {
  isAvailable: false,
  init: (token: string): void => record('bugReport', 'init', { token }),
  hideWelcomeMessage: (): void => record('bugReport', 'hideWelcomeMessage'),
  show: (): void => record('bugReport', 'show'),
};
