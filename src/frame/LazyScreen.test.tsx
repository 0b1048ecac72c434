import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { createStackNavigator } from './createStackNavigator';
import { fetchLikelyScreens, renderScreens, type ScreenTable } from './screenTable';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

function open(table: ScreenTable) {
  const Stack = createStackNavigator();
  const screens = renderScreens(Stack, table);
  render(
    <IntlProvider locale="en">
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContainer>
          <Stack.Navigator>{screens}</Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </IntlProvider>,
  );
}

const Page = () => <Text>Here</Text>;

test('asks once for code that fails, and again when told to', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest.fn().mockRejectedValueOnce(new Error('Offline')).mockResolvedValue(Page);
  open({ Page: { signedOut: true, load } });
  const tryAgain = await screen.findByRole('button', { name: 'Try again' });
  expect(load).toHaveBeenCalledTimes(1);
  await userEvent.setup().press(tryAgain);
  expect(await screen.findByText('Here')).toBeOnTheScreen();
  expect(load).toHaveBeenCalledTimes(2);
});

test('shows a screen at once whose code is there already', async () => {
  const table: ScreenTable = { Page: { signedOut: true, load: async () => Page, isLikelyNext: true } };
  await act(async () => fetchLikelyScreens(table));
  open(table);
  expect(screen.getByText('Here')).toBeOnTheScreen();
});
