import { act, fireEvent, screen } from '@testing-library/react-native';
import { AuthScreenContext } from '@/analytics/auth/authNames';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { ChangePhoneNumberConfirmDocument, ChangePhoneNumberDocument } from '@/graphql/generated/account';
import { LdCertaloStatus } from '@/graphql/generated/schema';
import { AccountVerificationRoute } from '@/navigation/routes/account';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { EnterCodeScreen } from './EnterCodeScreen';
import { VerifyPhoneScreen } from './VerifyPhoneScreen';

const { VerifyPhone, EnterCode, AccountVerificationStatus } = AccountVerificationRoute;

const unverified = { profile: { phoneNumber: '2175550121', isPhoneNumberVerified: false } };
const complete = {
  profile: {
    phoneNumber: '2175550121',
    isPhoneNumberVerified: true,
    isEmailVerified: true,
    certaloVerificationStatus: LdCertaloStatus.CertaloVerified,
    avatars: { useDefaultAvatar: false },
  },
  account: { facebookId: '1' },
};

const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));
const open = (user: typeof unverified | typeof complete) =>
  openScreen(VerifyPhoneScreen, {
    route: VerifyPhone,
    params: { context: AuthScreenContext.PhoneNumberAdd, challengeId: 'challenge' },
    user,
    screens: { [EnterCode]: EnterCodeScreen },
    leadsTo: [AccountVerificationStatus],
  });

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}
async function sendCodeTo(number: string) {
  fireEvent.changeText(screen.getByLabelText('Phone number'), number);
  await press('Send code');
}
async function typeCode(code: string) {
  fireEvent.changeText(screen.getByTestId('EnterCodeScreenContainerOTPField'), code);
  await wait();
}
const sent = (operation: string) => server.sent(operation).map(({ variables }) => variables);

beforeEach(() => {
  jest.useFakeTimers();
  let codes = 0;
  server.answer(ChangePhoneNumberDocument, () => {
    codes += 1;
    return { changePhoneNumber: { referenceId: `code ${codes}` } };
  });
  server.answer(ChangePhoneNumberConfirmDocument, ({ otp }) =>
    otp === '123456' ? { changePhoneNumberConfirm: true } : refusal('INVALID_CODE'),
  );
});
afterEach(() => jest.useRealTimers());

test('verifies the stored number with a second code, after a wrong one and a lost connection', async () => {
  const events = jest.spyOn(firebaseAnalytics, 'logEvent');
  await open(unverified);
  await sendCodeTo('+1 217 555 0121');
  expect(sent('ChangePhoneNumber')).toEqual([{ phoneNumber: '2175550121', countryCode: 1 }]);
  expect(screen.getByText(/ending in 0121/)).toBeOnTheScreen();

  await typeCode('12345');
  expect(sent('ChangePhoneNumberConfirm')).toEqual([]);
  await typeCode('111111');
  const refused = 'The code you entered has expired or does not match.';
  expect(screen.getByText(refused)).toBeOnTheScreen();

  await press("Didn't receive a code?");
  await press('Resend code');
  expect(screen.queryByText(refused)).not.toBeOnTheScreen();
  expect(screen.getByTestId('EnterCodeScreenContainerOTPField')).toHaveDisplayValue('');

  const { ChangePhoneNumberConfirm: answer } = server.handlers;
  delete server.handlers.ChangePhoneNumberConfirm;
  await typeCode('123456');
  await press('Got it');
  if (answer) server.handlers.ChangePhoneNumberConfirm = answer;
  await press('Verify');

  expect(sent('ChangePhoneNumberConfirm').at(-1)).toEqual({
    otp: '123456',
    phoneNumber: '2175550121',
    countryCode: 1,
    referenceId: 'code 2',
    challengeId: 'challenge',
  });
  expect(screen.getByText(/^AccountVerificationStatus .*"phone","status":"verified"/)).toBeOnTheScreen();
  expect(screen.queryByTestId('VerifyPhoneScreen')).not.toBeOnTheScreen();
  expect(server.sent('GetAuthUser').length).toBeGreaterThan(1);
  expect(events).toHaveBeenCalledWith(
    'phone_verification_ui_event',
    expect.objectContaining({
      screen_name: 'EnterCode',
      context: 'PhoneNumberAdd',
      challenge_id: 'challenge',
      verification_sent_channel: 'phone',
    }),
  );
});

test('leads back to where a verified number was changed', async () => {
  await open(complete);
  await sendCodeTo('2175550199');
  await typeCode('123456');
  expect(screen.getByText('Phone verified')).toBeOnTheScreen();
  expect(screen.getByText(/^Home/)).toBeOnTheScreen();
  expect(screen.queryByTestId('VerifyPhoneScreen')).not.toBeOnTheScreen();
});

test.each([
  ['', 'Phone number is required'],
  ['217555012', 'Please enter valid phone number'],
  ['44217555012', 'Please enter valid phone number'],
  ['(217) 555-0121', 'This phone number is already verified'],
])('sends no code to "%s"', async (number, reason) => {
  await open(complete);
  await sendCodeTo(number);
  expect(screen.getByText(`Error: ${reason}`)).toBeOnTheScreen();
  expect(sent('ChangePhoneNumber')).toEqual([]);
});

test('says below the field that a number can’t be reached, until it is another', async () => {
  const reason = 'Error: Please provide a valid phone number';
  server.answer(ChangePhoneNumberDocument, () => refusal('INVALID_PHONE_NUMBER'));
  await open(unverified);
  await sendCodeTo('2175550199');
  fireEvent(screen.getByLabelText('Phone number'), 'blur');
  await wait();
  expect(screen.getByText(reason)).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Phone number'), '2175550198');
  await wait();
  expect(screen.queryByText(reason)).not.toBeOnTheScreen();
});
