import type { RequestContext } from '../../context';
import { refusal } from '../../errors';
import { isOpen } from '../orders/sale';
import { sales } from '../orders/sales';
import { requireMethod } from './addMethods';
import { paymentMethods } from './paymentMethods';

/** Payment methods stay while an open offer is to be paid with them. */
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
