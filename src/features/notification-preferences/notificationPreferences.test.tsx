import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { PushNotificationContext } from '@/domain/permissions/push/PushNotificationContext';
import { openScreen, server } from '@/domain/testing/openScreen';
import {
  UpdateNotificationPreferenceChannelDocument,
  UserNotificationPrefsDocument,
} from '@/graphql/generated/notifications';
import { navigationRef } from '@/navigation/navigationRef';
import { NotificationPreferenceRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { linking } from '@/platform/other-apps/linking';
import type { PermissionStatus } from '@/platform/permissions/permissionService';
import { NotificationPreferencesModalScreen } from './NotificationPreferencesModalScreen';
import { UserNotificationsPreferencesScreen } from './UserNotificationsPreferencesScreen';

const { PreferenceCenter, PreferenceModal } = NotificationPreferenceRoute;

const channel = (type: string, enabled: boolean) => ({
  type,
  title: type === 'push' ? 'Push' : 'Email',
  enabled,
  enabledSubtitle: `${type} on`,
  disabledSubtitle: `${type} off`,
});

/** Opens the list, and from it the sheet of its one row. */
async function openSheet(pushPermissionStatus: PermissionStatus) {
  server.answer(UserNotificationPrefsDocument, {
    userNotificationPreferences: [
      {
        id: 'chats',
        title: 'Conversations',
        preferences: [
          { id: 'messages', title: 'Messages', channels: [channel('email', false), channel('push', true)] },
        ],
      },
    ],
  });
  const permission = {
    pushPermissionStatus,
    openPushPermissionDialog: () => undefined,
    closePushPermissionDialog: () => undefined,
    requestPushPermission: async () => pushPermissionStatus,
    setPushPermissionStatus: () => undefined,
  };
  const within = (Screen: () => React.ReactNode) => () => (
    <PushNotificationContext value={permission}>
      <Screen />
    </PushNotificationContext>
  );
  await openScreen(within(UserNotificationsPreferencesScreen), {
    route: PreferenceCenter,
    user: {},
    leadsTo: [LDNavigableRoute.ErrorDialog],
    screens: { [PreferenceModal]: within(NotificationPreferencesModalScreen) },
  });
  const row = await screen.findByRole('button', { name: 'Messages, Edit' });
  const hasBanner = screen.queryByRole('button', { name: 'Navigate to device settings' }) !== null;
  await userEvent.setup().press(row);
  await screen.findByRole('switch', { name: 'Push' });
  return hasBanner;
}

test('switches a way of being notified, and back when the server refuses', async () => {
  expect(await openSheet('granted')).toBe(false);
  const user = userEvent.setup();
  const push = () => screen.getByRole('switch', { name: 'Push' });
  expect(push()).toBeChecked();

  server.answer(UpdateNotificationPreferenceChannelDocument, {
    updateNotificationPreferenceChannel: true,
  });
  await user.press(push());
  expect(push()).not.toBeChecked();
  expect(screen.getByText('push off')).toBeOnTheScreen();

  server.answer(UpdateNotificationPreferenceChannelDocument, { updateNotificationPreferenceChannel: false });
  await user.press(screen.getByRole('switch', { name: 'Email' }));
  await waitFor(() => expect(server.sent('UpdateNotificationPreferenceChannel')).toHaveLength(2));
  expect(server.requests.at(-1)?.variables).toEqual({
    preferenceId: 'messages',
    channelType: 'email',
    enabled: true,
  });
  expect(await screen.findByText(new RegExp(`^${LDNavigableRoute.ErrorDialog}`))).toBeOnTheScreen();
  act(() => navigationRef.goBack());
  expect(await screen.findByRole('switch', { name: 'Email' })).not.toBeChecked();
});

test('shows what the server has taken last when quick changes get lost', async () => {
  await openSheet('granted');
  server.answer(UpdateNotificationPreferenceChannelDocument, () => {
    throw new TypeError('Network request failed');
  });
  const push = screen.getByRole('switch', { name: 'Push' });
  fireEvent.press(push);
  fireEvent.press(push);
  await waitFor(() => expect(server.sent('UpdateNotificationPreferenceChannel')).toHaveLength(2));
  expect(server.requests.map(({ variables }) => variables.enabled).slice(-2)).toEqual([false, true]);
  expect(await screen.findByText(new RegExp(`^${LDNavigableRoute.ErrorDialog}`))).toBeOnTheScreen();
  act(() => navigationRef.goBack());
  expect(await screen.findByRole('switch', { name: 'Push' })).toBeChecked();
});

test('leads to the settings of the phone while it keeps notifications back', async () => {
  const openSettings = jest.spyOn(linking, 'openNotificationSettings').mockResolvedValue();
  expect(await openSheet('blocked')).toBe(true);
  const push = screen.getByRole('switch', { name: 'Push' });
  expect(push).not.toBeChecked();
  expect(push).toBeDisabled();
  await userEvent.setup().press(screen.getByRole('button', { name: 'Push' }));
  expect(openSettings).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('switch', { name: 'Email' })).toBeEnabled();
});
