import { randomUUID } from '../device/random';
import { phoneServices } from './phoneServices';
import { record } from './recorder';

type Params = Record<string, unknown>;

export interface UsageService {
  logEvent(name: string, params?: Params): Promise<void>;
  logScreenView(params: Params): Promise<void>;
  setUserId(id: string | null): Promise<void>;
  setUserProperty(name: string, value: string | null): Promise<void>;
  /** Rejects as long as the installation has none. */
  getAppInstanceId(): Promise<string>;
}

let instanceId: string | undefined;

/** Usage events. */
export const firebaseAnalytics: UsageService = phoneServices.firebaseAnalytics ?? {
  logEvent: async (name, params = {}) => record('firebaseAnalytics', 'logEvent', { name, params }),
  logScreenView: async (params) => record('firebaseAnalytics', 'logScreenView', params),
  setUserId: async (id) => record('firebaseAnalytics', 'setUserId', { id }),
  setUserProperty: async (name, value) => record('firebaseAnalytics', 'setUserProperty', { name, value }),
  getAppInstanceId: async () => {
    instanceId ??= randomUUID();
    return instanceId;
  },
};
