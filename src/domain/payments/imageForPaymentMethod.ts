import type { LocalSVGSource } from '@/kit/native/icons/createLDIcon';
import { LDPaymentAMEXCard } from '@/kit/native/icons/LDPaymentAMEXCard';
import { LDPaymentApplePay } from '@/kit/native/icons/LDPaymentApplePay';
import { LDPaymentDiscoverCard } from '@/kit/native/icons/LDPaymentDiscoverCard';
import { LDPaymentGooglePay } from '@/kit/native/icons/LDPaymentGooglePay';
import { LDPaymentMasterCard } from '@/kit/native/icons/LDPaymentMasterCard';
import { LDPaymentSamsungPay } from '@/kit/native/icons/LDPaymentSamsungPay';
import { LDPaymentsCreditCardLineIcon } from '@/kit/native/icons/LDPaymentsCreditCardLineIcon';
import { LDPaymentVisaCard } from '@/kit/native/icons/LDPaymentVisaCard';
import type { PaymentMethod } from '@/navigation/routes/payments';
import { EWalletType } from './eWalletType';

const images: Record<string, LocalSVGSource> = {
  visa: LDPaymentVisaCard,
  mastercard: LDPaymentMasterCard,
  discover: LDPaymentDiscoverCard,
  american_express: LDPaymentAMEXCard,
  [EWalletType.ApplePay]: LDPaymentApplePay,
  [EWalletType.GooglePay]: LDPaymentGooglePay,
  [EWalletType.SamsungPay]: LDPaymentSamsungPay,
};

/** Picture for a card's network or a wallet's type. */
export const imageForNetwork = (network: string): LocalSVGSource =>
  images[network] ?? LDPaymentsCreditCardLineIcon;

type Pictured = Pick<PaymentMethod, 'type'> & { creditCard: { cardType: string | null } | null };

/** Payment method's picture: a wallet that tells which card it charges shows that card's network. */
export const imageForPaymentMethod = (method: Pictured | null | undefined): LocalSVGSource =>
  imageForNetwork((method?.creditCard ? method.creditCard.cardType : method?.type) ?? '');
