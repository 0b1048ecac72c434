import { act, fireEvent, screen } from '@testing-library/react-native';
import { createLocalApolloError } from '@/data/errors/createLocalApolloError';
import type { Known } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import { ErrorDialogScreen } from '@/frame/dialogs/ErrorDialogScreen';
import {
  RequestAuthenticatedOtpDocument,
  VerifyAuthenticatedOtpDocument,
} from '@/graphql/generated/challenges';
import type { MeFragment } from '@/graphql/generated/session';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { pressBack } from '@/platform/screen/back.web';
import type { InlineChallengeParams } from './InlineChallengeCoordinatorProvider';
import { InlineChallengeNavigator } from './InlineChallengeNavigator';

const { AffirmRejectDialog, ErrorDialog, InlineChallengeStack } = LDNavigableRoute;
const onOTPFlowCompleted = jest.fn();
const onOTPFlowAborted = jest.fn();
const outcomes = () => [onOTPFlowCompleted.mock.calls.length, onOTPFlowAborted.mock.calls.length];

const wait = (time = 1000) => act(() => jest.advanceTimersByTimeAsync(time));
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}
async function type(code: string) {
  fireEvent.changeText(screen.getByLabelText(/6/), code);
  await wait();
}

const open = (params: InlineChallengeParams, user?: Known<MeFragment>) =>
  openScreen(InlineChallengeNavigator, {
    route: InlineChallengeStack,
    params: { onOTPFlowCompleted, onOTPFlowAborted, ...params },
    user,
    screens: { [AffirmRejectDialog]: AffirmRejectDialogScreen, [ErrorDialog]: ErrorDialogScreen },
  });

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

const requestOTP = jest.fn(async (mfaType: 'PHONE' | 'EMAIL') => ({
  mfaReferenceId: `by ${mfaType}`,
  mfaType,
}));
const otpRequiredAction = jest.fn();
const forLogIn: InlineChallengeParams = {
  phoneOption: { type: 'PHONE', redactedDisplayText: '0104' },
  emailOption: { type: 'EMAIL', redactedDisplayText: 'c••••@lindora.test' },
  requestOTP,
  otpRequiredAction,
};

test('the code can come by e-mail instead, be replaced when it is too old, and opens the way once', async () => {
  await open(forLogIn);
  expect(screen.getByText('(•••) •••-0104')).toBeOnTheScreen();
  await press('Can’t access this phone?');
  expect(screen.getByText('c••••@lindora.test')).toBeOnTheScreen();
  await press('Send code');

  await type('12345');
  expect(screen.getByRole('button', { name: 'Verify' })).toBeDisabled();
  await type('123456');
  otpRequiredAction.mockRejectedValueOnce(
    createLocalApolloError({ code: 'EXPIRED_OTP', title: 'Code expired', message: 'Too old.' }, 400),
  );
  await press('Verify');
  expect(screen.getByText('Code expired')).toBeOnTheScreen();
  await press('Resend code');
  expect(requestOTP.mock.calls).toEqual([['EMAIL'], ['EMAIL']]);

  await press('Verify');
  expect(otpRequiredAction).toHaveBeenLastCalledWith('123456', {
    mfaReferenceId: 'by EMAIL',
    mfaType: 'EMAIL',
  });
  expect(screen.getByText('You did it!')).toBeOnTheScreen();
  expect(outcomes()).toEqual([0, 0]);
  await wait(2000);
  expect(screen.getByText(/^Home/)).toBeOnTheScreen();
  expect(outcomes()).toEqual([1, 0]);
});

test('the newest code counts, and the back key leads from step to step', async () => {
  await open(forLogIn);
  await press('Send code');
  await press('Didn’t receive a code?');
  await press('I can’t access this phone');
  expect(screen.getByText(/We sent an email to c••••@lindora.test/)).toBeOnTheScreen();
  await act(async () => pressBack());
  await wait();
  await type('123456');
  await press('Verify');
  expect(otpRequiredAction.mock.lastCall[1].mfaReferenceId).toBe('by EMAIL');
});

test('who closes it while the code is checked has given up, and hears no more of it', async () => {
  await open(forLogIn);
  await press('Send code');
  otpRequiredAction.mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 5000)));
  await type('123456');
  await press('Verify');
  await press('Close');
  expect(outcomes()).toEqual([0, 1]);
  await wait(6000);
  expect(screen.getByText(/^Home/)).toBeOnTheScreen();
  expect(outcomes()).toEqual([0, 1]);
});

test('a signed-in user’s request is told of a wrong code and of the right one', async () => {
  server.answer(RequestAuthenticatedOtpDocument, ({ mfaType }) => ({
    requestAuthenticatedOTP: { mfaReferenceId: 'sent', mfaType },
  }));
  server.answer(VerifyAuthenticatedOtpDocument, ({ otp }) => ({
    verifyAuthenticatedOTP: { success: otp === '123456' },
  }));
  await open(
    { challengeId: 'challenge' },
    {
      profile: { isPhoneNumberVerified: true, phoneNumber: '2175550101' },
      account: { email: 'ann@lindora.test' },
    },
  );
  await wait();
  expect(screen.getByText('(•••) •••-0101')).toBeOnTheScreen();
  await press('Send code');
  await type('000000');
  await press('Verify');
  expect(screen.getByText('Unable to verify')).toBeOnTheScreen();
  await press('Got it');
  await type('123456');
  await press('Verify');
  expect(server.sent('VerifyAuthenticatedOTP')[1]?.variables).toEqual({
    otp: '123456',
    mfaReferenceId: 'sent',
    mfaType: 'PHONE',
    challengeId: 'challenge',
  });
  await act(async () => pressBack());
  await wait();
  expect(outcomes()).toEqual([1, 0]);
});
