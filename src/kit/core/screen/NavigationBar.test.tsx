import { fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { LDNavigation } from '@/navigation/LDNavigation';
import { NavigationBar, type NavigationBarProps } from './NavigationBar';

const show = (props: NavigationBarProps) =>
  render(
    <IntlProvider locale="en">
      <NavigationBar testId="bar" {...props}>
        <Text>Title</Text>
      </NavigationBar>
    </IntlProvider>,
  );

const measure = (part: string, width: number) =>
  fireEvent(screen.getByTestId(`bar.${part}`, { includeHiddenElements: true }), 'layout', {
    nativeEvent: { layout: { width, height: 40 } },
  });

// React Native's test window is 750 wide, of which the bar's edges take 32.
it.each([
  ['centred', 400, 48, 158],
  ['beside the button', 400, 48, 159],
  ['beside the button', 622, 48, 20],
])('puts the title %s: %i wide between %i and %i', (place, title, backButton, actions) => {
  show({ actions: [{ label: 'Edit', onClick: () => {} }] });
  expect(screen.queryByText('Title')).toBeNull();
  measure('CenteredChildren', title);
  measure('BackButtonContainer', backButton);
  measure('ActionsContainer', actions);
  expect(screen.getAllByText('Title')).toHaveLength(1);
  expect(screen.queryByTestId('bar.NonCenteredChildren') === null).toBe(place === 'centred');
});

it('puts a title beside the button at once when it is asked to', () => {
  show({ centerChildren: false });
  expect(screen.getByTestId('bar.NonCenteredChildren')).toHaveTextContent('Title');
});

it('goes back after it has told the screen', () => {
  const calls: string[] = [];
  jest.spyOn(LDNavigation, 'goBack').mockImplementation(() => void calls.push('back'));
  show({ onBackClick: () => calls.push('told') });
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(calls).toEqual(['told', 'back']);
});
