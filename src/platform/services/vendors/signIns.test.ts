import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { signInAsync } from 'expo-apple-authentication';
import { AccessToken, AuthenticationToken, LoginManager } from 'react-native-fbsdk-next';
import * as os from '../../device/os';
import { vendorsAppleSignIn } from './appleSignIn';
import { vendorsFacebookLogin } from './facebookLogin';
import { vendorsGoogleSignIn } from './googleSignIn';

jest.mock('../../device/os', () => ({ __esModule: true, OS: 'android' }));
const phone: { OS: string } = os;

jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: { signIn: jest.fn() },
  statusCodes: { SIGN_IN_CANCELLED: '12501' },
}));
jest.mock('expo-apple-authentication', () => ({
  AppleAuthenticationScope: { FULL_NAME: 0, EMAIL: 1 },
  signInAsync: jest.fn(),
}));
jest.mock('react-native-fbsdk-next', () => ({
  AccessToken: { getCurrentAccessToken: jest.fn() },
  AuthenticationToken: { getAuthenticationTokenIOS: jest.fn() },
  LoginManager: { logInWithPermissions: jest.fn(), logOut: jest.fn() },
}));

const failure = (code: string) => Object.assign(new Error('Refused'), { code });

describe('Google', () => {
  const answers = jest.mocked(GoogleSignin.signIn);

  test('gives a code for the server', async () => {
    answers.mockResolvedValue({ type: 'success', data: { serverAuthCode: 'code' } } as never);
    expect(await vendorsGoogleSignIn.signIn()).toEqual({ serverAuthCode: 'code' });
  });

  test.each([
    ['a change of mind', () => answers.mockResolvedValue({ type: 'cancelled', data: null }), '12501'],
    [
      'a second press',
      () => answers.mockRejectedValue(failure('ASYNC_OP_IN_PROGRESS')),
      'ASYNC_OP_IN_PROGRESS',
    ],
    ['a failure', () => answers.mockRejectedValue(failure('7')), '7'],
  ])('rejects after %s with its code', async (_name, answer, code) => {
    answer();
    await expect(vendorsGoogleSignIn.signIn()).rejects.toMatchObject({ code });
  });
});

describe('Apple', () => {
  const answers = jest.mocked(signInAsync);
  const signIn = () => vendorsAppleSignIn.signInWithApple(['name', 'email', 'other'], 'id', 'state', 'uri');

  test.each([
    [
      'the first time',
      { fullName: { givenName: 'Ann', familyName: 'Lee' }, email: 'ann@mail.test' },
      { firstName: 'Ann', lastName: 'Lee', email: 'ann@mail.test' },
    ],
    ['later', { fullName: null, email: null }, { firstName: undefined, lastName: undefined, email: null }],
  ])('tells %s what it knows of a person', async (_name, person, told) => {
    answers.mockResolvedValue({ authorizationCode: 'code', state: 'state', ...person } as never);
    expect(await signIn()).toEqual({ code: 'code', responseState: 'state', ...told });
    expect(answers).toHaveBeenLastCalledWith({ requestedScopes: [0, 1], state: 'state' });
  });

  test.each([
    ['ERR_REQUEST_CANCELED', 'User canceled'],
    ['ERR_REQUEST_FAILED', 'Refused'],
  ])('tells %s by its message', async (code, message) => {
    answers.mockRejectedValue(failure(code));
    await expect(signIn()).rejects.toThrow(message);
  });
});

describe('Facebook', () => {
  const answers = jest.mocked(LoginManager.logInWithPermissions);
  const login = () => vendorsFacebookLogin.login({ scope: ['email'], nonce: 'nonce' });

  beforeEach(() => {
    jest.mocked(AccessToken.getCurrentAccessToken).mockResolvedValue({ accessToken: 'access' } as never);
    jest
      .mocked(AuthenticationToken.getAuthenticationTokenIOS)
      .mockResolvedValue({ authenticationToken: 'identity' } as never);
  });

  test.each([
    ['android', 'access'],
    ['ios', 'identity'],
  ])('gives the token that the server expects from %s, bound to the nonce', async (OS, token) => {
    phone.OS = OS;
    answers.mockResolvedValue({ isCancelled: false });
    expect(await login()).toEqual({ token });
    expect(answers).toHaveBeenLastCalledWith(['email'], 'limited', 'nonce');
  });

  test('tells a change of mind from a failure, and a log-in without token from one with', async () => {
    answers.mockResolvedValue({ isCancelled: true });
    expect(await login()).toEqual({ isCancelled: true });
    answers.mockRejectedValue(failure('FacebookSDK'));
    await expect(login()).rejects.toThrow('Refused');
    answers.mockResolvedValue({ isCancelled: false });
    phone.OS = 'android';
    jest.mocked(AccessToken.getCurrentAccessToken).mockResolvedValue(null);
    await expect(login()).rejects.toThrow('no token');
  });

  test.each([
    [{ isCancelled: false, declinedPermissions: ['email'] }, 'access'],
    [{ isCancelled: true }, ''],
  ])('reports what people have declined: %j', async (answer, accessToken) => {
    answers.mockResolvedValue(answer);
    const report = jest.fn();
    expect(await vendorsFacebookLogin.requestPermissions(['email'], report)).toEqual({ accessToken });
    expect(report).toHaveBeenCalledWith({ declinedPermissions: [], ...answer, accessToken });
  });
});
