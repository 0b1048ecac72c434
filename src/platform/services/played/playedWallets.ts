import { randomUUID } from '../../device/random';
import { Alert } from '../../screen/alert';
import { record } from '../recorder';
import { WalletClosedError } from '../WalletClosedError';
import type { PurchaseSummary, WalletName, WalletService } from '../wallets';

const titles: Record<WalletName, string> = {
  applePay: 'Apple Pay',
  googlePay: 'Google Pay',
  samsungPay: 'Samsung Pay',
};

const writeLine = ({ name, value }: PurchaseSummary['total']) => `${name ?? 'Total'}: $${value ?? ''}`;

/** A dialog stands in for each payment sheet. The development menu says which of them can pay. */
export const playedWallets: WalletService = {
  // Apple Pay knows no such state as undecided: it would be taken out of the person's ways to pay.
  canPay: async (name) => (name === 'applePay' ? true : undefined),
  pay(name, summary, orderId) {
    record('wallets', 'pay', { name, summary, orderId });
    const { subTotal, fees = [], total } = summary;
    return new Promise((resolve, reject) => {
      const lines = [subTotal, ...fees, total].filter((line) => line !== undefined);
      Alert.alert(titles[name], lines.map(writeLine).join('\n'), [
        { text: 'Cancel', style: 'cancel', onPress: () => reject(new WalletClosedError()) },
        { text: 'Pay', onPress: () => resolve(`nonce-${randomUUID()}`) },
      ]);
    });
  },
  tell: (name, operation, details) => record('wallets', operation, { name, ...details }),
};
