import { OS } from '../device/os';
import { absentService } from './absentService';
import { connectionTo } from './connectionTo';

export interface AppleResponse {
  code?: string | null;
  /** The state that Apple was given. */
  responseState?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  email?: string | null;
}

export interface AppleSignIn {
  /** Rejects with the message `SIGN_IN_WITH_APPLE_ERROR_USER_CANCELED` when people close Apple's sheet. */
  signInWithApple(
    scope: readonly string[],
    clientId: string,
    state: string,
    redirectUri: string,
  ): Promise<AppleResponse | undefined>;
}

const connection = connectionTo('appleSignIn');

const load: () => Promise<AppleSignIn> = {
  vendor: async () => (await import('./vendors/appleSignIn')).vendorsAppleSignIn,
  played: async () => (await import('./played/playedAppleSignIn')).playedAppleSignIn,
  none: absentService('Sign in with Apple'),
}[connection];

/** Sign in with Apple. */
export const SignInWithAppleNative = {
  /** Android has only Apple's web page for it, from which no way leads back into the app. */
  isAvailable: connection === 'played' || (connection === 'vendor' && OS === 'ios'),
  signInWithApple: async (...request) => (await load()).signInWithApple(...request),
} satisfies AppleSignIn & { isAvailable: boolean };
