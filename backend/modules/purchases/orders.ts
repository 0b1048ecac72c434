import { randomUUID } from 'node:crypto';
import type { StartPurchaseInput } from '@/graphql/generated/schema';
import { worldState } from '../../world';
import type { Sku } from './products';
import { seedOrders } from './seedOrders';

type Subject = Pick<StartPurchaseInput, 'listingId' | 'categoryId' | 'postId'>;

export interface Order extends Subject {
  id: string;
  buyerId: number;
  sku: Sku;
  /** Milliseconds; absent until the store has been paid. */
  booked?: number;
  /** When a phone has said that somebody else must approve the payment, of which the store tells nothing before. */
  awaited?: number;
  /** When a phone was last told that it's paid. The answer can have got lost. */
  told?: number;
  /** The payment that counts. Any other for the same order goes back. */
  proof?: string;
  /** The money went back, as there was nothing to give for it any more. */
  isRefunded?: boolean;
  /** When each post went out that this order has paid for. */
  posted?: readonly number[];
}

const isFor = (order: Order, { listingId, categoryId, postId }: Subject) =>
  (order.listingId ?? '') === (listingId ?? '') &&
  (order.categoryId ?? '') === (categoryId ?? '') &&
  (order.postId ?? '') === (postId ?? '');

class Orders {
  constructor(private list: readonly Order[]) {}

  /** An order that waits for its money is answered again, so that one thing can't be paid for twice. */
  open(buyerId: number, sku: Sku, subject: Subject): Order {
    const { listingId, categoryId, postId } = subject;
    const known = this.list.find(
      (order) =>
        order.buyerId === buyerId &&
        order.sku === sku &&
        !order.booked &&
        !order.isRefunded &&
        isFor(order, subject),
    );
    const order = known ?? { id: randomUUID(), buyerId, sku, listingId, categoryId, postId };
    if (!known) this.list = [...this.list, order];
    return order;
  }

  find(id: string): Order | undefined {
    return this.list.find((order) => order.id === id);
  }

  /** Paid orders of this person, the oldest first. */
  bookedBy(buyerId: number): readonly Order[] {
    return this.list.filter((order) => order.buyerId === buyerId && order.booked);
  }
}

/** Who has bought what. Other modules read here what was paid for, and mark it as used. */
export const orders = worldState((world) => new Orders(seedOrders(world)), 'orders');
