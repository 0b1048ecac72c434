import { randomUUID } from 'node:crypto';
import type { Setting } from '../../dev/setting';
import { type World, worldState } from '../../world';
import { isSubscription } from './products';

export const approval: Setting = {
  id: 'store-approval',
  label: 'The platform’s store takes payments',
  options: ['At once', 'After a minute'],
};

export interface Sale {
  proof: string;
  /** Whose phone it is: the store knows nothing of our accounts. */
  device: string;
  orderId: string;
  sku: string;
  /** Milliseconds. Until then the payment is pending. */
  approved: number;
  /** The app has heard that it's booked, and needs the proof no more. */
  isFinished?: boolean;
  isRefunded?: boolean;
}

interface Ordered {
  id: string;
  sku: string;
}

/** Payments must fit the product too: anybody can name a dear order and pay for something cheap. */
const isFor = (sale: Sale, { id, sku }: Ordered) => sale.orderId === id && sale.sku === sku;

/** Takes the money for whatever it is asked for, as often as it is asked. */
class PlatformStore {
  private sales: readonly Sale[] = [];

  constructor(private readonly world: World) {}

  sell(device: string, orderId: string, sku: string): Sale {
    const isSlow = this.world.setting(approval) !== approval.options[0];
    const approved = this.world.clock.now() + (isSlow ? 60_000 : 0);
    const sale = { proof: `sale-${randomUUID()}`, device, orderId, sku, approved };
    this.sales = [...this.sales, sale];
    return sale;
  }

  /** What a phone still holds, payments that are pending included. */
  unfinished(device: string): readonly Sale[] {
    return this.sales.filter((sale) => sale.device === device && !sale.isFinished);
  }

  /** Subscriptions that a phone's owner has paid for; the store forgets all else once it is used up. */
  held(device: string): readonly Sale[] {
    return this.sales.filter(
      (sale) =>
        sale.device === device && isSubscription(sale.sku) && !sale.isRefunded && this.isApproved(sale),
    );
  }

  find(proof: string): Sale | undefined {
    return this.sales.find((sale) => sale.proof === proof);
  }

  /** The payments for an order that haven't gone back, the first one first. */
  paymentsFor(order: Ordered): readonly Sale[] {
    return this.sales.filter((sale) => isFor(sale, order) && !sale.isRefunded);
  }

  hasSold(order: Ordered, proof: string): boolean {
    return this.sales.some((sale) => isFor(sale, order) && sale.proof === proof);
  }

  finish(device: string, proof: string) {
    this.change(proof, (sale) => (sale.device === device ? { ...sale, isFinished: true } : sale));
  }

  refund(proof: string) {
    this.change(proof, (sale) => ({ ...sale, isRefunded: true }));
  }

  /** Payments that aren't approved yet, some after a restart. */
  awaited(): readonly Sale[] {
    return this.sales.filter((sale) => !this.isApproved(sale));
  }

  isApproved({ approved }: Sale) {
    return approved <= this.world.clock.now();
  }

  private change(proof: string, change: (sale: Sale) => Sale) {
    this.sales = this.sales.map((sale) => (sale.proof === proof ? change(sale) : sale));
  }
}

/** Plays the platform's store. */
export const platformStore = worldState((world) => new PlatformStore(world), 'platform-store');
