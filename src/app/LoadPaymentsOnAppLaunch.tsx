import { DrawnLater } from './DrawnLater';

const loadListeners = () =>
  import('@/domain/payments/WalletListeners').then((module) => module.WalletListeners);

/** The wallets of the phone can be set up or taken away while the app is closed. */
export const LoadPaymentsOnAppLaunch = () => <DrawnLater load={loadListeners} />;
