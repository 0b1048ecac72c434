import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { ButtonBase } from './ButtonBase';

jest.mock('@/platform/device/os', () => ({ OS: 'ios' }));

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
