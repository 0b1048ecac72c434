import { randomUUID } from 'node:crypto';
import type { Setting } from '../../dev/setting';
import { type World, worldState } from '../../world';

export const approval: Setting = {
  id: 'store-approval',
  label: 'The platform’s store takes payments',
  options: ['At once', 'After a minute'],
};

interface Sale {
  proof: string;
  /** Whose phone it is: the store knows nothing of our accounts. */
  device: string;
  orderId: string;
  sku: string;
  /** Milliseconds. */
  approved: number;
}

/** Remembers each sale until the app says that it has been booked. */
class PlatformStore {
  private sales: Sale[] = [];

  constructor(private readonly world: World) {}

  sell(device: string, orderId: string, sku: string): { isApproved: boolean; proof: string } {
    const isSlow = this.world.setting(approval) !== approval.options[0];
    const approved = this.world.clock.now() + (isSlow ? 60_000 : 0);
    const sale = { proof: `sale-${randomUUID()}`, device, orderId, sku, approved };
    this.sales = [...this.sales, sale];
    return { isApproved: this.isApproved(sale), proof: sale.proof };
  }

  unfinished(device: string): readonly Sale[] {
    return this.sales.filter((sale) => sale.device === device && this.isApproved(sale));
  }

  hasPaid(order: { id: string; sku: string }, proof: string): boolean {
    const sale = this.sales.find((one) => one.proof === proof);
    return sale?.orderId === order.id && sale.sku === order.sku && this.isApproved(sale);
  }

  finish(device: string, proof: string) {
    this.sales = this.sales.filter((sale) => sale.device !== device || sale.proof !== proof);
  }

  private isApproved({ approved }: Sale) {
    return approved <= this.world.clock.now();
  }
}

/** Plays the platform's store. */
export const platformStore = worldState((world) => new PlatformStore(world), 'platform-store');
