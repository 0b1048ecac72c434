import { askProvider } from './signInProvider';

interface GoogleConfiguration {
  scopes: readonly string[];
  webClientId?: string;
  iosClientId: string;
  /** With it the sign-in gives a code for the server. */
  offlineAccess?: boolean;
  forceCodeForRefreshToken?: boolean;
}

/** The codes of the package's errors. */
export const GoogleLoginStatusCodes = {
  SIGN_IN_CANCELLED: '12501',
  SIGN_IN_CANCELLED_IOS: '-5',
  INTERNAL_ERROR: '8',
  IN_PROGRESS: 'ASYNC_OP_IN_PROGRESS',
  PLAY_SERVICES_NOT_AVAILABLE: 'PLAY_SERVICES_NOT_AVAILABLE',
} as const;

let scopes: readonly string[] = [];
let accessToken = '';

const failure = (message: string, code?: string) => Object.assign(new Error(message), { code });

/** Google Sign-In. */
export const googleSignIn = {
  configure: (configuration: GoogleConfiguration): void => {
    scopes = configuration.scopes;
  },
  /** Has people choose an account again the next time. */
  revokeAccess: async (): Promise<void> => {},
  /** Has people choose an account again, and leaves them what they have granted. */
  async signOut(): Promise<void> {
    accessToken = '';
  },
  hasPlayServices: async (): Promise<boolean> => true,
  async signIn(): Promise<{ serverAuthCode: string }> {
    const outcome = await askProvider('Google', { scope: scopes });
    if (outcome.status === 'accepted') {
      accessToken = outcome.proof;
      return { serverAuthCode: outcome.proof };
    }
    throw outcome.status === 'cancelled'
      ? failure('Sign in action cancelled', GoogleLoginStatusCodes.SIGN_IN_CANCELLED)
      : failure('Google could not sign you in');
  },
  /** Opens what the account holds at Google, as far as the scopes go. */
  getTokens: async (): Promise<{ accessToken: string }> => ({ accessToken }),
};
