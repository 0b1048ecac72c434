import { SIGN_IN_WITH_APPLE_ERROR_USER_CANCELED } from '../appleErrors';
import type { AppleSignIn } from '../signInApple';
import { askProvider } from './signInProvider';

export const playedAppleSignIn: AppleSignIn = {
  async signInWithApple(scope, _clientId, state) {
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
