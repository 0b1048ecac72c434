import { act, fireEvent, screen } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import { RESET_PASSWORD_MUTATION } from '@/graphql/generated/passwords';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { PasswordResetScreen } from './PasswordResetScreen';

const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}
const sent = () => server.sent('ResetPassword').map(({ variables }) => variables.email);

beforeEach(async () => {
  jest.useFakeTimers();
  await openScreen(PasswordResetScreen, {
    route: LDNavigableRoute.PasswordReset,
    params: { email: 'ann@lindora' },
    leadsTo: [LDNavigableRoute.ErrorDialog],
    screens: { [LDNavigableRoute.AffirmRejectDialog]: AffirmRejectDialogScreen },
  });
});

afterEach(() => jest.useRealTimers());

test('sends the mail, again if asked to, and leads back', async () => {
  server.answer(RESET_PASSWORD_MUTATION, { resetPassword: true });
  await press('Send link');
  expect(sent()).toEqual([]);

  fireEvent.changeText(screen.getByLabelText('Email address'), 'ann@lindora.test ');
  await press('Send link');
  expect(screen.getByText('Check your email')).toBeOnTheScreen();
  await press('Resend');
  expect(sent()).toEqual(['ann@lindora.test', 'ann@lindora.test']);
  await press('Got it');
  expect(screen.getByText(/^Home/)).toBeOnTheScreen();
});

test('doesn’t send anybody to their mailbox after a failure', async () => {
  server.answer(RESET_PASSWORD_MUTATION, () => refusal('TOO_MANY_ATTEMPTS'));
  fireEvent.changeText(screen.getByLabelText('Email address'), 'ann@lindora.test');
  await press('Send link');
  expect(screen.getByText(/^\/error-dialog/)).toBeOnTheScreen();
  expect(screen.queryByText('Check your email')).not.toBeOnTheScreen();
});
