import { DrawnLater } from './DrawnLater';

const loadListeners = () =>
  import('@/domain/payments/WalletListeners').then((module) => module.WalletListeners);

/** Wallets are checked at each start: they can be set up or taken away while the app is closed. */
export const LoadPaymentsOnAppLaunch = () => <DrawnLater load={loadListeners} />;
