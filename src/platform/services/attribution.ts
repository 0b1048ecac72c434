import { randomUUID } from '../device/random';
import { phoneServices } from './phoneServices';
import { record } from './recorder';

export interface AttributionOptions {
  devKey: string;
  appId: string;
  isDebug: boolean;
  onInstallConversionDataListener: boolean;
}

export interface AttributionService {
  setCustomerUserId(id: string): Promise<void>;
  /** Whether the service may tell ad networks of this person; to be said before it starts. */
  setSharing(isAllowed: boolean): Promise<void>;
  start(options: AttributionOptions): Promise<void>;
  stop(): Promise<void>;
  logEvent(name: string, params?: Record<string, unknown>): Promise<void>;
  getUID(): Promise<string>;
}

let installId: string | undefined;

/** Tells which advertisement led to an installation. */
export const attribution: AttributionService = phoneServices.attribution ?? {
  setCustomerUserId: async (id) => record('attribution', 'setCustomerUserId', { id }),
  setSharing: async (isAllowed) => record('attribution', 'setSharing', { isAllowed }),
  start: async (options) => record('attribution', 'start', options),
  stop: async () => record('attribution', 'stop'),
  logEvent: async (name, params = {}) => record('attribution', 'logEvent', { name, params }),
  getUID: async () => {
    installId ??= randomUUID();
    return installId;
  },
};
