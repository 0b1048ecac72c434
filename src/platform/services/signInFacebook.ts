import { askProvider } from './signInProvider';

interface Cancelled {
  isCancelled: true;
}

/** On iPhones an identity token, elsewhere an access token. */
interface LoggedIn {
  token: string;
}

type FacebookResponse = Cancelled | LoggedIn;

/** Facebook Login. */
export const facebookLogin = {
  /** The token is bound to the nonce. */
  async login({ scope, nonce }: { scope: readonly string[]; nonce: string }): Promise<FacebookResponse> {
    const outcome = await askProvider('Facebook', { scope, state: nonce });
    if (outcome.status === 'failed') throw new Error('Facebook could not sign you in');
    return outcome.status === 'accepted' ? { token: outcome.proof } : { isCancelled: true };
  },
  isCancelledResponse: (response: FacebookResponse): response is Cancelled => 'isCancelled' in response,
};
