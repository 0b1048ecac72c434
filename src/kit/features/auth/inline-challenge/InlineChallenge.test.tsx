import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { pressBack } from '@/platform/screen/back.web';
import { InlineChallenge } from './InlineChallenge';

jest.useFakeTimers();

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const mfaOptions = {
  phoneOption: { redactedDisplayText: '4567' },
  emailOption: { redactedDisplayText: 'a***@lindora.test' },
};
const owner = {
  onSendCode: jest.fn(async (_request: object) => {}),
  onVerifyCode: jest.fn(async (_answer: object) => {}),
  onClose: jest.fn(),
  onNoAccess: jest.fn(),
  onHelp: jest.fn(),
};

const draw = (open: boolean) => (
  <IntlProvider locale="en">
    <SafeAreaProvider initialMetrics={metrics}>
      <InlineChallenge open={open} mfaOptions={mfaOptions} {...owner} testId="test" />
    </SafeAreaProvider>
  </IntlProvider>
);
const press = async (name: string) => {
  await act(async () => {
    // The one on top, where a warning has the same.
    for (const button of screen.getAllByRole('button', { name }).slice(-1)) fireEvent.press(button);
  });
  // What closes is out of sight after a moment.
  act(() => jest.advanceTimersByTime(500));
};
const type = (code: string) =>
  act(async () => fireEvent.changeText(screen.getByTestId('testcodeInput'), code));
const verifyButton = () => screen.getByTestId('testVerifyButton');

beforeEach(() => {
  jest.clearAllMocks();
  render(draw(true));
});

it('asks until the code is right, and keeps what was typed when someone nearly gives up', async () => {
  owner.onSendCode.mockRejectedValueOnce(new Error('Too many codes today.'));
  screen.getByText('(###) ###-4567');
  await press('Send code');
  screen.getByText('Too many codes today.');
  await press('OK');
  await press('Send code');

  await type('12345');
  expect(verifyButton()).toBeDisabled();
  await type('123456');
  owner.onVerifyCode.mockRejectedValueOnce(new Error('wrong'));
  await press('Verify');
  screen.getByText('Unable to verify');
  await press('Try again');
  expect(verifyButton()).toBeDisabled();
  await type('654321');

  act(() => void pressBack());
  screen.getByText('Verification required');
  await press('Verify');
  expect(screen.queryByText('Verification required')).toBeNull();
  await press('Verify');
  expect(owner.onVerifyCode).toHaveBeenLastCalledWith({ code: '654321' });

  screen.getByText('You did it!');
  expect(owner.onClose).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(2000));
  expect(owner.onClose).toHaveBeenCalled();

  screen.rerender(draw(false));
  screen.rerender(draw(true));
  screen.getByText('Help us keep you safe');
});

it('goes on by e-mail without the phone, even if that mail failed, and can be given up', async () => {
  await press('Send code');
  await press("Didn't receive a code?");
  owner.onSendCode.mockRejectedValueOnce(new Error('No mail today.'));
  await press("I can't access this phone");
  expect(owner.onSendCode).toHaveBeenLastCalledWith({ variant: 'EMAIL' });
  await press('OK');
  screen.getByText(/We sent an email to a\*\*\*@lindora.test/);
  await press("Didn't receive a code?");
  await press("I can't access this email");
  expect(owner.onNoAccess).toHaveBeenCalledTimes(1);

  await press('Close Dialog');
  await press('No thanks');
  expect(owner.onClose).toHaveBeenCalledTimes(1);
});
