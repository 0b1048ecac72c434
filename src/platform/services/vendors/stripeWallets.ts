import {
  createPlatformPayToken,
  initStripe,
  isPlatformPaySupported,
  PlatformPay,
  PlatformPayError,
} from '@stripe/stripe-react-native';
import { Config } from '../../bundle/buildConfig';
import { startOnce } from '../startOnce';
import { WalletClosedError } from '../WalletClosedError';
import type { PurchaseSummary, WalletService } from '../wallets';

const { APPLE_PAY_MERCHANT_ID, STRIPE_PUBLISHABLE_KEY = '' } = Config;

/** With a test key Google Pay shows its sheet, and takes no money. */
const testEnv = STRIPE_PUBLISHABLE_KEY.startsWith('pk_test_');
const seller = { merchantCountryCode: 'US', currencyCode: 'USD' };

const prepare = startOnce(() =>
  initStripe({ publishableKey: STRIPE_PUBLISHABLE_KEY, merchantIdentifier: APPLE_PAY_MERCHANT_ID }),
);

/** Apple Pay's sheet ends with the total, whose name says who is paid. */
const listItems = ({ subTotal, fees = [], total }: PurchaseSummary) =>
  [subTotal, ...fees, total].flatMap((line) =>
    line?.value
      ? [
          {
            paymentType: PlatformPay.PaymentType.Immediate as const,
            label: line.name ?? '',
            amount: line.value,
          },
        ]
      : [],
  );

/**
 * Apple Pay and Google Pay by way of Stripe; nobody offers a package for Samsung Pay. The server takes tokens. Apple's
 * sheet closes as soon as there is one: whatever the server says of it is told in the app.
 */
export const stripeWallets: WalletService = {
  async canPay(name) {
    if (name === 'samsungPay' || (name === 'applePay' && !APPLE_PAY_MERCHANT_ID)) return false;
    await prepare();
    return isPlatformPaySupported({ googlePay: { testEnv } });
  },

  async pay(_name, summary) {
    await prepare();
    const amount = Math.round(Number(summary.total.value) * 100);
    const { token, error } = await createPlatformPayToken({
      applePay: { ...seller, cartItems: listItems(summary) },
      googlePay: { ...seller, testEnv, amount },
    });
    if (token) return token.id;
    throw error?.code === PlatformPayError.Canceled
      ? new WalletClosedError()
      : new Error(`The wallet could not pay: ${error?.code}`);
  },
};
