import type { MessageDescriptor } from 'react-intl';
import { translate } from '@/config/texts/translate';
import type { PaymentMethod } from '@/navigation/routes/payments';
import { EWalletType } from './eWalletType';
import { walletMessages } from './paymentMethod.messages';

const walletNames: Record<string, MessageDescriptor> = {
  [EWalletType.ApplePay]: walletMessages.applePay,
  [EWalletType.GooglePay]: walletMessages.googlePay,
  [EWalletType.SamsungPay]: walletMessages.samsungPay,
} satisfies Record<EWalletType, MessageDescriptor>;

type Named = Pick<PaymentMethod, 'type'> & {
  creditCard: Partial<NonNullable<PaymentMethod['creditCard']>> | null;
};

/** Last four digits after a name, as every list of cards and accounts writes them: "Visa  ···· 4242". */
export const withLastFour = (name: string, lastFour: string | null | undefined): string =>
  lastFour ? `${name}  ···· ${lastFour}` : name;

/** Payment method's name: one line that tells it from others. */
export function paymentMethodDisplayName(method: Named | null | undefined): string {
  if (!method) return '';
  const wallet = walletNames[method.type ?? ''];
  if (wallet) return translate(wallet);
  return withLastFour(method.creditCard?.displayName ?? '', method.creditCard?.lastFour);
}
