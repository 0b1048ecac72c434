import appsFlyer from 'react-native-appsflyer';
import type { AttributionService } from '../attribution';
import { withoutSecrets } from '../withoutSecrets';

/** AppsFlyer. */
export const appsFlyerAttribution: AttributionService = {
  setCustomerUserId: async (id) => appsFlyer.setCustomerUserId(id),
  setSharing: async (isAllowed) => appsFlyer.setSharingFilterForPartners(isAllowed ? [] : ['all']),
  async start(options) {
    // AppsFlyer remembers that it was stopped, and would start without sending anything.
    appsFlyer.stop(false);
    await appsFlyer.initSdk(options);
  },
  stop: async () => appsFlyer.stop(true),
  async logEvent(name, params = {}) {
    await appsFlyer.logEvent(name, Object(withoutSecrets(params)));
  },
  getUID: () =>
    new Promise((resolve, reject) => {
      appsFlyer.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id)));
    }),
};
