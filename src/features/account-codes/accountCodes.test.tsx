import { act, fireEvent, screen } from '@testing-library/react-native';
import { createLocalApolloError } from '@/data/errors/createLocalApolloError';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import {
  GENERATE_EMAIL_MFA_CHALLENGE,
  GenerateMultifactorChallengeDocument,
} from '@/graphql/generated/account-details';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { LDAccountMFANavigator } from './LDAccountMFANavigator';

const texted = { userId: '7', mfaType: 'PHONE', mfaReferenceId: 'texted' } as const;
const emailed = { userId: '7', mfaType: 'EMAIL', mfaReferenceId: 'emailed' } as const;
const mfaRequiredTask = jest.fn();
const onCompleted = jest.fn();

const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));
const button = (name: string) => screen.getByRole('button', { name });
async function press(name: string) {
  fireEvent.press(button(name));
  await wait();
}
async function type(label: string | RegExp, text: string) {
  fireEvent.changeText(screen.getByLabelText(label), text);
  await wait();
}

async function open(isPhoneNumberVerified: boolean) {
  const params = { mfaRequiredTask, onCompleted, context: 'EmailUpdate' };
  await openScreen(LDAccountMFANavigator, {
    route: LDNavigableRoute.AccountChallengeStack,
    params: { screen: LDNavigableRoute.OTPChallenge, params },
    user: {
      profile: { isPhoneNumberVerified, phoneNumber: '2175550104' },
      account: { email: 'ann@lindora.test' },
    },
    leadsTo: [LDNavigableRoute.ErrorDialog],
  });
  await wait();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  server.answer(GenerateMultifactorChallengeDocument, { generateMultifactorChallenge: texted });
  server.answer(GENERATE_EMAIL_MFA_CHALLENGE, { generateEmailMultifactorChallenge: emailed });
});
afterEach(() => jest.useRealTimers());

test('texts one code, tells of a wrong one, and closes once the change was made', async () => {
  await open(true);
  expect(screen.getByText(/ending in 0104/)).toBeOnTheScreen();
  expect(server.sent('GenerateMultifactorChallenge')).toHaveLength(1);

  mfaRequiredTask.mockRejectedValueOnce(
    createLocalApolloError({ code: 'INVALID_CODE', message: 'This is another code.' }, 400),
  );
  await type(/code/i, '123 456');
  await press('Verify');
  expect(mfaRequiredTask).toHaveBeenLastCalledWith({ ...texted, otp: '123456' });
  expect(screen.getByText('This is another code.')).toBeOnTheScreen();
  expect(onCompleted).not.toHaveBeenCalled();

  await type(/code/i, '654321');
  expect(screen.queryByText('This is another code.')).not.toBeOnTheScreen();
  await press('Verify');
  expect(onCompleted).toHaveBeenCalledTimes(1);
  expect(screen.getByText(/^Home/)).toBeOnTheScreen();
});

test('emails the code to people without a confirmed phone, who know their number', async () => {
  await open(false);
  expect(server.sent('GenerateMultifactorChallenge')).toEqual([]);
  await press('Continue');
  await type('Mobile number', '217555010');
  expect(button('Email me the code')).toBeDisabled();

  server.answer(GENERATE_EMAIL_MFA_CHALLENGE, () =>
    refusal('INVALID_PHONE_NUMBER', '', { originalError: { error: { description: 'Another number' } } }),
  );
  await type('Mobile number', '2175550105');
  await press('Email me the code');
  expect(screen.getByText(/Another number/)).toBeOnTheScreen();

  server.answer(GENERATE_EMAIL_MFA_CHALLENGE, { generateEmailMultifactorChallenge: emailed });
  await type('Mobile number', '+1 217 555 0104');
  expect(screen.queryByText(/Another number/)).not.toBeOnTheScreen();
  await press('Email me the code');
  expect(server.sent('GenerateEmailMultifactorChallenge').at(-1)?.variables).toEqual({
    userId: '7',
    countryCode: '1',
    phoneNumber: '2175550104',
    type: 'OTP',
  });
  expect(screen.getByText(/ann@lindora.test/)).toBeOnTheScreen();
  await type(/code/i, '123456');
  await press('Verify');
  expect(mfaRequiredTask).toHaveBeenCalledWith({ ...emailed, otp: '123456' });
  expect(onCompleted).toHaveBeenCalledTimes(1);
});
