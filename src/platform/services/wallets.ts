import { createListeners } from '../createListeners';
import { appState } from '../device/appState';
import { absentService } from './absentService';
import { connectionTo } from './connectionTo';

interface PriceLine {
  name?: string | null;
  /** Plain decimal text. */
  value?: string | null;
}

/** What the payment sheet lists. */
export interface PurchaseSummary {
  subTotal?: PriceLine;
  fees?: readonly PriceLine[];
  total: PriceLine;
}

export type WalletName = 'applePay' | 'googlePay' | 'samsungPay';

export interface WalletService {
  /** Whether the wallet can pay; undefined as long as nobody knows. */
  canPay(name: WalletName): Promise<boolean | undefined>;
  /**
   * Opens the payment sheet and answers a proof that pays once. Rejects with a `WalletClosedError` when the buyer
   * authorises nothing.
   */
  pay(name: WalletName, summary: PurchaseSummary, orderId?: string): Promise<string>;
  /** Tells a wallet of an operation that not every wallet wants to hear of. */
  tell?(name: WalletName, operation: string, details?: object): void;
}

/** The numbers by which each wallet says that it can pay, and that it can't. */
const states: Record<WalletName, [yes: number, no: number]> = {
  applePay: [3, 1],
  googlePay: [3, 2],
  samsungPay: [5, 2],
};
const UNDECIDED = 1;

const load: () => Promise<WalletService> = {
  vendor: async () => (await import('./vendors/stripeWallets')).stripeWallets,
  played: async () => (await import('./played/playedWallets')).playedWallets,
  none: async () => ({
    canPay: async () => false,
    pay: absentService('The wallet'),
  }),
}[connectionTo('stripe')];

export interface Wallet {
  /** The wallet's state: a number that means something else with each wallet. */
  getState(): Promise<number>;
  onState(listener: (state: number) => void): () => void;
  /** Prepares the wallet; its state follows. */
  initialize(): void;
  pay(summary: PurchaseSummary, orderId?: string): Promise<string>;
  /** Closes the sheet with the outcome, where the wallet waits for it. */
  complete(outcome: 'success' | 'failure'): void;
  /** Apple Pay wants to know for which of its states the server's list has been brought up to date. */
  updateServerState(state: number): void;
  /** For the development menu and tests. */
  setState(state: number): void;
}

function createWallet(name: WalletName): Wallet {
  const listeners = createListeners<[state: number]>();
  let chosen: number | undefined;
  let known: number | undefined;

  async function getState() {
    const [yes, no] = states[name];
    const canPay = chosen === undefined ? await (await load()).canPay(name) : undefined;
    known = chosen ?? (canPay === undefined ? UNDECIDED : canPay ? yes : no);
    return known;
  }
  /** No wallet tells by itself of a card that was added or taken away in its own app. */
  async function askAgain() {
    const before = known;
    const state = await getState().catch(() => before);
    if (state !== undefined && state !== before) listeners.tell(state);
  }
  const tell = (operation: string, details?: object) => {
    load()
      .then((service) => service.tell?.(name, operation, details))
      .catch(() => undefined);
  };

  return {
    getState,
    onState(listener) {
      const stops = [listeners.add(listener), appState.onForeground(askAgain)];
      return () => {
        for (const stop of stops) stop();
      };
    },
    initialize: () => tell('initialize'),
    pay: async (summary, orderId) => (await load()).pay(name, summary, orderId),
    complete: (outcome) => tell('complete', { outcome }),
    updateServerState: (state) => tell('updateServerState', { state }),
    setState(state) {
      chosen = state;
      listeners.tell(state);
    },
  };
}

/** Wallets of the phone. */
export const wallets = {
  applePay: createWallet('applePay'),
  googlePay: createWallet('googlePay'),
  samsungPay: createWallet('samsungPay'),
};
