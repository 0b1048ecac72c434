import { refusal } from '../../errors';
import type { World } from '../../world';
import type { StoredMethod } from '../payments/paymentMethods';
import { merchantOrders } from './merchantOrders';
import { sales } from './sales';

/** What a wallet has authorised pays once, be it a neighbour or a store. Cards need no word of their own. */
export function checkAuthorisation(
  { type }: StoredMethod,
  nonce: string | null | undefined,
  buyerId: number,
  world: World,
) {
  if (type === 'card') return;
  const paid = [...sales(world).of(buyerId), ...merchantOrders(world).of(buyerId)];
  if (!nonce || paid.some((one) => one.nonce === nonce)) throw refusal(NOT_AUTHORISED);
}

const NOT_AUTHORISED = {
  code: 'PAYMENT_NOT_AUTHORISED',
  title: 'The payment didn’t go through',
  message: 'You haven’t been charged. Please try again.',
};
