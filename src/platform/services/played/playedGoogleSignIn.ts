import { GoogleLoginStatusCodes } from '../googleLoginStatusCodes';
import type { GoogleSignIn } from '../signInGoogle';
import { askProvider } from './signInProvider';

let scopes: readonly string[] = [];
let accessToken = '';

const failure = (message: string, code?: string) => Object.assign(new Error(message), { code });

export const playedGoogleSignIn: GoogleSignIn = {
  async configure(configuration) {
    scopes = configuration.scopes;
  },
  revokeAccess: async () => {},
  async signOut() {
    accessToken = '';
  },
  hasPlayServices: async () => true,
  async signIn() {
    const outcome = await askProvider('Google', { scope: scopes });
    if (outcome.status === 'accepted') {
      accessToken = outcome.proof;
      return { serverAuthCode: outcome.proof };
    }
    throw outcome.status === 'cancelled'
      ? failure('Sign in action cancelled', GoogleLoginStatusCodes.SIGN_IN_CANCELLED)
      : failure('Google could not sign you in');
  },
  getTokens: async () => ({ accessToken }),
};
