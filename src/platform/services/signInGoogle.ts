import { absentService } from './absentService';
import { connectionTo } from './connectionTo';

interface GoogleConfiguration {
  scopes: readonly string[];
  webClientId?: string;
  iosClientId: string;
  /** With it the sign-in gives a code for the server. */
  offlineAccess?: boolean;
  forceCodeForRefreshToken?: boolean;
}

export interface GoogleSignIn {
  configure(configuration: GoogleConfiguration): Promise<void>;
  /** Has people choose an account again the next time. */
  revokeAccess(): Promise<void>;
  /** Has people choose an account again, and leaves them what they have granted. */
  signOut(): Promise<void>;
  hasPlayServices(): Promise<boolean>;
  /** Rejects with one of `GoogleLoginStatusCodes` when people change their mind. */
  signIn(): Promise<{ serverAuthCode: string }>;
  /** Opens what the account holds at Google, as far as the scopes go. */
  getTokens(): Promise<{ accessToken: string }>;
}

const connection = connectionTo('googleSignIn');

const load: () => Promise<GoogleSignIn> = {
  vendor: async () => (await import('./vendors/googleSignIn')).vendorsGoogleSignIn,
  played: async () => (await import('./played/playedGoogleSignIn')).playedGoogleSignIn,
  none: absentService('Google Sign-In'),
}[connection];

/** Google Sign-In. */
export const googleSignIn = {
  isAvailable: connection !== 'none',
  configure: async (configuration) => (await load()).configure(configuration),
  revokeAccess: async () => (await load()).revokeAccess(),
  signOut: async () => (await load()).signOut(),
  hasPlayServices: async () => (await load()).hasPlayServices(),
  signIn: async () => (await load()).signIn(),
  getTokens: async () => (await load()).getTokens(),
} satisfies GoogleSignIn & { isAvailable: boolean };
