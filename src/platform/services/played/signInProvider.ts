import { Config } from '../../bundle/buildConfig';
import { http } from '../../network/http';
import { record } from '../recorder';
import { showSignInPage } from './signInPage';

type Provider = 'Facebook' | 'Google' | 'Apple';

interface Request {
  scope: readonly string[];
  /** What the proof is bound to, where the provider is told. */
  state?: string;
}

type Outcome =
  | { status: 'cancelled' }
  | { status: 'failed' }
  | {
      status: 'accepted';
      /** A token or code, good once. It comes in an answer: addresses are kept by browsers. */
      proof: string;
      name: string;
      /** The e-mail address; absent when the person keeps it to themselves. */
      email?: string;
    };

const isOutcome = (answer: unknown): answer is Outcome =>
  typeof answer === 'object' && answer !== null && 'status' in answer;

const post = async (path: string, body: object) =>
  (await http.post(`${Config.LOCAL_BACKEND_URL}/provider-sign-in${path}`, body)).data;

/** The local backend plays the providers. */
export async function askProvider(provider: Provider, { scope, state }: Request): Promise<Outcome> {
  record('signIn', provider, { scope });
  const { page, key } = Object(await post('', { provider, state }));
  await showSignInPage(String(page));
  const outcome = await post('-outcome', { key });
  if (!isOutcome(outcome)) throw new Error(`${provider} did not answer`);
  return outcome;
}
