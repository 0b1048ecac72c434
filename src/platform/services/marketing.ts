import { record } from './recorder';

/** Messages that the marketing team places in the app. No service is connected in this build. */
export const marketing = {
  changeUser: (id: string): void => record('marketing', 'changeUser', { id }),
  logCustomEvent: (name: string, params: Record<string, unknown> = {}): void =>
    record('marketing', 'logCustomEvent', { name, params }),
  logContentCardImpression: (id: string): void => record('marketing', 'logContentCardImpression', { id }),
  logContentCardClicked: (id: string): void => record('marketing', 'logContentCardClicked', { id }),
  /** The address of the message that opened the app, or null. */
  getInitialLink: async (): Promise<string | null> => null,
};
