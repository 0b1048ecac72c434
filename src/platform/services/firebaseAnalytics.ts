import { randomUUID } from '../random';
import { record } from './recorder';

type Params = Record<string, unknown>;

let instanceId: string | undefined;

/** Usage events. No service is connected in this build. */
export const firebaseAnalytics = {
  logEvent: async (name: string, params: Params = {}): Promise<void> =>
    record('firebaseAnalytics', 'logEvent', { name, params }),
  logScreenView: async (params: Params): Promise<void> =>
    record('firebaseAnalytics', 'logScreenView', params),
  setUserId: async (id: string | null): Promise<void> => record('firebaseAnalytics', 'setUserId', { id }),
  setUserProperty: async (name: string, value: string | null): Promise<void> =>
    record('firebaseAnalytics', 'setUserProperty', { name, value }),
  getAppInstanceId: async (): Promise<string> => {
    instanceId ??= randomUUID();
    return instanceId;
  },
};
