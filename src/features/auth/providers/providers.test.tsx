import { act, fireEvent, screen } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { FederatedLoginDocument, GetFederatedLoginInfoDocument } from '@/graphql/generated/sign-in';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import * as provider from '@/platform/services/played/signInProvider';
import { recordedCalls } from '@/platform/services/recorder';
import { selectHasAuthTokens } from '@/state/slices/auth';
import { store } from '@/state/store';
import { AuthLandingScreen } from '../landing/AuthLandingScreen';
import { GetUserEmailScreen } from '../sign-up/GetUserEmailScreen';

const { AuthLanding, AuthGetUserEmail, ErrorDialog } = LDNavigableRoute;
const session = { id: 7, jwtToken: 'j', refreshToken: 'r', djangoToken: 'd', isSignUp: true };
const accepted = {
  status: 'accepted',
  proof: 'one-time-proof',
  name: 'Ann Lee',
  email: 'ann@mail.test',
} as const;
const askProvider = jest.spyOn(provider, 'askProvider');
const onSuccessfulAuth = jest.fn();

const isSignedIn = () => selectHasAuthTokens(store.getState());
const proofs = () => server.sent('FederatedLogin').map(({ variables }) => variables);
const wait = (time = 1000) => act(() => jest.advanceTimersByTimeAsync(time));
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  server.handlers.GetAuthUser = () => ({ data: { me: null } });
  server.answer(GetFederatedLoginInfoDocument, ({ clientType }) => ({
    federatedLoginInfo: {
      scope: ['email', null, ''],
      clientId: `id for ${clientType}`,
      state: `state for ${clientType}`,
      redirectUri: 'https://lindora.test/signed-in',
    },
  }));
  server.answer(FederatedLoginDocument, { federatedLogin: session });
  askProvider.mockResolvedValue(accepted);
  await openScreen(AuthLandingScreen, {
    route: AuthLanding,
    params: { onSuccessfulAuth },
    leadsTo: [ErrorDialog],
    screens: { [AuthGetUserEmail]: GetUserEmailScreen },
  });
});
afterEach(() => jest.useRealTimers());

const redirectUri = 'https://lindora.test/signed-in';

test.each([
  ['Google', { scope: ['email'] }, { redirectUri, state: 'state for web', code: 'one-time-proof' }],
  [
    'Facebook',
    { scope: ['email'], state: 'state for Android' },
    { redirectUri, state: 'state for Android', accessToken: 'one-time-proof' },
  ],
  [
    'Apple',
    { scope: ['email'], state: 'state for Android' },
    {
      redirectUri,
      state: 'state for Android',
      code: 'one-time-proof',
      user: '{"name":{"firstName":"Ann","lastName":"Lee"},"email":"ann@mail.test"}',
    },
  ],
])('%s signs in, and the action is taken up again', async (name, request, proof) => {
  await press(`Continue with ${name}`);
  expect(askProvider.mock.calls).toEqual([[name, request]]);
  expect(proofs()).toEqual([proof]);
  expect(isSignedIn()).toBe(true);
  expect(onSuccessfulAuth).toHaveBeenCalledTimes(1);
  expect(screen.getByText(/^Home/)).toBeOnTheScreen();
  expect(JSON.stringify(recordedCalls())).not.toContain('one-time-proof');
});

test.each(['Google', 'Facebook', 'Apple'])('who cancels at %s is asked nothing more', async (name) => {
  askProvider.mockResolvedValue({ status: 'cancelled' });
  await press(`Continue with ${name}`);
  expect(screen.getByRole('button', { name: `Continue with ${name}` })).toBeEnabled();
  expect(proofs()).toEqual([]);
  expect(isSignedIn()).toBe(false);
});

test.each(['Google', 'Facebook', 'Apple'])('a failure of %s is told', async (name) => {
  askProvider.mockResolvedValue({ status: 'failed' });
  await press(`Continue with ${name}`);
  expect(screen.getByText(/^\/error-dialog/)).toBeOnTheScreen();
});

test('without a state nobody is sent to the provider', async () => {
  server.answer(GetFederatedLoginInfoDocument, { federatedLoginInfo: null });
  await press('Continue with Facebook');
  expect(askProvider).not.toHaveBeenCalled();
  expect(screen.getByText(/^\/error-dialog/)).toBeOnTheScreen();
});

test('one provider at a time, and who leaves meanwhile stays signed out', async () => {
  askProvider.mockReturnValue(new Promise((resolve) => setTimeout(() => resolve(accepted), 5000)));
  await press('Continue with Google');
  await press('Continue with Apple');
  expect(askProvider).toHaveBeenCalledTimes(1);
  act(() => LDNavigation.popRootNavigator());
  await wait(6000);
  expect(isSignedIn()).toBe(false);
  expect(onSuccessfulAuth).not.toHaveBeenCalled();
});

test('Apple’s people who keep their address back are asked for one', async () => {
  server.answer(FederatedLoginDocument, ({ user }) =>
    user ? { federatedLogin: session } : refusal('NO_EMAIL_PROVIDED'),
  );
  askProvider.mockResolvedValue({ ...accepted, email: undefined });
  await press('Continue with Apple');
  await press('Back');
  await press('Continue with Apple');
  fireEvent.changeText(screen.getByLabelText('What is your email address?'), 'ann@mail.test');
  fireEvent.changeText(screen.getByLabelText('What is your name?'), 'Ann "Red" Lee');
  await press('Create account');
  expect(JSON.parse(String(proofs()[2]?.user))).toEqual({
    name: { firstName: 'Ann "Red" Lee', lastName: '' },
    email: 'ann@mail.test',
  });
  expect(onSuccessfulAuth).toHaveBeenCalledTimes(1);
});
