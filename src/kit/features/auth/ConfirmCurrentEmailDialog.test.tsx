import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { pressBack } from '@/platform/screen/back.web';
import { ConfirmCurrentEmailDialog } from './ConfirmCurrentEmailDialog';

jest.useFakeTimers();

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const press = async (name: string) => {
  await act(async () => fireEvent.press(screen.getByRole('button', { name })));
  act(() => jest.advanceTimersByTime(500));
};

it('warns before the e-mail was sent, and lets go afterwards', async () => {
  const buttonAction = jest.fn(async () => {}).mockRejectedValueOnce(new Error('No mail today.'));
  const onClose = jest.fn();
  render(
    <IntlProvider locale="en">
      <SafeAreaProvider initialMetrics={metrics}>
        <ConfirmCurrentEmailDialog
          open
          emailAddress="anna@lindora.test"
          buttonAction={buttonAction}
          onClose={onClose}
        />
      </SafeAreaProvider>
    </IntlProvider>,
  );
  await press('Send email');
  screen.getByText('No mail today.');
  await press('OK');
  act(() => void pressBack());
  screen.getByText('Verification required');
  await press('Verify');

  await press('Send email');
  screen.getByText(/We sent an email to anna@lindora.test/);
  expect(onClose).not.toHaveBeenCalled();
  act(() => void pressBack());
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Verification required')).toBeNull();
});
