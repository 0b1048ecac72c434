import type { MultifactorHeaderInfo } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { invalidInput, refusal } from '../../errors';
import { RateLimit } from '../../http/rateLimit';
import { type World, worldState } from '../../world';
import { demandSecondFactor } from '../email-addresses/secondFactor';
import { createCard, paymentMethods } from './paymentMethods';
import { payouts } from './payouts';

type Proof = MultifactorHeaderInfo | null | undefined;

const WALLETS: Record<string, string> = {
  apple_pay: 'applepaycard',
  google_pay: 'googlepaycard',
  samsung_pay: 'samsungpaycard',
};

/** What the app's stand-in for the card processor makes: "tok_card_visa_4242_", and letters that nobody guesses. */
const TOKEN = /^tok_(card|bank)_([a-z_]+)_(\d{4})_[\w-]{20,}$/;

const pace = worldState(({ clock }) => new RateLimit(clock, 10, 1));

/** Finds what a token has brought already. The request can come again because its answer got lost, and codes are used up. */
const findStored = <Method extends { token?: string }>(methods: readonly Method[], token: string) =>
  methods.find((method) => method.token === token);

/** Limits new payment methods, so that nobody can try one stolen card after another. */
function checkPace(userId: number, world: World) {
  if (pace(world).allows(String(userId))) return;
  throw refusal({
    code: 'TOO_MANY_PAYMENT_METHODS',
    title: 'Please wait a moment',
    message: 'You have added a lot of payment methods lately. Try again in a few minutes.',
    status: 429,
  });
}

function readToken(token: string) {
  const [, kind, network = '', lastFour = ''] = TOKEN.exec(token) ?? [];
  if (kind === 'card' || kind === 'bank') return { kind, network, lastFour } as const;
  throw invalidInput('We couldn’t read these details. Please enter them again.');
}

export function addCard(token: string, proof: Proof, context: RequestContext) {
  const { id } = context.requireUser();
  const { kind, network, lastFour } = readToken(token);
  if (kind !== 'card') throw invalidInput('You can pay with cards only.');
  const stored = findStored(paymentMethods(context.world).of(id), token);
  if (stored) return stored;
  demandSecondFactor(context, proof, token);
  checkPace(id, context.world);
  return paymentMethods(context.world).add(id, createCard(network, lastFour, token));
}

export function addWallet(walletType: string, { world, requireUser }: RequestContext) {
  const type = WALLETS[walletType];
  if (!type) throw invalidInput('We don’t know this wallet.');
  return paymentMethods(world).add(requireUser().id, { type });
}

export function addDepositMethod(token: string, proof: Proof, context: RequestContext) {
  const { id } = context.requireUser();
  const { kind, lastFour } = readToken(token);
  const stored = findStored(payouts(context.world).of(id).depositMethods, token);
  if (stored) return stored;
  demandSecondFactor(context, proof, token);
  checkPace(id, context.world);
  return payouts(context.world).addDepositMethod(id, { type: kind, lastFour, token });
}

/** Finds one of the caller's own payment methods; ids of others lead to nothing. */
export function requireMethod(uuid: string, { world, requireUser }: RequestContext) {
  const method = paymentMethods(world).find(requireUser().id, uuid);
  if (method) return method;
  throw refusal({
    code: 'UNKNOWN_PAYMENT_METHOD',
    title: 'Payment method not found',
    message: 'It may have been removed already.',
    status: 404,
  });
}
