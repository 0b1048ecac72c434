import { randomUUID } from 'node:crypto';
import { worldState } from '../../world';

export interface StoredMethod {
  uuid: string;
  /** "card", or a wallet such as "googlepaycard". */
  type: string;
  creditCard?: { cardType: string; displayName: string; lastFour: string };
  /** What it was added with: the same request comes again when its answer got lost. */
  token?: string;
}

interface Wallet {
  methods: readonly StoredMethod[];
  defaultId?: string;
}

const NETWORK_NAMES: Record<string, string> = {
  visa: 'Visa',
  mastercard: 'Mastercard',
  american_express: 'American Express',
  discover: 'Discover',
};

export const createCard = (
  cardType: string,
  lastFour: string,
  token?: string,
): Omit<StoredMethod, 'uuid'> => ({
  type: 'card',
  creditCard: { cardType, displayName: NETWORK_NAMES[cardType] ?? 'Card', lastFour },
  token,
});

/** What people pay with. The first one is the default until they choose another. */
class PaymentMethods {
  private readonly wallets = new Map<number, Wallet>();

  of(userId: number) {
    const { methods, defaultId } = this.walletOf(userId);
    return methods.map((method) => ({ ...method, default: method.uuid === defaultId }));
  }

  find(userId: number, uuid: string) {
    return this.of(userId).find((method) => method.uuid === uuid);
  }

  defaultOf(userId: number) {
    return this.of(userId).find((method) => method.default);
  }

  /** Adds a card, or a wallet, of which there is one of each kind. */
  add(userId: number, method: Omit<StoredMethod, 'uuid'>): StoredMethod {
    const { methods, defaultId } = this.walletOf(userId);
    const known = methods.find(({ type }) => type !== 'card' && type === method.type);
    if (known) return known;
    const added = { ...method, uuid: randomUUID() };
    this.wallets.set(userId, { methods: [...methods, added], defaultId: defaultId ?? added.uuid });
    return added;
  }

  setDefault(userId: number, uuid: string) {
    this.wallets.set(userId, { ...this.walletOf(userId), defaultId: uuid });
  }

  remove(userId: number, uuid: string) {
    const { methods, defaultId } = this.walletOf(userId);
    const rest = methods.filter((method) => method.uuid !== uuid);
    this.wallets.set(userId, {
      methods: rest,
      defaultId: defaultId === uuid ? rest[0]?.uuid : defaultId,
    });
  }

  private walletOf(userId: number): Wallet {
    return this.wallets.get(userId) ?? { methods: [] };
  }
}

const SEEDS: readonly (readonly [account: string, method: Omit<StoredMethod, 'uuid'>])[] = [
  ['buyer', createCard('visa', '4242')],
  ['buyer', createCard('mastercard', '4444')],
  ['buyer2', { type: 'applepaycard' }],
  ['member', createCard('american_express', '0005')],
  ['seller', createCard('discover', '1117')],
];

export const paymentMethods = worldState((world) => {
  const methods = new PaymentMethods();
  for (const [account, method] of SEEDS) methods.add(world.people.named(account).id, method);
  return methods;
}, 'paymentMethods');
