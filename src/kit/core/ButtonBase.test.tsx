import { NavigationContainer, type ParamListBase, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { navigationRef } from '@/navigation/navigationRef';
import { ButtonBase } from './ButtonBase';

jest.mock('@/platform/device/os', () => ({ OS: 'ios' }));

const onSearch = jest.fn();
const Stack = createStackNavigator<ParamListBase>();
const Home = () => <ButtonBase aria-label="Search" onClick={onSearch} />;
const Item = () => <ButtonBase leadsBack aria-label="Back" onClick={() => navigationRef.goBack()} />;

test('an iPhone says of all that can be pressed that it can be', () => {
  render(
    <>
      <ButtonBase role="tab" aria-label="Inbox" />
      <ButtonBase role="menuitem" aria-label="Delete" />
      <ButtonBase role="link" aria-label="Terms" />
    </>,
  );
  expect(screen.getAllByRole('button')).toHaveLength(2);
  expect(screen.getByRole('link')).toBeOnTheScreen();
});

const openItems = (count: number) => {
  jest.useFakeTimers();
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Item" component={Item} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  for (let opened = 0; opened < count; opened += 1) {
    act(() => navigationRef.dispatch(StackActions.push('Item')));
    act(() => jest.advanceTimersByTime(1000));
  }
};
const tap = (name: string) =>
  fireEvent.press(screen.getByLabelText(name), { nativeEvent: { pageX: 30, pageY: 40 } });

test('a second tap on "Back" presses nothing on the screen that comes up', () => {
  openItems(1);
  tap('Back');
  act(() => jest.advanceTimersByTime(400));
  tap('Search');
  expect(onSearch).not.toHaveBeenCalled();
  // Whoever goes on tapping means what stands there now.
  act(() => jest.advanceTimersByTime(400));
  tap('Search');
  expect(onSearch).toHaveBeenCalledTimes(1);
});

test('each tap on "Back" leaves a screen, and a double tap leaves one', () => {
  openItems(5);
  const taps = [0, 350, 150, 350, 400].map((pause) => {
    act(() => jest.advanceTimersByTime(pause));
    tap('Back');
    return navigationRef.getRootState()?.index;
  });
  expect(taps).toEqual([4, 3, 3, 2, 1]);
});

test('a button that pays takes no tap that was meant for the one before it', () => {
  jest.useFakeTimers();
  const onPay = jest.fn();
  const tap = (name: string, pageX = 195) =>
    fireEvent.press(screen.getByRole('button', { name }), { nativeEvent: { pageX, pageY: 800 } });
  const { rerender } = render(<ButtonBase key="buy" aria-label="Buy now" onClick={jest.fn()} />, {
    wrapper: View,
  });
  tap('Buy now');
  // The answer takes its time, and they press on.
  jest.advanceTimersByTime(3000);
  rerender(<ButtonBase key="pay" aria-label="Pay" isFinal onClick={onPay} />);
  for (const pause of [300, 300, 499]) {
    jest.advanceTimersByTime(pause);
    tap('Pay', 200);
  }
  expect(onPay).not.toHaveBeenCalled();

  jest.advanceTimersByTime(500);
  tap('Pay');
  tap('Pay');
  expect(onPay).toHaveBeenCalledTimes(2);
});

test('a double tap chooses, and doesn’t take that back', () => {
  jest.useFakeTimers();
  const onChoose = jest.fn();
  const tap = (name: string) =>
    fireEvent.press(screen.getByRole('button', { name }), { nativeEvent: { pageX: 90, pageY: 300 } });
  const { rerender } = render(<ButtonBase aria-label="Save" aria-pressed={false} onClick={onChoose} />);
  tap('Save');
  rerender(<ButtonBase aria-label="Save" aria-pressed onClick={onChoose} />);
  jest.advanceTimersByTime(200);
  tap('Save');
  expect(onChoose).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(600);
  tap('Save');
  expect(onChoose).toHaveBeenCalledTimes(2);
});
