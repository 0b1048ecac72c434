import { createListeners } from '../createListeners';
import { record } from '../services/recorder';
import type { OpenedNotification, pushNotifications as onPhones } from './pushNotifications';

const opened = createListeners<[OpenedNotification]>();

// Automated journeys through the running app open notifications from outside.
Object.assign(globalThis, { lindoraOpenNotification: opened.tell });

/** Push notifications aren't sent to browsers. */
export const pushNotifications: typeof onPhones = {
  getToken: async () => null,
  nameChannel: async () => undefined,
  onToken: () => () => undefined,
  isSandbox: async () => undefined,
  setBadgeCount: async (count) => record('pushNotifications', 'setBadgeCount', { count }),
  clear: async () => record('pushNotifications', 'clear'),
  clearAlert: async (alertId) => record('pushNotifications', 'clearAlert', { alertId }),
  muteAlert: () => () => undefined,
  getLaunchNotification: () => undefined,
  onOpened: opened.add,
};
