import { Alert } from '../alert';
import { createListeners } from '../createListeners';
import { randomUUID } from '../random';
import { record } from './recorder';

interface PriceLine {
  name: string | null;
  /** Plain decimal text. */
  value: string | null;
}

/** What the payment sheet lists. */
export interface PurchaseSummary {
  offerPrice?: PriceLine | null;
  adjustments?: readonly PriceLine[] | null;
  totalAmount: PriceLine | null;
}

export interface Wallet {
  /** Numbers as the wallet's own module reports them. */
  getState(): Promise<number>;
  onState(listener: (state: number) => void): () => void;
  /** Prepares the wallet; its state follows. */
  initialize(): void;
  /** Opens the payment sheet and answers a proof that pays once; rejects when nothing was authorised. */
  pay(summary: PurchaseSummary, orderId?: string): Promise<string>;
  /** Closes the sheet with the outcome, where the wallet waits for it. */
  complete(outcome: 'success' | 'failure'): void;
  /** Apple Pay wants to know for which of its states the server's list has been brought up to date. */
  updateServerState?(state: number): void;
  /** For the development menu and tests. */
  setState(state: number): void;
}

const writeLine = ({ name, value }: PriceLine) => `${name ?? 'Total'}: $${value ?? ''}`;

const payWith = (name: string, { offerPrice, adjustments, totalAmount }: PurchaseSummary) =>
  new Promise<string>((resolve, reject) => {
    const lines = [offerPrice, ...(adjustments ?? []), totalAmount].filter((line) => line != null);
    Alert.alert(name, lines.map(writeLine).join('\n'), [
      { text: 'Cancel', style: 'cancel', onPress: () => reject(new Error('User canceled')) },
      { text: 'Pay', onPress: () => resolve(`nonce-${randomUUID()}`) },
    ]);
  });

const createWallet = (name: string, initial: number): Wallet => {
  let state = initial;
  const listeners = createListeners<[state: number]>();
  return {
    getState: async () => state,
    onState: listeners.add,
    initialize: () => record('wallets', 'initialize', { name }),
    pay: (summary, orderId) => {
      record('wallets', 'pay', { name, summary, orderId });
      return payWith(name, summary);
    },
    complete: (outcome) => record('wallets', 'complete', { name, outcome }),
    setState: (next) => {
      state = next;
      listeners.tell(next);
    },
  };
};

/** Wallets of the phone. None is connected in this build; until set otherwise Google and Samsung are "loading". */
export const wallets = {
  applePay: {
    ...createWallet('Apple Pay', 1),
    updateServerState: (state: number) => record('wallets', 'updateServerState', { state }),
  } satisfies Wallet,
  googlePay: createWallet('Google Pay', 1),
  samsungPay: createWallet('Samsung Pay', 1),
};
