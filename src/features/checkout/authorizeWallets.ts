import { defineMessages } from 'react-intl';
import { translate } from '@/config/texts/translate';
import { OS } from '@/platform/device/os';
import { type PurchaseSummary, wallets } from '@/platform/services/wallets';

const messages = defineMessages({
  merchant: {
    id: 'shipping_offer_screen.default-merchant-name',
    defaultMessage: 'Lindora seller',
    description: 'Says in the payment sheet of Apple Pay who is paid, where the seller’s name is unknown',
  },
  viaLindora: {
    id: 'shipping_offer_screen.via-lindora',
    defaultMessage: ' (via Lindora)',
    description: 'Follows the seller’s name in the payment sheet of Apple Pay. Begins with a blank',
  },
});

/**
 * Opens the payment sheet of a wallet, and answers the proof that pays once. Rejects when the buyer authorises nothing.
 * On the other kind of phone there is no sheet and no proof.
 */
export async function authorizeApplePay(summary: PurchaseSummary, merchantName?: string | null) {
  if (OS !== 'ios') return undefined;
  const payee = merchantName || translate(messages.merchant);
  const total = { ...summary.total, name: payee + translate(messages.viaLindora) };
  return wallets.applePay.pay({ ...summary, total });
}

/** Closes the sheet, which waits until the server has taken the proof. */
export function completeApplePay(outcome: 'success' | 'failure') {
  if (OS === 'ios') wallets.applePay.complete(outcome);
}

/** Google Pay shows nothing but the total. */
export async function authorizeGooglePay(value: string) {
  return OS === 'android' ? wallets.googlePay.pay({ total: { value } }) : undefined;
}

/** `id` is that of the order or of the shipping transaction. */
export async function authorizeSamsungPay(summary: PurchaseSummary, id: string) {
  return OS === 'android' ? wallets.samsungPay.pay(summary, id) : undefined;
}
