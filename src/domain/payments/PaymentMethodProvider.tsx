import type { PropsWithChildren } from 'react';
import { useFetchPaymentMethodsQuery } from '@/graphql/generated/payments';
import { PaymentMethodContext } from './PaymentMethodContext';

/** Loads the signed-in user's payment methods for the screens below it, which read them with `usePaymentMethod`. */
export function PaymentMethodProvider({ children }: PropsWithChildren) {
  const { data, loading, error, refetch } = useFetchPaymentMethodsQuery();
  if (error) return children;
  const paymentMethodList = data?.fetchPaymentMethods ?? [];
  return (
    <PaymentMethodContext value={{ paymentMethodList, loading, refetch }}>{children}</PaymentMethodContext>
  );
}
