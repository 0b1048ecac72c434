import type { MultifactorHeaderInfo } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { invalidInput, refusal } from '../../errors';
import { demandSecondFactor } from '../email-addresses/secondFactor';
import { isOpen } from '../orders/sale';
import { sales } from '../orders/sales';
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

function readToken(token: string) {
  const [, kind, network = '', lastFour = ''] = TOKEN.exec(token) ?? [];
  if (kind === 'card' || kind === 'bank') return { kind, network, lastFour } as const;
  throw invalidInput('We couldn’t read these details. Please enter them again.');
}

export function addCard(token: string, proof: Proof, context: RequestContext) {
  const { id } = context.requireUser();
  const { kind, network, lastFour } = readToken(token);
  if (kind !== 'card') throw invalidInput('You can pay with cards only.');
  demandSecondFactor(context, proof);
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
  demandSecondFactor(context, proof);
  return payouts(context.world).addDepositMethod(id, { type: kind, lastFour, token });
}

/** An offer that waits for its answer is paid with what was chosen for it. */
export function removeMethod(paymentMethodUUID: string, context: RequestContext) {
  const { id } = context.requireUser();
  const { uuid } = requireMethod(paymentMethodUUID, context);
  const isPromised = sales(context.world)
    .of(id)
    .some((sale) => isOpen(sale) && sale.buyerId === id && sale.paymentMethodId === uuid);
  if (isPromised) {
    throw refusal({
      code: 'PAYMENT_METHOD_IN_USE',
      title: 'You need this one',
      message: 'An offer of yours is still open. Cancel it first, or wait for the seller’s answer.',
    });
  }
  paymentMethods(context.world).remove(id, uuid);
}

/** Only one's own: others' ids lead to nothing. */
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
