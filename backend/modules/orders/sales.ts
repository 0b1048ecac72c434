import { randomUUID } from 'node:crypto';
import { type World, worldState } from '../../world';
import { isAgreed, isOpen, type PostalAddress, type Sale } from './sale';
import { seedSales } from './seedSales';

type Change = Partial<Omit<Sale, 'id' | 'listingId' | 'buyerId' | 'sellerId'>>;

/** What neighbours send each other, from the first look at the price on. */
export class Sales {
  private readonly byId = new Map<string, Sale>();

  constructor(seeds: readonly Sale[]) {
    for (const sale of seeds) this.byId.set(sale.id, sale);
  }

  find(id: string) {
    return this.byId.get(id);
  }

  all(): Sale[] {
    return [...this.byId.values()];
  }

  of(userId: number): Sale[] {
    return this.all().filter(({ buyerId, sellerId }) => [buyerId, sellerId].includes(userId));
  }

  about(listingId: string): Sale[] {
    return this.all().filter((sale) => sale.listingId === listingId);
  }

  /** The offers that the buyer hasn't sent yet, the latest last. */
  draftsOf(buyerId: number, listingId: string) {
    return this.about(listingId).filter((sale) => sale.buyerId === buyerId && !sale.state);
  }

  /** The latest offer that the buyer has sent for the listing. */
  latestOf(buyerId: number, listingId: string) {
    return this.about(listingId).findLast((sale) => sale.buyerId === buyerId && sale.state);
  }

  openOffers(listingId: string) {
    return this.about(listingId).filter(isOpen);
  }

  /** The buyer's open offer. They have one at most: a new one takes its place. */
  openOfferOf(buyerId: number, listingId: string) {
    return this.openOffers(listingId).find((sale) => sale.buyerId === buyerId);
  }

  agreed(listingId: string) {
    return this.about(listingId).findLast(isAgreed);
  }

  /** The sale to this buyer, until they have their money back. */
  boughtBy(buyerId: number, listingId: string) {
    const sale = this.agreed(listingId);
    return sale?.buyerId === buyerId && !sale.refund?.paidBack ? sale : undefined;
  }

  paidWith(paymentId: string) {
    return this.all().find((sale) => sale.paymentId === paymentId);
  }

  create(sale: Omit<Sale, 'id'>): Sale {
    return this.put({ ...sale, id: randomUUID() });
  }

  change(sale: Sale, change: Change): Sale {
    const current = this.byId.get(sale.id) ?? sale;
    // Offers stand in the order in which they were sent, whichever was begun first.
    if (!current.state && change.state) this.byId.delete(sale.id);
    return this.put({ ...current, ...change });
  }

  /** Where this person had the last parcel sent to, or sent it from. */
  lastAddressOf(userId: number, side: 'buyer' | 'seller'): PostalAddress | undefined {
    return this.of(userId)
      .filter((sale) => sale[`${side}Id`] === userId)
      .findLast((sale) => sale[`${side}Address`])?.[`${side}Address`];
  }

  private put(sale: Sale) {
    this.byId.set(sale.id, sale);
    return sale;
  }
}

export const sales = worldState((world: World) => new Sales(seedSales(world)), 'sales');
