import { NavigationContainer, StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { ExplainedError } from '@/data/errors/ExplainedError';
import { Button } from '@/kit/core/Button';
import { ToastProvider } from '@/kit/core/toast/ToastProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { createAddressBook } from '@/navigation/links/AddressBook';
import { navigationRef } from '@/navigation/navigationRef';
import { generatePathHandler } from '@/navigation/pathHandler';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { login, logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { createStackNavigator } from './createStackNavigator';
import { ErrorDialogScreen } from './dialogs/ErrorDialogScreen';
import { useAction } from './useAction';

jest.useFakeTimers();
const Stack = createStackNavigator();
const FORM = 'Form';
const OTHER = 'Other';
const texts = { send: 'Send', vote: 'Vote', sent: 'Not sent', voted: 'Not counted' };

let refuse: () => void;
const send = jest.fn(
  () =>
    new Promise((_, reject) => {
      refuse = () => reject(new ExplainedError({ title: texts.sent }));
    }),
);

const vote = async () => {
  throw new ExplainedError({ title: texts.voted });
};

function Form() {
  const sending = useAction(send);
  const voting = useAction(vote);
  return (
    <>
      <Button onClick={sending.run}>{texts.send}</Button>
      <Button onClick={voting.run}>{texts.vote}</Button>
    </>
  );
}

const settle = () => act(() => jest.advanceTimersByTimeAsync(500));
const move = async (action: () => void) => {
  act(action);
  await settle();
};
const shown = () => navigationRef.getCurrentRoute()?.name;

beforeEach(async () => {
  LDNavigation.start(createAddressBook('Home', {}), (path) => generatePathHandler(path));
  render(
    <IntlProvider locale="en">
      <NavigationContainer
        ref={navigationRef}
        navigationInChildEnabled
        initialState={{ routes: [{ name: 'Home' }, { name: FORM }] }}
      >
        <ToastProvider>
          <Stack.Navigator>
            <Stack.Screen name="Home">{() => <Text>Home</Text>}</Stack.Screen>
            <Stack.Screen name={FORM} component={Form} />
            <Stack.Screen name={OTHER}>{() => <Text>Other</Text>}</Stack.Screen>
            <Stack.Screen name={LDNavigableRoute.ErrorDialog} component={ErrorDialogScreen} />
          </Stack.Navigator>
        </ToastProvider>
      </NavigationContainer>
    </IntlProvider>,
  );
  await settle();
  send.mockClear();
  act(() => {
    fireEvent.press(screen.getByRole('button', { name: texts.send }));
    fireEvent.press(screen.getByRole('button', { name: texts.send }));
  });
  expect(send).toHaveBeenCalledTimes(1);
});

test('says at once why it failed', async () => {
  await move(refuse);
  expect(shown()).toBe(LDNavigableRoute.ErrorDialog);
  expect(screen.getByText(texts.sent)).toBeOnTheScreen();
});

test('tells of two failures at once with one dialog', async () => {
  fireEvent.press(screen.getByRole('button', { name: texts.vote }));
  await move(refuse);
  expect(screen.getByText(texts.sent)).toBeOnTheScreen();
  await move(() => navigationRef.goBack());
  expect(shown()).toBe(FORM);
});

test('lets people finish what they have opened meanwhile', async () => {
  await move(() => navigationRef.navigate(OTHER));
  await move(refuse);
  expect(shown()).toBe(OTHER);
  await move(() => navigationRef.goBack());
  expect(shown()).toBe(LDNavigableRoute.ErrorDialog);
});

test('tells those who have left without getting in their way', async () => {
  await move(() => navigationRef.goBack());
  await move(() => navigationRef.navigate(OTHER));
  act(refuse);
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(screen.getByText(texts.sent)).toBeOnTheScreen();
  expect(shown()).toBe(OTHER);
});

test.each([
  ['it also if the screen was covered then and closes without being seen again', () => {}, 1],
  ['nothing of it to whoever has logged out', () => store.dispatch(logout()), 0],
])('tells %s', async (_, leave, count) => {
  const jwtToken = `.${btoa(JSON.stringify({ user_id: 7 }))}.`;
  store.dispatch(login({ jwtToken, refreshToken: 'refresh', djangoToken: 'django' }));
  await move(() => navigationRef.navigate(OTHER));
  await move(refuse);
  expect(screen.queryByText(texts.sent)).toBeNull();
  await move(() => {
    navigationRef.dispatch(StackActions.popToTop());
    leave();
  });
  expect(screen.queryAllByText(texts.sent)).toHaveLength(count);
  expect(shown()).toBe('Home');
});
