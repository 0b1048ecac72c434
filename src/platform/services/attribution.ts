import { randomUUID } from '../random';
import { record } from './recorder';

export interface AttributionOptions {
  devKey: string;
  appId: string;
  isDebug: boolean;
  onInstallConversionDataListener: boolean;
}

let installId: string | undefined;

/** Tells which advertisement led to an installation. No service is connected in this build. */
export const attribution = {
  setCustomerUserId: async (id: string): Promise<void> => record('attribution', 'setCustomerUserId', { id }),
  start: async (options: AttributionOptions): Promise<void> => record('attribution', 'start', options),
  stop: async (): Promise<void> => record('attribution', 'stop'),
  logEvent: async (name: string, params: Record<string, unknown> = {}): Promise<void> =>
    record('attribution', 'logEvent', { name, params }),
  getUID: async (): Promise<string> => {
    installId ??= randomUUID();
    return installId;
  },
};
