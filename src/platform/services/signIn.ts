import { record } from './recorder';

/** What the providers' packages need before the first sign-in; see `signInFacebook` and its neighbours. */
export const signIn = { initialize: (): void => record('signIn', 'initialize') };
