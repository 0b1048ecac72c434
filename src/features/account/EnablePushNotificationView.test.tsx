import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as analytics from '@/analytics/logEvent';
import { useRequestPushNotificationPermission } from '@/domain/permissions/push/useRequestPushNotificationPermission';
import { PushPermissions } from '@/domain/testing/PushPermissions';
import { Button } from '@/kit/core/Button';
import { setAppState } from '@/platform/device/appStateSource.web';
import { linking } from '@/platform/other-apps/linking';
import { permissionService } from '@/platform/permissions/permissionService';
import { EnablePushNotificationView } from './EnablePushNotificationView';

const check = jest.spyOn(permissionService, 'checkNotifications');
const openSettings = jest.spyOn(linking, 'openNotificationSettings');
const log = jest.spyOn(analytics, 'logEvent');

const wait = (time = 1000) => act(() => jest.advanceTimersByTimeAsync(time));

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  localStorage.clear();
  openSettings.mockResolvedValue();
});
afterEach(() => jest.useRealTimers());

test('the invitation goes once notifications are turned on in the settings, which is reported once', async () => {
  check.mockResolvedValue('denied');
  render(<EnablePushNotificationView />, { wrapper: PushPermissions });
  await wait();
  await press('Turn on notifications');
  expect(openSettings).toHaveBeenCalledTimes(1);

  const lookIntoSettings = async () => {
    act(() => setAppState('background'));
    await wait();
    act(() => setAppState('active'));
    await wait();
  };
  check.mockResolvedValue('blocked');
  await lookIntoSettings();
  expect(screen.getByText('Notifications are off')).toBeOnTheScreen();
  log.mockClear();
  check.mockResolvedValue('granted');
  await lookIntoSettings();
  await lookIntoSettings();
  expect(screen.queryByText('Notifications are off')).not.toBeOnTheScreen();
  expect(log.mock.calls.filter(([name]) => name === 'push_permission_status_change')).toEqual([
    ['push_permission_status_change', { previous_value: 'blocked', current_value: 'granted' }],
  ]);
});

const allow = 'Allow';

function Onboarding() {
  const { requestNotificationPermissionForFirstTime } = useRequestPushNotificationPermission();
  return <Button onClick={() => void requestNotificationPermissionForFirstTime()}>{allow}</Button>;
}

test('the invitation goes as soon as somebody agrees in the onboarding', async () => {
  check.mockResolvedValue('denied');
  jest.spyOn(permissionService, 'requestNotifications').mockResolvedValue('granted');
  render(
    <>
      <Onboarding />
      <EnablePushNotificationView />
    </>,
    { wrapper: PushPermissions },
  );
  await wait();
  expect(screen.getByText('Notifications are off')).toBeOnTheScreen();
  await press(allow);
  expect(screen.queryByText('Notifications are off')).not.toBeOnTheScreen();
});
