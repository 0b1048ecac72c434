import { createContext } from 'react';
import type { PaymentMethod } from '@/navigation/routes/payments';

export interface PaymentMethodContextValue {
  /** Payment methods as the server orders them; absent when they couldn't be loaded. */
  paymentMethodList?: readonly PaymentMethod[];
  loading: boolean;
  refetch: () => Promise<unknown> | undefined;
}

export const PaymentMethodContext = createContext<PaymentMethodContextValue>({
  loading: false,
  refetch: () => undefined,
});
