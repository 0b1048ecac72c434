import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Toast } from './ToastBar';
import { ToastProvider, useProvideToast } from './ToastProvider';

jest.unmock('./displayTime');

let showToast: (toast: Toast) => void;

function Screen() {
  showToast = useProvideToast().showToast;
  return <Text>Settings</Text>;
}

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <ToastProvider>
      <Screen />
    </ToastProvider>,
  );
});
afterEach(() => jest.useRealTimers());

const show = (toast: Toast) => act(() => showToast(toast));
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

test('each toast takes the place of the last and stays for two seconds', () => {
  show({ title: 'Saved' });
  wait(1000);
  show({ title: 'Alert set' });
  expect(screen.queryByText('Saved')).toBeNull();
  wait(1999);
  expect(screen.getByText('Alert set')).toBeVisible();
  wait(1);
  expect(screen.queryByText('Alert set')).toBeNull();
});

test('tells once a toast has left, not while it only changes', () => {
  const left = jest.fn();
  const undo = jest.fn();
  show({ title: 'Archived', callback: left });
  show({ title: 'Archived', callback: left, buttonText: 'Undo', onButtonPress: undo });
  fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  expect(undo).toHaveBeenCalledTimes(1);
  wait(2000);
  expect(left).not.toHaveBeenCalled();
  wait(200);
  expect(left).toHaveBeenCalledTimes(1);
});
