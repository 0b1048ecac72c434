import { randomUUID } from 'node:crypto';
import { type World, worldState } from '../../world';
import { payouts } from './payouts';

/** Money that went from a buyer to a seller. */
export interface Payment {
  uuid: string;
  buyerId: number;
  sellerId: number;
  itemId: number;
  /** Dollars, as the next two. */
  price: number;
  /** What the seller pays for the sale. */
  fees: number;
  shipping: number;
  /** Milliseconds. */
  date: number;
  /** The seller gets it once the buyer has the item. */
  isPending: boolean;
  /** The buyer has it back. */
  isRefunded?: boolean;
  /** The order, if a store was paid. */
  orderId?: string;
}

const SELLERS_SHARE = 0.871;

const roundToCents = (dollars: number) => Math.round(dollars * 100) / 100;

export const feesFor = (price: number) => roundToCents(price * (1 - SELLERS_SHARE));

class Payments {
  private readonly list = new Map<string, Payment>();

  constructor(private readonly world: World) {}

  record(payment: Omit<Payment, 'uuid' | 'date' | 'fees'> & Partial<Payment>): Payment {
    const fees = feesFor(payment.price);
    const recorded = { uuid: randomUUID(), date: this.world.clock.now(), fees, ...payment };
    this.list.set(recorded.uuid, recorded);
    return recorded;
  }

  /** The buyer keeps the item, and the seller gets the money. */
  settle(uuid: string) {
    this.change(uuid, { isPending: false });
  }

  /** Refunds a payment. The fees go too: what wasn't sold costs its seller nothing. */
  refund(uuid: string) {
    this.change(uuid, { isPending: false, isRefunded: true, fees: 0 });
  }

  find(uuid: string) {
    return this.list.get(uuid);
  }

  private change(uuid: string, change: Partial<Payment>) {
    const payment = this.list.get(uuid);
    if (payment) this.list.set(uuid, { ...payment, ...change });
  }

  /** The latest first. */
  of(userId: number): Payment[] {
    return [...this.list.values()]
      .filter(({ buyerId, sellerId }) => [buyerId, sellerId].includes(userId))
      .sort((a, b) => b.date - a.date);
  }
}

export const payoutOf = ({ price, fees, isRefunded }: Payment) =>
  isRefunded ? 0 : roundToCents(price - fees);

/** What the item and its parcel have cost the buyer in the end. */
export const costOf = ({ price, shipping, isRefunded }: Payment) => (isRefunded ? 0 : price + shipping);

/** What a payment waits for, as far as the parcel tells. */
interface Parcel {
  delivered?: number;
  claimed?: number;
}

/** The status of a payment, as its seller reads it. */
export const statusOf = (
  { sellerId, isPending, isRefunded }: Payment,
  parcel: Parcel | undefined,
  world: World,
) => {
  if (isRefunded) return 'Paid back to the buyer';
  if (!isPending && !payouts(world).canPay(sellerId)) return 'Paid out once you add a deposit method';
  if (!isPending) return 'Paid out';
  if (parcel?.claimed) return 'Held until Lindora has decided about the refund';
  return parcel?.delivered
    ? 'Paid out once it can’t be returned any more'
    : 'Paid out once the buyer has the item';
};

/** All payments. Those for seeded sales are added by the orders. */
export const payments = worldState((world) => new Payments(world), 'payments');
