import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { SendMessageDialog } from './SendMessageDialog';

jest.useFakeTimers();

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const suggestion = { message: 'Is it still there?' };
const onSubmit = jest.fn(async (_message: object): Promise<{ error?: { message: string } }> => ({}));
const onClose = jest.fn();

const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

it('keeps what could not be sent, and closes after what could', async () => {
  render(
    <IntlProvider locale="en">
      <SafeAreaProvider initialMetrics={metrics}>
        <SendMessageDialog open suggestedMessages={[suggestion]} onSubmit={onSubmit} onClose={onClose} />
      </SafeAreaProvider>
    </IntlProvider>,
  );
  onSubmit.mockResolvedValueOnce({ error: { message: 'Too many messages.' } });
  await press(suggestion.message);
  expect(onSubmit).toHaveBeenLastCalledWith(suggestion);
  screen.getByText(/Too many messages./);

  const field = screen.getByLabelText('New message');
  fireEvent(field, 'focus');
  expect(screen.queryByText(suggestion.message)).toBeNull();
  fireEvent.changeText(field, '  ');
  screen.getByText(/Please add a message/);
  expect(screen.getByRole('button', { name: 'Send' })).toBeDisabled();

  fireEvent.changeText(field, ' Hello ');
  onSubmit.mockRejectedValueOnce(new Error('Connection lost.'));
  await press('Send');
  screen.getByText(/Connection lost./);
  expect(field).toHaveDisplayValue(' Hello ');
  await press('Send');
  expect(onSubmit).toHaveBeenLastCalledWith({ message: 'Hello' });
  screen.getByText('Message sent');
  expect(onClose).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(2000));
  expect(onClose).toHaveBeenCalledTimes(1);
});
