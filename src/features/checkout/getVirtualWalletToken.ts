import { EWalletType } from '@/domain/payments/eWalletType';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { OS } from '@/platform/device/os';
import { authorizeApplePay, authorizeGooglePay, authorizeSamsungPay } from './authorizeWallets';
import { orderOf, type Purchase, purchaseId } from './purchase';

/** Lets the buyer authorise the payment in their wallet. Rejects when they don't. */
export async function getVirtualWalletToken(purchase: Purchase, sellerName?: string | null): Promise<string> {
  const nonce = await authorize(purchase, sellerName);
  if (!nonce) throw new Error('This phone has no such wallet');
  return nonce;
}

async function authorize(purchase: Purchase, sellerName?: string | null) {
  const { orderSummary: summary, buyerDetails } = orderOf(purchase);
  const wallet = `${OS} ${buyerDetails.paymentMethod?.type}`;
  if (wallet === `ios ${EWalletType.ApplePay}`) return authorizeApplePay(summary, sellerName);
  if (wallet === `android ${EWalletType.SamsungPay}`) {
    return authorizeSamsungPay(summary, purchaseId(purchase));
  }
  if (wallet !== `android ${EWalletType.GooglePay}`) return undefined;
  const total = summary.total.value;
  if (total) return authorizeGooglePay(total);
  LDCommonNavs.presentError({ error: {} });
  return undefined;
}
