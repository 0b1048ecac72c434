import { createListeners } from './createListeners';
import type { OpenedNotification, pushNotifications as onPhones } from './pushNotifications';
import { record } from './services/recorder';

const opened = createListeners<[OpenedNotification]>();

// Journeys through the running app open one from outside.
Object.assign(globalThis, { lindoraOpenNotification: opened.tell });

/** The marketplace sends none to browsers. */
export const pushNotifications: typeof onPhones = {
  getToken: async () => null,
  onToken: () => () => undefined,
  isSandbox: async () => undefined,
  setBadgeCount: async (count) => record('pushNotifications', 'setBadgeCount', { count }),
  clear: async () => record('pushNotifications', 'clear'),
  clearAlert: async (alertId) => record('pushNotifications', 'clearAlert', { alertId }),
  muteAlert: () => () => undefined,
  getLaunchNotification: () => undefined,
  onOpened: opened.add,
};
