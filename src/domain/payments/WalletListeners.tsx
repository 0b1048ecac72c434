import { wallets } from '@/platform/services/wallets';
import { EWalletType } from './eWalletType';
import { useWalletListener } from './useWalletListener';

// Wallet states are numbers whose meaning differs from wallet to wallet.
const LOADING = 1;
const isLoading = (state: number) => state === LOADING;

export const useSetupApplePayStatusEventListener = () =>
  useWalletListener({
    wallet: wallets.applePay,
    type: EWalletType.ApplePay,
    system: 'ios',
    // Apple Pay can pay from state 2 on: at most a card is missing, which its payment sheet asks for.
    canPay: (state) => state >= 2,
  });

export const useSetupGooglePayStatusEventListener = () =>
  useWalletListener({
    wallet: wallets.googlePay,
    type: EWalletType.GooglePay,
    system: 'android',
    canPay: (state) => state === 3,
    isUndecided: isLoading,
  });

export const useSetupSamsungPayEventListener = () =>
  useWalletListener({
    wallet: wallets.samsungPay,
    type: EWalletType.SamsungPay,
    system: 'android',
    canPay: (state) => state === 5,
    isUndecided: isLoading,
  });

/** Keeps the user's payment methods in step with the wallets of the phone, for as long as the app runs. */
export function WalletListeners() {
  useSetupApplePayStatusEventListener();
  useSetupGooglePayStatusEventListener();
  useSetupSamsungPayEventListener();
  return null;
}
