import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import type { GoogleSignIn } from '../signInGoogle';

export const vendorsGoogleSignIn: GoogleSignIn = {
  async configure({ scopes, ...configuration }) {
    GoogleSignin.configure({ ...configuration, scopes: [...scopes] });
  },
  async revokeAccess() {
    await GoogleSignin.revokeAccess();
  },
  async signOut() {
    await GoogleSignin.signOut();
  },
  hasPlayServices: () => GoogleSignin.hasPlayServices(),
  async signIn() {
    const { type, data } = await GoogleSignin.signIn();
    if (type === 'success') return { serverAuthCode: data.serverAuthCode ?? '' };
    throw Object.assign(new Error('Sign in action cancelled'), { code: statusCodes.SIGN_IN_CANCELLED });
  },
  getTokens: () => GoogleSignin.getTokens(),
};
