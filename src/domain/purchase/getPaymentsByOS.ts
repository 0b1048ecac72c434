import { OS } from '@/platform/device/os';

interface PaymentsByPlatform<Payment> {
  paymentDataAndroid?: Payment | null;
  paymentDataIos?: Payment | null;
}

/** Payments of the store that this phone buys from. */
export const getPaymentsByOS = <Payment>(offer: PaymentsByPlatform<Payment> | null | undefined) =>
  (OS === 'ios' ? offer?.paymentDataIos : offer?.paymentDataAndroid) ?? undefined;
