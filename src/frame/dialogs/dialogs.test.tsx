import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { PermissionsDialogueName } from '@/analytics/LDAnalyticsPermissions';
import { navigationRef } from '@/navigation/navigationRef';
import { pressBack } from '@/platform/screen/back.web';
import { createStackNavigator } from '../createStackNavigator';
import { AffirmRejectDialogScreen } from './AffirmRejectDialogScreen';
import { ErrorDialogScreen } from './ErrorDialogScreen';
import { LDPermissionDialog } from './LDPermissionDialog';

const Stack = createStackNavigator();
const Home = () => <Text>Home</Text>;

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <IntlProvider locale="en">
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="Listing" component={Home} />
          <Stack.Screen name="Question" component={AffirmRejectDialogScreen} />
          <Stack.Screen name="Permission" component={LDPermissionDialog} />
          <Stack.Screen name="Error" component={ErrorDialogScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </IntlProvider>,
  );
  act(() => navigationRef.navigate('Listing'));
});
afterEach(() => {
  wait(1000);
  jest.useRealTimers();
});

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const open = (name: string, props: object) => act(() => navigationRef.navigate(name, { props }));
const currentScreen = () => navigationRef.getCurrentRoute()?.name;
/** Answers whether a screen has dealt with the key; otherwise the navigation goes back too. */
function goBack() {
  let isHandled = false;
  act(() => {
    isHandled = pressBack();
  });
  return isHandled;
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

const question = () => ({
  title: 'Delete?',
  affirmText: 'Delete',
  rejectText: 'Keep',
  onAffirm: jest.fn(() => navigationRef.isReady() && currentScreen()),
  onReject: jest.fn(),
});

it('acts once on a button that is pressed twice, when the dialog has closed', () => {
  const { onAffirm, onReject, ...texts } = question();
  open('Question', { onAffirm, onReject, ...texts });
  press('Delete');
  press('Delete');
  wait(1000);
  expect(onAffirm).toHaveBeenCalledTimes(1);
  expect(onAffirm).toHaveReturnedWith('Listing');
  expect(onReject).not.toHaveBeenCalled();
  expect(currentScreen()).toBe('Listing');
});

it('lets the question stand where the second button only does something', () => {
  const dialog = { ...question(), dismissOnReject: false };
  open('Question', dialog);
  press('Keep');
  wait(1000);
  expect(dialog.onReject).toHaveBeenCalledTimes(1);
  expect(currentScreen()).toBe('Question');

  expect(goBack()).toBe(true);
  wait(1000);
  expect(dialog.onReject).toHaveBeenCalledTimes(1);
  expect(currentScreen()).toBe('Listing');
});

it('takes the back key for a no to a permission, and closes nothing else', () => {
  const permission = { onGranted: jest.fn(), onDenied: jest.fn() };
  open('Permission', {
    screenName: PermissionsDialogueName.Camera,
    title: 'Camera',
    prompt: 'To take photos',
    ...permission,
  });
  expect(goBack()).toBe(true);
  wait(1000);
  expect(permission.onDenied).toHaveBeenCalledTimes(1);
  expect(permission.onGranted).not.toHaveBeenCalled();
  expect(currentScreen()).toBe('Listing');
});

it('lets an error be left by the back key unless something must be done about it', () => {
  const onDismiss = jest.fn();
  const actions = [{ label: 'Verify phone', actionPath: '/verify' }];
  open('Error', { ldException: { actions, dismissible: false }, onDismiss });
  expect(goBack()).toBe(true);
  wait(1000);
  expect(currentScreen()).toBe('Error');

  open('Error', { ldException: { actions, dismissible: true }, onDismiss });
  goBack();
  goBack();
  wait(1000);
  expect(currentScreen()).toBe('Listing');
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

it('goes on once after an error that was read', () => {
  const onDismiss = jest.fn();
  open('Error', { error: { message: 'Failed' }, onDismiss });
  // Both before the dialog has gone.
  act(() => {
    press('Got it');
    press('Got it');
  });
  wait(1000);
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(currentScreen()).toBe('Listing');
});
