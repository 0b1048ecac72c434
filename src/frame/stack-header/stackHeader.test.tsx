import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LDNavigation } from '@/navigation/LDNavigation';
import { createStackNavigator } from '../createStackNavigator';
import type { StackHeaderConfiguration } from './StackHeaderConfiguration';
import { useStackHeaderConfiguration } from './useStackHeaderConfiguration';

const Stack = createStackNavigator();

let updateHeader: (configuration: StackHeaderConfiguration) => void;

let initial: StackHeaderConfiguration;

function Page() {
  ({ updateHeader } = useStackHeaderConfiguration(initial));
  return null;
}

function open(configuration: StackHeaderConfiguration) {
  initial = configuration;
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

const buttons = () =>
  screen.queryAllByRole('button').map(({ props }) => props['aria-label'] ?? props.accessibilityLabel);

const cancel = { title: 'Cancel', suffixTestID: '.cancel', pressHandler: jest.fn() };

test('shows the way back and the title, until the screen says otherwise', () => {
  open({ title: 'Year' });
  expect(screen.getByText('Year')).toBeOnTheScreen();
  expect(buttons()).toEqual(['Back']);
  act(() => updateHeader({ leftNavigationBarItems: [cancel] }));
  // Neither the old title nor the name of the route.
  expect(screen.queryByText(/Year|Page/)).toBeNull();
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  expect(screen.getByText('Cancel')).toBeOnTheScreen();
  act(() => updateHeader({ title: 'Year', hideHeader: true }));
  expect(screen.queryByText('Year')).toBeNull();
});

test('closes the whole flow after its own answer, and has room for a band below', () => {
  const calls: string[] = [];
  jest.spyOn(LDNavigation, 'popRootNavigator').mockImplementation(() => void calls.push('closed'));
  open({
    allowModalDismissal: true,
    onModalDismissal: () => calls.push('answered'),
    subHeader: { headerHeight: 40, headerFunction: () => <Text>2015, Ford</Text> },
  });
  expect(screen.getByText('2015, Ford')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(calls).toEqual(['answered', 'closed']);
});
