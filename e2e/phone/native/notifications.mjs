/** Notifications, from the server to the phone's list and into the app. */
import { answers } from './answers.mjs';
import { createEmitter } from './emitter.mjs';

const { host } = globalThis;
const isAndroid = host.os === 'android';

/** Each system puts what the server has sent into a place of its own. Android knows texts only. */
const describe = ({ title, ...data }) => ({
  date: host.now(),
  request: {
    identifier: host.randomUUID(),
    content: { title, data: isAndroid ? data : null },
    trigger: { type: 'push', ...(isAndroid ? { remoteMessage: { data } } : { payload: data }) },
  },
});

const opened = (notification) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification,
});

const emitter = createEmitter();
const handler = createEmitter();
const arriving = new Map();
let last = host.launch.notification ? opened(describe(host.launch.notification)) : null;

/** Those that the phone shows. */
let shown = [];

export const notifications = {
  /** While the app is open, the phone shows a notification only if the app says so. */
  arrive: (message) => {
    const notification = describe(message);
    const id = notification.request.identifier;
    arriving.set(id, notification);
    handler.tell('onHandleNotification', { id, notification });
  },
  isShown: (title) => shown.some(({ request }) => request.content.title === title),
  open: (message) => {
    last = opened(describe(message));
    emitter.tell('onDidReceiveNotificationResponse', last);
  },
};

export const notificationModules = {
  ExpoNotificationsHandlerModule: answers({
    ...handler,
    handleNotificationAsync: async (id, { shouldShowBanner, shouldShowList }) => {
      if (shouldShowBanner || shouldShowList) shown.push(arriving.get(id));
      arriving.delete(id);
    },
  }),
  ExpoNotificationsEmitter: answers({ ...emitter, getLastNotificationResponse: () => last }),
  ExpoNotificationPresenter: answers({
    getPresentedNotificationsAsync: async () => shown,
    dismissNotificationAsync: async (id) => {
      shown = shown.filter(({ request }) => request.identifier !== id);
    },
    dismissAllNotificationsAsync: async () => {
      shown = [];
    },
  }),
  ExpoPushTokenManager: answers({
    ...createEmitter(),
    getDevicePushTokenAsync: async () => `address of this ${host.os} phone`,
  }),
};
