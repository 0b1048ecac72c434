import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { SIGN_IN_WITH_APPLE_ERROR_USER_CANCELED } from '../appleErrors';
import type { AppleSignIn } from '../signInApple';

const scopes: Record<string, AppleAuthenticationScope> = {
  email: AppleAuthenticationScope.EMAIL,
  name: AppleAuthenticationScope.FULL_NAME,
};

export const vendorsAppleSignIn: AppleSignIn = {
  async signInWithApple(scope, _clientId, state) {
    const requestedScopes = scope.flatMap((name) => scopes[name] ?? []);
    try {
      const { authorizationCode, fullName, email, ...answer } = await signInAsync({ requestedScopes, state });
      return {
        code: authorizationCode,
        responseState: answer.state,
        firstName: fullName?.givenName,
        lastName: fullName?.familyName,
        email,
      };
    } catch (error) {
      const isCancelled = Object(error).code === 'ERR_REQUEST_CANCELED';
      throw isCancelled ? new Error(SIGN_IN_WITH_APPLE_ERROR_USER_CANCELED) : error;
    }
  },
};
