import { randomUUID } from 'node:crypto';
import { worldState } from '../../world';

interface DepositMethod {
  uuid: string;
  type: 'card' | 'bank';
  lastFour: string;
  token?: string;
}

interface PayoutAccount {
  /** Deposit methods, the one in use first. */
  depositMethods: readonly DepositMethod[];
  isInstant: boolean;
  /** What isn't known yet about who is paid: "kyc1". */
  identitySteps: readonly string[];
}

const NEW_ACCOUNT: PayoutAccount = { depositMethods: [], isInstant: false, identitySteps: [] };

/** How sellers are paid. */
class Payouts {
  private readonly accounts = new Map<number, PayoutAccount>();

  of(userId: number) {
    return this.accounts.get(userId) ?? NEW_ACCOUNT;
  }

  /** Without a deposit method the balance keeps what is due. Methods are replaced, but never removed: what is paid is paid. */
  canPay(userId: number) {
    return this.of(userId).depositMethods.length > 0;
  }

  change(userId: number, change: Partial<PayoutAccount>) {
    this.accounts.set(userId, { ...this.of(userId), ...change });
  }

  /** A new card takes the place of the old one, and a new bank account that of the old one. */
  addDepositMethod(userId: number, method: Omit<DepositMethod, 'uuid'>): DepositMethod {
    const { depositMethods } = this.of(userId);
    const added = { ...method, uuid: randomUUID() };
    this.change(userId, {
      depositMethods: [added, ...depositMethods.filter(({ type }) => type !== method.type)],
    });
    return added;
  }
}

export const payouts = worldState((world) => {
  const accounts = new Payouts();
  const seller = world.people.named('seller').id;
  accounts.addDepositMethod(seller, { type: 'bank', lastFour: '6789' });
  accounts.addDepositMethod(world.people.named('merchant').id, { type: 'bank', lastFour: '4410' });
  accounts.change(seller, { identitySteps: ['kyc1', 'kyc2'] });
  accounts.change(world.people.named('seller2').id, { identitySteps: ['kyc3'] });
  return accounts;
}, 'payouts');
