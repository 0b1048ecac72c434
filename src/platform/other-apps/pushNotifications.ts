import { getIosPushNotificationServiceEnvironmentAsync } from 'expo-application';
import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  dismissAllNotificationsAsync,
  dismissNotificationAsync,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPresentedNotificationsAsync,
  type Notification,
  type NotificationResponse,
  setBadgeCountAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { OS } from '../device/os';

/** What the server has put into a notification that the person has pressed. */
export interface OpenedNotification {
  /** Where it leads. */
  url?: string;
  /** The row of the inbox that it announced. */
  alertId?: string;
  alertMetadata?: unknown;
  /** The chat, if the notification announces a message. */
  threadId?: string;
  analyticsData?: Record<string, string | number | boolean | null>;
}

type Trigger = Notification['request']['trigger'];

/** The payload of a notification lies in another place on each system. */
function getPayload(trigger: Trigger): object | undefined {
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return undefined;
  return ('remoteMessage' in trigger ? trigger.remoteMessage?.data : trigger.payload) ?? undefined;
}

/** Android hands on texts only. Nothing for a text that was no record. */
function readRecord(value: unknown) {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
}

function read({ request }: Notification): OpenedNotification {
  const { content, trigger } = request;
  const data: Record<string, unknown> = { ...getPayload(trigger), ...content.data };
  const { analyticsData, alertMetadata, ab_uri: brazeUrl } = data;
  return {
    // Braze has a name of its own for where its notifications lead on iPhones.
    ...(typeof brazeUrl === 'string' && { url: brazeUrl }),
    ...data,
    analyticsData: readRecord(analyticsData),
    alertMetadata: readRecord(alertMetadata) ?? alertMetadata,
  };
}

/** A later message can take over the identifier of the one that it replaces. */
const isSame = (one: NotificationResponse, other: NotificationResponse | null) =>
  one.notification.request.identifier === other?.notification.request.identifier &&
  one.notification.date === other.notification.date;

/**
 * The last notification that was opened while somebody listened. The phone's package keeps it for good, and Android draws
 * a running app anew, as for another text size: it must not open its page again then.
 */
let settled: NotificationResponse | null = null;

/** The notification that has brought up the app, or its newest drawing. */
function getLaunch(): NotificationResponse | null {
  const last = getLastNotificationResponse();
  return last && !isSame(last, settled) ? last : null;
}

const mutedAlerts = new Set<string>();

// What arrives while the app is open is shown unless somebody says in time that it isn't wanted.
setNotificationHandler({
  handleNotification: async (notification) => {
    const isNews = !mutedAlerts.has(String(read(notification).alertId));
    return {
      shouldShowBanner: isNews,
      shouldShowList: isNews,
      shouldPlaySound: isNews,
      // The number on the app's icon is counted by the app itself.
      shouldSetBadge: false,
    };
  },
});

/** The package's own channel, which it would call "Miscellaneous"; native/plugins.js names it to Firebase. */
const CHANNEL = 'expo_notifications_fallback_notification_channel';

/** The notifications that the marketplace sends to this phone. */
export const pushNotifications = {
  /** The address of this phone, for whoever sends them. Asks the person nothing. */
  getToken: async (): Promise<string | null> => (await getDevicePushTokenAsync()).data ?? null,
  /**
   * Names the notifications in Android's settings. While their channel doesn't exist, those that come in the background
   * go into one of Firebase's, and never show over other apps. Only its name can be changed later.
   */
  nameChannel: async (name: string): Promise<void> => {
    if (OS !== 'android') return;
    const channel = { name, importance: AndroidImportance.HIGH, enableVibrate: true, showBadge: true };
    await setNotificationChannelAsync(CHANNEL, channel);
  },
  /** Tells of a new push token, which phones get now and then. */
  onToken: (listener: (token: string) => void): (() => void) => {
    const subscription = addPushTokenListener(({ data }) => listener(data));
    return () => subscription.remove();
  },
  /** Whether the token is for Apple's sandbox, which reaches apps in development. Nothing on Android. */
  isSandbox: async (): Promise<boolean | undefined> =>
    OS === 'ios' ? (await getIosPushNotificationServiceEnvironmentAsync()) === 'development' : undefined,
  /** The number on the app's icon. */
  setBadgeCount: async (count: number): Promise<void> => {
    await setBadgeCountAsync(count);
  },
  /** Takes the app's notifications off the phone. */
  clear: (): Promise<void> => dismissAllNotificationsAsync(),
  /** Takes only those notifications off the phone that announced this row of the inbox. */
  clearAlert: async (alertId: string): Promise<void> => {
    const shown = await getPresentedNotificationsAsync();
    const about = shown.filter((notification) => String(read(notification).alertId) === alertId);
    await Promise.all(about.map(({ request }) => dismissNotificationAsync(request.identifier)));
  },
  /** Shows none about this row of the inbox, as somebody is reading what it announces. Answers how to end that. */
  muteAlert: (alertId: string): (() => void) => {
    mutedAlerts.add(alertId);
    return () => void mutedAlerts.delete(alertId);
  },
  /** The notification that started the app, if one did. */
  getLaunchNotification: (): OpenedNotification | undefined => {
    const response = getLaunch();
    return response ? read(response.notification) : undefined;
  },
  /** Tells of those that are opened while the app runs. */
  onOpened: (listener: (notification: OpenedNotification) => void): (() => void) => {
    // The notification that started the app is told here too: leave it out.
    const launch = getLastNotificationResponse();
    let latest = launch;
    const subscription = addNotificationResponseReceivedListener((response) => {
      latest = response;
      if (!isSame(response, launch)) listener(read(response.notification));
    });
    return () => {
      // The phone may know of a newer one by now, which has brought up the next drawing.
      settled = latest;
      subscription.remove();
    };
  },
};
