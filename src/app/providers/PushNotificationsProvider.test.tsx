import { act, waitFor } from '@testing-library/react-native';
import { InboxAlertCountContext } from '@/domain/inbox/InboxAlertCountProvider';
import { openScreen, server, signIn } from '@/domain/testing/openScreen';
import { MarkNotificationReadDocument } from '@/graphql/generated/inbox';
import { RegisterPushTokenDocument } from '@/graphql/generated/notifications';
import { pushNotifications } from '@/platform/other-apps/pushNotifications';
import { recordedCalls } from '@/platform/services/recorder';
import { asyncStore } from '@/platform/storage/asyncStore';
import { logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { PushNotificationsProvider } from './PushNotificationsProvider';

const unreadAlertCount = { __typename: 'UnreadNotificationCount' as const, total: 3, notifications: 1 };

const App = () => (
  <InboxAlertCountContext value={{ unreadAlertCount }}>
    <PushNotificationsProvider />
  </InboxAlertCountContext>
);

const getToken = jest.spyOn(pushNotifications, 'getToken');
const onToken = jest.spyOn(pushNotifications, 'onToken');
const onOpened = jest.spyOn(pushNotifications, 'onOpened');
const setBadgeCount = jest.spyOn(pushNotifications, 'setBadgeCount');
const clear = jest.spyOn(pushNotifications, 'clear');

const registered = () => server.sent('RegisterPushToken').map(({ variables }) => variables.pushToken);
const getNewToken = (token: string) => act(async () => onToken.mock.lastCall?.[0](token));

beforeEach(async () => {
  jest.clearAllMocks();
  await asyncStore.clear();
  getToken.mockResolvedValue('phone');
  server.answer(RegisterPushTokenDocument, { registerPushToken: true });
  server.answer(MarkNotificationReadDocument, { markNotificationRead: true });
});

it('tells the server where to reach a person: once a day, and when the phone gets a new address', async () => {
  await openScreen(App);
  expect(getToken).not.toHaveBeenCalled();
  await act(async () => signIn({}));
  await waitFor(() => expect(registered()).toEqual(['phone']));
  // Phones tell the address that they were asked for.
  await getNewToken('phone');
  await getNewToken('renewed');
  await waitFor(() => expect(registered()).toEqual(['phone', 'renewed']));
  expect(getToken).toHaveBeenCalledTimes(1);

  await openScreen(App, { user: {} });
  await waitFor(() => expect(getToken).toHaveBeenCalledTimes(2));
  expect(registered()).toEqual(['phone', 'renewed']);
});

it('tells the server the same day that somebody else uses the phone now', async () => {
  await openScreen(App, { user: {} });
  await waitFor(() => expect(registered()).toEqual(['phone']));
  await act(async () => signIn({ id: 8 }));
  await waitFor(() => expect(registered()).toEqual(['phone', 'phone']));
});

it('leaves nothing on the phone of who has logged out', async () => {
  await openScreen(App, { user: {} });
  expect(setBadgeCount).toHaveBeenLastCalledWith(3);
  await act(async () => store.dispatch(logout()));
  expect(setBadgeCount).toHaveBeenLastCalledWith(0);
  expect(clear).toHaveBeenCalledTimes(1);
});

it('marks what was opened as read in the inbox, and reports it', async () => {
  await openScreen(App, { user: {} });
  const open = onOpened.mock.lastCall?.[0];
  await act(async () => open?.({ url: 'https://lindora.test/' }));
  expect(server.sent('MarkNotificationRead')).toHaveLength(0);
  await act(async () => open?.({ alertId: '7', analyticsData: { campaign: 'sale' } }));
  expect(server.sent('MarkNotificationRead')[0]?.variables).toMatchObject({
    notificationData: { alertId: '7' },
  });
  expect(recordedCalls('firebaseAnalytics').map(({ details }) => details)).toContainEqual({
    name: 'push_open_event',
    params: expect.objectContaining({ campaign: 'sale' }),
  });
});
