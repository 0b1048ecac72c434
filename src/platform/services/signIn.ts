import { Alert } from '../alert';
import { randomUUID } from '../random';
import { record } from './recorder';

export type SignInProvider = 'Facebook' | 'Google' | 'Apple';

/** A person who left the provider's page without signing in. */
export class SignInCancelled extends Error {
  override name = 'SignInCancelled';
}

/** Stands for the provider's own page. The answer is a proof for the backend, new each time. */
const ask = (provider: SignInProvider, scopes: readonly string[]) =>
  new Promise<string>((resolve, reject) => {
    record('signIn', provider, { scopes });
    Alert.alert(`Sign in with ${provider}`, 'The provider is not connected in this build.', [
      { text: 'Cancel', style: 'cancel', onPress: () => reject(new SignInCancelled('User canceled')) },
      { text: 'Fail', onPress: () => reject(new Error(`${provider} did not answer`)) },
      { text: 'Continue', onPress: () => resolve(`${provider.toLowerCase()}-${randomUUID()}`) },
    ]);
  });

/** The providers' sign-in pages; each answer is the proof that the backend checks. */
export const signIn = {
  /** Facebook's part wants to be started with the app. */
  initialize: (): void => record('signIn', 'initialize'),
  withFacebook: (scopes: readonly string[], _nonce?: string): Promise<string> => ask('Facebook', scopes),
  withGoogle: (scopes: readonly string[]): Promise<string> => ask('Google', scopes),
  withApple: (scopes: readonly string[], _state?: string): Promise<string> => ask('Apple', scopes),
};
