import type { PaymentMethod } from '@/navigation/routes/payments';
import { OS } from '@/platform/device/os';

/** Wallets of the phones, as payment methods name them in `type`. */
export const EWalletType = {
  ApplePay: 'applepaycard',
  GooglePay: 'googlepaycard',
  SamsungPay: 'samsungpaycard',
} as const;

export type EWalletType = (typeof EWalletType)[keyof typeof EWalletType];

const virtualWalletTypes: Record<string, string> = {
  [EWalletType.ApplePay]: 'apple_pay',
  [EWalletType.GooglePay]: 'google_pay',
  [EWalletType.SamsungPay]: 'samsung_pay',
} satisfies Record<EWalletType, string>;

/** Wallet types as the server wants them for a wallet that is to be added. */
export const ewalletTypeForPaymentMethodType = (type: string): string => virtualWalletTypes[type] ?? '';

/** Wallets that were stored by another phone can't open their payment sheet on this one. */
export const canPayHere = ({ type }: Pick<PaymentMethod, 'type'>): boolean =>
  type === EWalletType.ApplePay
    ? OS === 'ios'
    : !(type === EWalletType.GooglePay || type === EWalletType.SamsungPay) || OS === 'android';
