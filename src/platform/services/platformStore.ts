import { connectionTo } from './connectionTo';

/**
 * A payment that the store has taken, or will once it's approved. It hands the proof out again until it hears that the
 * order was booked.
 */
interface Sale {
  orderId: string;
  proof: string;
  status: 'paid' | 'pending';
}

export interface StoreProduct {
  sku: string;
  /** Goes with the payment, so that it finds its order also when the app was closed in between. */
  orderId: string;
  /** The store's name of a special price. */
  offerId?: string | null;
}

type Outcome =
  | { status: 'paid'; proof: string }
  /** Not every store has a proof before the payment is approved. */
  | { status: 'pending'; proof?: string }
  | { status: 'cancelled' }
  /** Bought with this account of the store already, for another order. */
  | { status: 'owned' };

export interface PlatformStore {
  /** Rejects when the store couldn't take the payment. */
  buy(product: StoreProduct): Promise<Outcome>;
  /** What this phone has paid for and the app hasn't finished. */
  unfinished(): Promise<readonly Sale[]>;
  finish(proof: string): Promise<void>;
  /**
   * Proofs of all that the phone's account of the store holds, also from other phones and finished long ago. The store
   * may ask people to sign in, so it is only for those who have asked. Null if they closed its question.
   */
  held(): Promise<readonly string[] | null>;
  /** Opens the store's own list of subscriptions, the only place where people change and end them. */
  manageSubscriptions(): Promise<void>;
}

const absentStore: PlatformStore = {
  buy: async () => {
    throw new Error('Nothing is for sale in this build');
  },
  unfinished: async () => [],
  finish: async () => {},
  held: async () => [],
  manageSubscriptions: async () => {},
};

const connection = connectionTo('store');

const load = {
  vendor: async () => (await import('./vendors/phoneStore')).phoneStore,
  played: async () => (await import('./played/playedStore')).playedStore,
  none: async () => absentStore,
}[connection];

/** The platform's store, which sells memberships, promotions and fees for us. */
export const platformStore = {
  /** Whether this build has a store. Without one, what the server offers is shown, and refused at the last press. */
  isAvailable: connection !== 'none',
  buy: async (product) => (await load()).buy(product),
  unfinished: async () => (await load()).unfinished(),
  finish: async (proof) => (await load()).finish(proof),
  held: async () => (await load()).held(),
  manageSubscriptions: async () => (await load()).manageSubscriptions(),
} satisfies PlatformStore & { isAvailable: boolean };
