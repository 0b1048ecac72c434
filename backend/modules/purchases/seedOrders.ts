import type { World } from '../../world';
import { listings } from '../listings/listings';
import type { Order } from './orders';
import type { Sku } from './products';

const DAY = 86_400_000;

interface Seed {
  buyer: string;
  sku: Sku;
  /** The title of the listing that it is for; absent for a free place of a subscription. */
  title?: string;
  days: number;
}

const SEEDS: readonly Seed[] = [
  {
    buyer: 'seller',
    sku: 'subscription_vantaro_monthly',
    title: 'Oval wall mirror in carved frame',
    days: 9,
  },
  { buyer: 'seller', sku: 'seller_ad_3d', title: 'Set of four ladder-back chairs', days: 1 },
  { buyer: 'seller', sku: 'seller_ad_1d', title: 'Red enamel teapot', days: 4 },
  { buyer: 'seller', sku: 'seller_ad_3d', title: 'Milk glass table lamp', days: 7 },
  { buyer: 'seller2', sku: 'subscription_vantaro_yearly', title: 'Wooden bead necklace', days: 40 },
  { buyer: 'seller2', sku: 'subscription_vantaro_yearly', title: '', days: 40 },
];

/** What sellers have bought before the backend was started. */
export function seedOrders(world: World): Order[] {
  return SEEDS.map(({ buyer, sku, title, days }, index) => {
    const { id: buyerId } = world.people.named(buyer);
    const listing = listings(world)
      .of(buyerId)
      .find((one) => one.title === title);
    if (title && !listing) throw new Error(`${buyer} doesn't sell "${title}".`);
    const booked = world.clock.now() - days * DAY;
    return { id: `order-${index + 1}`, buyerId, sku, listingId: listing?.listingId, booked };
  });
}
