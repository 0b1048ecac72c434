import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import * as analytics from '@/analytics/logEvent';
import { LDLivePermissionProvider } from '@/domain/permissions/push/LDLivePermissionProvider';
import { PushNotificationPermissionProvider } from '@/domain/permissions/push/PushNotificationPermissionProvider';
import { useRequestPushNotificationPermission } from '@/domain/permissions/push/useRequestPushNotificationPermission';
import { Button } from '@/kit/core/Button';
import { setAppState } from '@/platform/device/appStateSource.web';
import { linking } from '@/platform/other-apps/linking';
import { permissionService } from '@/platform/permissions/permissionService';
import { store } from '@/state/store';
import { EnablePushNotificationView } from './EnablePushNotificationView';

const check = jest.spyOn(permissionService, 'checkNotifications');
const openSettings = jest.spyOn(linking, 'openNotificationSettings');
const log = jest.spyOn(analytics, 'logEvent');

const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 0, left: 0, right: 0, bottom: 0 };

const Surroundings = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <IntlProvider locale="en">
      <SafeAreaProvider initialMetrics={{ frame, insets }}>
        <LDLivePermissionProvider>
          <PushNotificationPermissionProvider>{children}</PushNotificationPermissionProvider>
        </LDLivePermissionProvider>
      </SafeAreaProvider>
    </IntlProvider>
  </Provider>
);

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
  render(<EnablePushNotificationView />, { wrapper: Surroundings });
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
    { wrapper: Surroundings },
  );
  await wait();
  expect(screen.getByText('Notifications are off')).toBeOnTheScreen();
  await press(allow);
  expect(screen.queryByText('Notifications are off')).not.toBeOnTheScreen();
});
