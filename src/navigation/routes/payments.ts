import type { FetchPaymentMethodsQuery } from '@/graphql/generated/payments';

/** A card or a wallet of the phone that the user pays with. */
export type PaymentMethod = NonNullable<FetchPaymentMethodsQuery['fetchPaymentMethods']>[number];

/** Called with the payment method that was chosen or added, once the payment screens are closing. */
export interface PaymentMethodChoice {
  onGoBack?: (method: Pick<PaymentMethod, 'uuid' | 'type'>) => void;
}
