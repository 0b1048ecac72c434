import { worldState } from '../../world';
import type { MerchantOrder } from './order';
import type { PostalAddress } from './sale';
import { seedOrders } from './seedOrders';

export class MerchantOrders {
  private readonly byId = new Map<string, MerchantOrder>();
  private lastId = 48_210;

  constructor(seeds: readonly Omit<MerchantOrder, 'id'>[]) {
    for (const seed of seeds) this.create(seed);
  }

  find(id: string) {
    return this.byId.get(id);
  }

  all(): MerchantOrder[] {
    return [...this.byId.values()];
  }

  of(buyerId: number): MerchantOrder[] {
    return this.all().filter((order) => order.buyerId === buyerId);
  }

  about(listingId: string): MerchantOrder[] {
    return this.all().filter((order) => order.listingId === listingId);
  }

  /** The latest order that the buyer hasn't confirmed yet. */
  draftOf(buyerId: number, listingId: string) {
    return this.about(listingId).findLast((order) => order.buyerId === buyerId && order.state === 'DRAFT');
  }

  /** The order that took the listing off the shelf, unless the store has canceled it. */
  placed(listingId: string) {
    return this.about(listingId).findLast(({ state }) => state !== 'DRAFT' && state !== 'CANCELED');
  }

  create(order: Omit<MerchantOrder, 'id'>): MerchantOrder {
    this.lastId += 1;
    return this.put({ ...order, id: `LD-${this.lastId}` });
  }

  change(order: MerchantOrder, change: Partial<Omit<MerchantOrder, 'id'>>): MerchantOrder {
    return this.put({ ...(this.byId.get(order.id) ?? order), ...change });
  }

  lastAddressOf(buyerId: number): PostalAddress | undefined {
    return this.of(buyerId).findLast(({ address }) => address)?.address;
  }

  private put(order: MerchantOrder) {
    this.byId.set(order.id, order);
    return order;
  }
}

export const merchantOrders = worldState((world) => new MerchantOrders(seedOrders(world)), 'merchantOrders');
