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

  of(buyerId: number): MerchantOrder[] {
    return [...this.byId.values()].filter((order) => order.buyerId === buyerId);
  }

  about(listingId: string): MerchantOrder[] {
    return [...this.byId.values()].filter((order) => order.listingId === listingId);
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
