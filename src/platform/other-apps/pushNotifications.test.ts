import type { Notification, NotificationHandler, NotificationResponse } from 'expo-notifications';

type Listener = (response: NotificationResponse) => void;

let mockLaunch: NotificationResponse | null = null;
const mockListeners: Listener[] = [];
const mockShown: Notification[] = [];
const mockDismiss = jest.fn();
let mockHandler: NotificationHandler | null = null;

jest.mock('expo-application', () => ({}));
jest.mock('expo-notifications', () => ({
  AndroidImportance: { HIGH: 6 },
  setNotificationChannelAsync: jest.fn(),
  getLastNotificationResponse: () => mockLaunch,
  getPresentedNotificationsAsync: async () => mockShown,
  dismissNotificationAsync: (identifier: string) => mockDismiss(identifier),
  setNotificationHandler: (handler: NotificationHandler) => {
    mockHandler = handler;
  },
  addNotificationResponseReceivedListener: (listener: Listener) => {
    mockListeners.push(listener);
    return { remove: jest.fn() };
  },
}));

// The phone's own file; tests otherwise get the browser's.
const { pushNotifications } =
  jest.requireActual<typeof import('./pushNotifications')>('./pushNotifications.ts');

const opened = (identifier: string, trigger: object | null, data: object | null = null, date = 0) =>
  ({ notification: { date, request: { identifier, trigger, content: { data } } } }) as NotificationResponse;

test('Android lets notifications show over other apps, and shake the phone', async () => {
  const { setNotificationChannelAsync: open } = jest.requireMock('expo-notifications');
  await pushNotifications.nameChannel('Messages');
  const channel = { name: 'Messages', importance: 6, enableVibrate: true, showBadge: true };
  expect(open.mock.calls).toEqual([[expect.any(String), channel]]);
});

const campaign = { campaign: 'sale' };
const metadata = { source: 'chat' };

test.each([
  [
    'Android, where all values are texts',
    {
      type: 'push',
      remoteMessage: {
        data: {
          alertId: '7',
          alertMetadata: JSON.stringify(metadata),
          analyticsData: JSON.stringify(campaign),
        },
      },
    },
  ],
  ['iOS', { type: 'push', payload: { alertId: '7', alertMetadata: metadata, analyticsData: campaign } }],
])('reads what came with a notification on %s', (_, trigger) => {
  mockLaunch = opened('a', trigger);
  expect(pushNotifications.getLaunchNotification()).toEqual({
    alertId: '7',
    alertMetadata: metadata,
    analyticsData: campaign,
  });
});

test('tells the notification that started the app once', () => {
  mockLaunch = opened('a', null, { alertId: '7' });
  const listener = jest.fn();
  pushNotifications.onOpened(listener);
  mockListeners.at(-1)?.(mockLaunch);
  expect(listener).not.toHaveBeenCalled();
  // A newer message of the same chat stands in the place of the last one.
  mockListeners.at(-1)?.(opened('a', null, { alertId: '7', text: 'newer' }, 1));
  mockListeners.at(-1)?.(opened('b', null, { alertId: '8' }));
  expect(listener.mock.calls).toEqual([
    [expect.objectContaining({ text: 'newer' })],
    [expect.objectContaining({ alertId: '8' })],
  ]);
});

test('tells an app that is drawn anew only of what was opened since', () => {
  mockLaunch = opened('a', null, { alertId: '7' });
  const stop = pushNotifications.onOpened(jest.fn());
  expect(pushNotifications.getLaunchNotification()).toMatchObject({ alertId: '7' });
  stop();
  expect(pushNotifications.getLaunchNotification()).toBeUndefined();
  mockLaunch = opened('b', null, { alertId: '8' });
  expect(pushNotifications.getLaunchNotification()).toMatchObject({ alertId: '8' });
});

test('the notification that brings back the app can come before its old window is gone', () => {
  mockLaunch = opened('a', null, { alertId: '7' });
  const stop = pushNotifications.onOpened(jest.fn());
  mockLaunch = opened('b', null, { alertId: '8' });
  stop();
  expect(pushNotifications.getLaunchNotification()).toMatchObject({ alertId: '8' });
});

test('finds where a notification of the marketing team leads on an iPhone', () => {
  mockLaunch = opened('braze', { type: 'push', payload: { ab_uri: 'ldapp://messages' } });
  expect(pushNotifications.getLaunchNotification()).toMatchObject({ url: 'ldapp://messages' });
});

test('takes only what was about one alert off the phone', async () => {
  mockShown.push(
    opened('a', null, { alertId: 7 }).notification,
    opened('b', null, { alertId: '8' }).notification,
    opened('c', null).notification,
  );
  await pushNotifications.clearAlert('7');
  expect(mockDismiss.mock.calls).toEqual([['a']]);
});

test('shows what arrives while the app is open, except about the chat that is being read', async () => {
  const showsAbout = async (alertId: string) =>
    (await mockHandler?.handleNotification(opened('a', null, { alertId }).notification))?.shouldShowBanner;
  const unmute = pushNotifications.muteAlert('7');
  expect([await showsAbout('7'), await showsAbout('8')]).toEqual([false, true]);
  unmute();
  expect(await showsAbout('7')).toBe(true);
});
