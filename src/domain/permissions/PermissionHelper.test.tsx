import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { ErrorDialogScreen } from '@/frame/dialogs/ErrorDialogScreen';
import { LDPermissionDialog } from '@/frame/dialogs/LDPermissionDialog';
import { LDNavigation } from '@/navigation/LDNavigation';
import { createAddressBook } from '@/navigation/links/AddressBook';
import { navigationRef } from '@/navigation/navigationRef';
import { generatePathHandler } from '@/navigation/pathHandler';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { linking } from '@/platform/other-apps/linking';
import { permissionService } from '@/platform/permissions/permissionService';
import { CheckResult, LDPermission } from '@/platform/permissions/permissions';
import { PermissionHelper } from './PermissionHelper';

const { PermissionsDialog, ErrorDialog } = LDNavigableRoute;
const { GRANTED, LIMITED, DENIED } = CheckResult;
const { Camera, Notification, PhotoGallery } = LDPermission;

const Stack = createStackNavigator();
const Home = () => null;

const check = jest.spyOn(permissionService, 'check');
const request = jest.spyOn(permissionService, 'request');
const hasAsked = jest.spyOn(permissionService, 'hasAsked');
const openSettings = jest.spyOn(linking, 'openAppSettings');

const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}

async function ask(permission = Camera) {
  const answer = jest.fn();
  PermissionHelper.checkAndRequestPermission(permission, 'Sell').then(answer, answer);
  await wait();
  return answer;
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  check.mockResolvedValue('denied');
  request.mockResolvedValue('granted');
  hasAsked.mockReturnValue(true);
  openSettings.mockResolvedValue();
  LDNavigation.start(createAddressBook('Home', {}));
  for (const route of [PermissionsDialog, ErrorDialog])
    LDNavigation.addRoute(route, generatePathHandler(route));
  render(
    <IntlProvider locale="en">
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name={PermissionsDialog} component={LDPermissionDialog} />
          <Stack.Screen name={ErrorDialog} component={ErrorDialogScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </IntlProvider>,
  );
  await wait();
});
afterEach(() => jest.useRealTimers());

test('says why before the phone asks, and answers what the person decides', async () => {
  const answer = await ask();
  expect(screen.getByRole('heading', { name: 'Take photos with Lindora' })).toBeOnTheScreen();
  expect(request).not.toHaveBeenCalled();
  await press('Allow');
  expect(request).toHaveBeenCalledTimes(1);
  expect(answer).toHaveBeenCalledWith(GRANTED);
});

test('what is allowed already needs no words', async () => {
  check.mockResolvedValue('limited');
  expect(await ask(PhotoGallery)).toHaveBeenCalledWith(LIMITED);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
});

test('nobody is asked twice: neither after a refusal, nor by a second press', async () => {
  request.mockResolvedValue('blocked');
  const answers = await Promise.all([ask(), ask()]);
  await press('Allow');
  expect(request).toHaveBeenCalledTimes(1);
  for (const answer of answers) expect(answer).toHaveBeenCalledWith(DENIED);
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
});

test.each([
  ['knows beforehand', 'blocked'],
  ['tells only by not asking', 'denied'],
] as const)('leads to the settings where the phone %s that it won’t ask', async (_, status) => {
  check.mockResolvedValue(status);
  request.mockResolvedValue('blocked');
  hasAsked.mockReturnValue(false);
  const answer = await ask();
  if (status === 'denied') await press('Allow');
  expect(answer).not.toHaveBeenCalled();
  await press('Open settings');
  expect(openSettings).toHaveBeenCalledTimes(1);
  expect(answer).toHaveBeenCalledWith(DENIED);
});

test.each([
  ['“Not now”', () => press('Not now')],
  [
    'a link that leads elsewhere',
    async () => {
      act(() => navigationRef.resetRoot({ routes: [{ name: 'Home' }] }));
      await wait();
    },
  ],
])('%s is a no, and the next press may ask again', async (_, leave) => {
  const answer = await ask();
  await leave();
  expect(answer).toHaveBeenCalledWith(DENIED);
  expect(request).not.toHaveBeenCalled();
  await ask();
  expect(screen.getByRole('button', { name: 'Allow' })).toBeOnTheScreen();
});

test('a phone without a camera says so', async () => {
  check.mockResolvedValue('unavailable');
  expect(await ask()).toHaveBeenCalledWith(DENIED);
  expect(screen.getByText('Not available on this phone')).toBeOnTheScreen();
});

test('the phone alone asks for notifications, unless a dialog is wanted first', async () => {
  jest.spyOn(permissionService, 'checkNotifications').mockResolvedValue('denied');
  jest.spyOn(permissionService, 'requestNotifications').mockResolvedValue('granted');
  expect(await ask(Notification)).toHaveBeenCalledWith(GRANTED);

  PermissionHelper.checkAndRequestPermission(Notification, 'Sell', { title: 'Hear of replies' }, true);
  await wait();
  expect(screen.getByText('Hear of replies')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Turn on notifications' })).toBeOnTheScreen();
});

test('a permission without a dialog is refused by an error', async () => {
  expect(await ask(LDPermission.Calendar)).toHaveBeenCalledWith(new Error('Invalid permission requested'));
});
