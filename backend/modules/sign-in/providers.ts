import { randomBytes, randomUUID } from 'node:crypto';
import { gone, notFound, refusal } from '../../errors';
import { worldState } from '../../world';

const PROVIDERS = ['Facebook', 'Google', 'Apple'] as const;
export type Provider = (typeof PROVIDERS)[number];

/** Somebody's account at an outside provider. */
export interface Identity {
  id: string;
  name: string;
  email: string;
}

/** People at every provider: the first has an account here, the second is new, the third had one. */
export const IDENTITIES: readonly Identity[] = [
  { id: 'maya', name: 'Maya Torres', email: 'buyer@lindora.test' },
  { id: 'robin', name: 'Robin Vale', email: 'robin.vale@mail.test' },
  { id: 'sam', name: 'Sam Duarte', email: 'deleted@lindora.test' },
];

interface Question {
  provider: Provider;
  /** What the proof will be bound to, where the provider is told. */
  state?: string;
  outcome?: Outcome;
}

export type Outcome =
  { status: 'cancelled' | 'failed' } | { status: 'accepted'; proof: string; name: string; email?: string };

interface Proof {
  provider: Provider;
  state?: string;
  identity: Identity;
  sharesEmail: boolean;
  ends: number;
}

const LIFETIME = 10 * 60_000;
const secret = () => randomBytes(24).toString('base64url');

const refusedProof = () =>
  refusal({
    code: 'INVALID_PROOF',
    title: 'Unable to sign in',
    message: 'This sign-in was used before or took too long. Please try again.',
  });

export function readProvider(name: unknown): Provider {
  const provider = PROVIDERS.find((one) => one === name);
  if (!provider) throw notFound('There is no such provider.');
  return provider;
}

/** Plays the outside providers. A proof counts once, and only for the state that it was asked for with. */
export const providers = worldState(({ clock }) => {
  const states = new Map<string, { provider: Provider; ends: number }>();
  const questions = new Map<string, Question>();
  const keys = new Map<string, string>();
  const proofs = new Map<string, Proof>();

  const isOpen = (state: string, provider: Provider) => {
    const issued = states.get(state);
    return issued?.provider === provider && issued.ends > clock.now();
  };

  return {
    createState(provider: Provider): string {
      const state = secret();
      states.set(state, { provider, ends: clock.now() + LIFETIME });
      return state;
    },

    /** Whoever has the key learns the outcome; the page's address doesn't tell it. */
    ask(provider: Provider, state?: string) {
      const [id, key] = [randomUUID(), secret()];
      questions.set(id, { provider, state });
      keys.set(key, id);
      return { id, key };
    },
    question(id: string): Question {
      const question = questions.get(id);
      if (!question || question.outcome) throw gone('This page was used before.');
      return question;
    },
    answer(id: string, choice: string, sharesEmail: boolean) {
      const question = this.question(id);
      const { provider, state } = question;
      const identity = IDENTITIES.find((one) => one.id === choice);
      if (!identity) {
        question.outcome = { status: choice === 'cancel' ? 'cancelled' : 'failed' };
        return;
      }
      const proof = secret();
      proofs.set(proof, { provider, state, identity, sharesEmail, ends: clock.now() + LIFETIME });
      const { name, email } = identity;
      question.outcome = { status: 'accepted', proof, name, ...(sharesEmail && { email }) };
    },
    /** Closing the page without an answer is a no. */
    takeOutcome(key: string): Outcome {
      const id = keys.get(key) ?? '';
      const question = questions.get(id);
      if (!question) throw gone('This outcome was asked for before.');
      keys.delete(key);
      questions.delete(id);
      return question.outcome ?? { status: 'cancelled' };
    },

    /** Whose data at the provider an access token opens. */
    identityOf(accessToken: string): Identity | undefined {
      const proof = proofs.get(accessToken);
      return proof && proof.ends > clock.now() ? proof.identity : undefined;
    },

    /** Reads a proof without using it up: somebody may have to add an e-mail address first. */
    read(text: string, state?: string): Proof {
      const proof = proofs.get(text);
      const expected = state ?? proof?.state ?? '';
      if (!proof || proof.ends <= clock.now() || !isOpen(expected, proof.provider)) throw refusedProof();
      if (proof.state !== undefined && proof.state !== expected) throw refusedProof();
      return proof;
    },
    spend(text: string, state?: string) {
      states.delete(state ?? proofs.get(text)?.state ?? '');
      proofs.delete(text);
    },
  };
});
