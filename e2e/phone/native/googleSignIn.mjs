/** Google's own sign-in, for an account that the phone knows. */
import { answers } from './answers.mjs';
import { openForm } from './foreground.mjs';

const codes = {
  android: { SIGN_IN_CANCELLED: '12501', SIGN_IN_REQUIRED: '4' },
  ios: { SIGN_IN_CANCELLED: '-5', SIGN_IN_REQUIRED: '-4', SCOPES_ALREADY_GRANTED: '-8' },
}[globalThis.host.os];

const account = {
  id: '1',
  name: 'Ben',
  givenName: 'Ben',
  familyName: null,
  photo: null,
  email: 'ben@lindora.test',
};

let current = null;

export const googleSignIn = answers({
  getConstants: () => ({
    ...codes,
    IN_PROGRESS: 'ASYNC_OP_IN_PROGRESS',
    PLAY_SERVICES_NOT_AVAILABLE: 'PLAY_SERVICES_NOT_AVAILABLE',
  }),
  playServicesAvailable: async () => true,
  hasPreviousSignIn: () => !!current,
  getCurrentUser: () => current,
  signIn: async () => {
    if (!(await openForm('Which account of Google’s?')))
      throw Object.assign(new Error('The user canceled the sign-in flow.'), {
        code: codes.SIGN_IN_CANCELLED,
      });
    current = {
      user: account,
      idToken: 'a token of Google’s',
      serverAuthCode: null,
      scopes: ['email', 'profile'],
    };
    return current;
  },
  signOut: async () => {
    current = null;
    return null;
  },
});
