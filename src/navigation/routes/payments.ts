import type { FetchPaymentMethodsQuery } from '@/graphql/generated/payments';

/** A card or a wallet of the phone that the user pays with. */
export type PaymentMethod = NonNullable<FetchPaymentMethodsQuery['fetchPaymentMethods']>[number];

/** Told which method was chosen, or has just been added, once the payment screens are closing. */
export interface PaymentMethodChoice {
  onGoBack?: (method: Pick<PaymentMethod, 'uuid' | 'type'>) => void;
}
