import { useContext } from 'react';
import { PaymentMethodContext } from './PaymentMethodContext';

/** The user's payment methods and the one that pays unless another is chosen. */
export function usePaymentMethod() {
  const context = useContext(PaymentMethodContext);
  const defaultPaymentMethod = context.loading
    ? undefined
    : context.paymentMethodList?.find((method) => method.default);
  return { ...context, defaultPaymentMethod };
}
