import { act, fireEvent, screen } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import { CHANGE_EMAIL_MUTATION } from '@/graphql/generated/account-details';
import { AccountVerificationRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { VerifyEmailScreen } from './VerifyEmailScreen';

const email = 'ann@lindora.test';
const onComplete = jest.fn();

const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Email address'), text);
const sent = () => server.sent('ChangeEmail').map(({ variables }) => variables.email);

async function open(verified: boolean) {
  await openScreen(VerifyEmailScreen, {
    route: LDNavigableRoute.VerifyEmail,
    params: { email, verified, onComplete },
    user: { profile: { isEmailVerified: verified }, account: { email } },
    leadsTo: [AccountVerificationRoute.AccountVerificationStatus, LDNavigableRoute.ErrorDialog],
    screens: { [LDNavigableRoute.AffirmRejectDialog]: AffirmRejectDialogScreen },
  });
  await wait();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  server.answer(CHANGE_EMAIL_MUTATION, { changeEmail: true });
});
afterEach(() => jest.useRealTimers());

test('a changed address is never called verified before its link was opened', async () => {
  await open(true);
  expect(screen.getByText('Edit Email')).toBeOnTheScreen();
  await press('Send confirmation');
  expect(screen.getByText(/This email is already verified for this account/)).toBeOnTheScreen();
  expect(sent()).toEqual([]);

  type('new@lindora.test');
  await press('Send confirmation');
  expect(sent()).toEqual(['new@lindora.test']);
  expect(screen.getByText('Confirmation sent')).toBeOnTheScreen();
  await press('Got it');
  expect(onComplete).toHaveBeenCalledTimes(1);
  expect(screen.getByText(/^Home/)).toBeOnTheScreen();
});

test('an address that was never confirmed is confirmed before it changes, and waits in the status', async () => {
  await open(false);
  server.answer(CHANGE_EMAIL_MUTATION, (variables) =>
    variables.email === email ? { changeEmail: true } : refusal('CHANGE_EMAIL_DISALLOWED'),
  );
  type('new@lindora.test');
  await press('Send confirmation');
  expect(screen.getByText('Verification required')).toBeOnTheScreen();
  await press('Verify');
  expect(sent()).toEqual(['new@lindora.test', email]);
  expect(screen.getByText(/^AccountVerificationStatus .*"email","status":"pending"/)).toBeOnTheScreen();
});
