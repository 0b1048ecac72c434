import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { LDLoadingContextProvider } from '@/kit/native/status/LDLoadingContextProvider';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { navigationRef } from '@/navigation/navigationRef';
import { LogOutDialog } from './LogOutDialog';

const mockLogout = jest.fn<Promise<void>, []>();
jest.mock('@/domain/session/useAuth', () => ({ useAuth: () => ({ handleLogout: mockLogout }) }));

const Stack = createStackNavigator();

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <IntlProvider locale="en">
      <LDLoadingContextProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen name="Dialog" component={LogOutDialog} />
          </Stack.Navigator>
        </NavigationContainer>
      </LDLoadingContextProvider>
    </IntlProvider>,
  );
});
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const pressLogOut = async () => {
  fireEvent.press(screen.getByRole('button', { name: 'Log out' }));
  await wait(20);
};

it('tells that the session couldn’t be ended, and lets one try again', async () => {
  const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockImplementation(() => undefined);
  const error = new Error('offline');
  let fail = (_error: Error): void => undefined;
  mockLogout.mockImplementationOnce(
    () =>
      new Promise((_, reject) => {
        fail = reject;
      }),
  );

  await pressLogOut();
  expect(screen.getByText('Logging out...')).toBeOnTheScreen();
  fail(error);
  await wait(500);
  expect(screen.queryByText('Logging out...')).toBeNull();
  expect(presentError).toHaveBeenCalledWith({ error });

  mockLogout.mockResolvedValueOnce();
  await pressLogOut();
  expect(mockLogout).toHaveBeenCalledTimes(2);
});
