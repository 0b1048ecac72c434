import { askProvider } from './signInProvider';

export interface AppleResponse {
  code?: string | null;
  /** The state that Apple was given. */
  responseState?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  email?: string | null;
}

/** The message with which a closed sheet rejects. */
export const SIGN_IN_WITH_APPLE_ERROR_USER_CANCELED = 'User canceled';

/** Sign in with Apple. */
export const SignInWithAppleNative = {
  async signInWithApple(
    scope: readonly string[],
    _clientId: string,
    state: string,
    _redirectUri: string,
  ): Promise<AppleResponse | undefined> {
    const outcome = await askProvider('Apple', { scope, state });
    if (outcome.status !== 'accepted') {
      const isCancelled = outcome.status === 'cancelled';
      throw new Error(isCancelled ? SIGN_IN_WITH_APPLE_ERROR_USER_CANCELED : 'Apple could not sign you in');
    }
    const { proof, name, email } = outcome;
    const [firstName = '', ...lastNames] = name.split(' ');
    return { code: proof, responseState: state, firstName, lastName: lastNames.join(' '), email };
  },
};
