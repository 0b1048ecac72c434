import { Alert } from '../alert';
import { createListeners } from '../createListeners';
import { randomUUID } from '../random';
import { record } from './recorder';

interface Wallet {
  /** Numbers as the wallet's own module reports them. */
  getState(): Promise<number>;
  onState(listener: (state: number) => void): () => void;
  /** Prepares the wallet; its state follows. */
  initialize(): void;
  /** Opens the payment sheet and answers a proof that pays once; rejects when nothing was authorised. */
  pay(amount: string): Promise<string>;
  /** Closes the sheet with the outcome, where the wallet waits for it. */
  complete(outcome: 'success' | 'failure'): void;
  /** For the development menu and tests. */
  setState(state: number): void;
}

const payWith = (name: string, amount: string) =>
  new Promise<string>((resolve, reject) => {
    Alert.alert(name, amount, [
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
    pay: (amount) => {
      record('wallets', 'pay', { name, amount });
      return payWith(name, amount);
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
  applePay: createWallet('Apple Pay', 1),
  googlePay: createWallet('Google Pay', 1),
  samsungPay: createWallet('Samsung Pay', 1),
};
