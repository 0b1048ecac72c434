import { act, fireEvent, screen } from '@testing-library/react-native';
import { createLocalApolloError } from '@/data/errors/createLocalApolloError';
import { openScreen, server } from '@/domain/testing/openScreen';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { selectHasAuthTokens } from '@/state/slices/auth';
import { store } from '@/state/store';
import { MultiFactorAuthScreen } from './MultiFactorAuthScreen';

const session = { id: 7, jwtToken: 'j', refreshToken: 'r', djangoToken: 'd' };
const firstCode = { mfaReferenceId: 'first', mfaType: 'PHONE', description: 'Sent to 0116.' };
const wrongCode = createLocalApolloError({ code: 'INVALID_CODE', message: 'This is another code.' }, 400);
const sendCode = jest.fn(async () => ({
  ...firstCode,
  mfaReferenceId: 'second',
  description: 'Sent again.',
}));
const logIn = jest.fn();
const onSuccessfulAuth = jest.fn();

const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));
const verify = () => screen.getByRole('button', { name: 'Verify' });
async function type(code: string) {
  fireEvent.changeText(screen.getByLabelText('Code'), code);
  await wait();
}
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  server.handlers.GetAuthUser = () => ({ data: { me: null } });
  await openScreen(MultiFactorAuthScreen, {
    route: LDNavigableRoute.AuthMultifactor,
    params: { ...firstCode, sendCode, logIn, onSuccessfulAuth },
    leadsTo: [LDNavigableRoute.ErrorDialog],
  });
  await wait();
});

afterEach(() => jest.useRealTimers());

test('takes the newest code, tells of a wrong one under the field, and leads on', async () => {
  await type('1234');
  expect(verify()).toBeDisabled();
  await type('12x456');
  expect(verify()).toBeDisabled();
  await type('12345');

  await press('Send a new code');
  expect(screen.getByText('Sent again.')).toBeOnTheScreen();
  logIn.mockRejectedValueOnce(wrongCode);
  await press('Verify');
  expect(logIn).toHaveBeenLastCalledWith({ code: '12345', referenceId: 'second', type: 'PHONE' });
  expect(screen.getByText(/This is another code/)).toBeOnTheScreen();
  expect(verify()).toBeDisabled();
  expect(selectHasAuthTokens(store.getState())).toBe(false);

  logIn.mockResolvedValueOnce(session);
  await type('123456');
  await press('Verify');
  expect(onSuccessfulAuth).toHaveBeenCalledTimes(1);
  expect(selectHasAuthTokens(store.getState())).toBe(true);
  expect(screen.getByText(/^Home/)).toBeOnTheScreen();
});

test('says nothing against a code that was corrected before the answer came', async () => {
  logIn.mockReturnValueOnce(new Promise((_, reject) => setTimeout(() => reject(wrongCode), 5000)));
  await type('123455');
  await press('Verify');
  await type('123456');
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(screen.queryByText(/This is another code/)).not.toBeOnTheScreen();
  expect(verify()).toBeEnabled();
  await type('123455');
  expect(screen.getByText(/This is another code/)).toBeOnTheScreen();
  expect(verify()).toBeDisabled();
});

test('who leaves while the code is checked stays signed out', async () => {
  logIn.mockReturnValueOnce(new Promise((resolve) => setTimeout(() => resolve(session), 5000)));
  await type('123456');
  await press('Verify');
  await press('Back');
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(selectHasAuthTokens(store.getState())).toBe(false);
  expect(onSuccessfulAuth).not.toHaveBeenCalled();
});
