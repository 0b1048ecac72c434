import { randomUUID } from 'node:crypto';
import { type World, worldState } from '../../world';
import { listings } from '../listings/listings';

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
  isShipped: boolean;
  /** The seller gets it once the buyer has the item. */
  isPending: boolean;
  /** The buyer has it back. */
  isRefunded?: boolean;
  /** Of a store. */
  orderId?: string;
}

const SELLERS_SHARE = 0.871;

const roundToCents = (dollars: number) => Math.round(dollars * 100) / 100;

class Payments {
  private readonly list = new Map<string, Payment>();

  constructor(private readonly world: World) {}

  record(payment: Omit<Payment, 'uuid' | 'date' | 'fees'> & Partial<Payment>): Payment {
    const fees = payment.isShipped ? roundToCents(payment.price * (1 - SELLERS_SHARE)) : 0;
    const recorded = { uuid: randomUUID(), date: this.world.clock.now(), fees, ...payment };
    this.list.set(recorded.uuid, recorded);
    return recorded;
  }

  /** The buyer keeps the item, and the seller gets the money. */
  settle(uuid: string) {
    this.change(uuid, { isPending: false });
  }

  refund(uuid: string) {
    this.change(uuid, { isPending: false, isRefunded: true });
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

export const payoutOf = ({ price, fees }: Payment) => roundToCents(price - fees);

const MOST_SEEDED = 3;

/** Sales and purchases of things that listings show as sold. */
export const payments = worldState((world) => {
  const ledger = new Payments(world);
  const [buyer, seller] = [world.people.named('buyer').id, world.people.named('seller').id];
  const sold = listings(world)
    .all()
    .filter((listing) => listing.state === 'SOLD' && !listing.vehicle);
  const sales = sold.filter(({ sellerId }) => sellerId === seller).slice(0, MOST_SEEDED);
  const purchases = sold.filter(({ sellerId }) => ![buyer, seller].includes(sellerId)).slice(0, MOST_SEEDED);

  sales.forEach(({ id, price, shippingPrice = 8, sold: date }, index) => {
    const isPending = index === 0;
    ledger.record({
      buyerId: buyer,
      sellerId: seller,
      itemId: id,
      price,
      shipping: shippingPrice,
      date,
      isShipped: true,
      isPending,
    });
  });
  purchases.forEach(({ id, sellerId, price, sold: date }, index) => {
    const buyerId = index === 0 ? seller : buyer;
    ledger.record({
      buyerId,
      sellerId,
      itemId: id,
      price,
      shipping: 0,
      date,
      isShipped: false,
      isPending: false,
    });
  });
  return ledger;
}, 'payments');
