import type { World } from '../../world';
import { listings } from '../listings/listings';
import { paymentMethods } from '../payments/paymentMethods';
import { WINDOWS } from './deadlines';
import type { Claim, MerchantOrder } from './order';
import { BUYERS_HOME } from './seedSales';

interface OrderSeed {
  /** The title of the listing. */
  about: string;
  /** Days ago, like the next three. */
  purchased: number;
  shipped?: number;
  delivered?: number;
  canceled?: number;
  withoutTracking?: true;
  claim?: Pick<Claim, 'type' | 'description'> & { submitted: number; denied?: number };
}

/** A buyer's orders at every stop of their way, and what can go wrong afterwards. */
const SEEDS: readonly OrderSeed[] = [
  { about: 'Fountain pen, gold nib', purchased: 0.6 },
  { about: 'Hotel reception bell', purchased: 3, shipped: 2 },
  { about: 'Copper oil lamp', purchased: 5, shipped: 4, withoutTracking: true },
  { about: 'Whiskey tumblers, set of six', purchased: 9, shipped: 8, delivered: 5 },
  { about: 'Brass hand mirror', purchased: 10, canceled: 9 },
  {
    about: 'Stoneware teapot, two cups',
    purchased: 12,
    shipped: 11,
    delivered: 7,
    claim: { type: 'SELF_RESOLUTION', description: 'The lid doesn’t fit.', submitted: 1 },
  },
  {
    about: 'Glass wind chime',
    purchased: 16,
    shipped: 15,
    delivered: 11,
    claim: { type: 'SELF_RESOLUTION', description: 'Two of the glasses are broken.', submitted: 6 },
  },
  { about: 'Reel of home movies, unlabeled', purchased: 44, shipped: 43, delivered: 39 },
  {
    about: 'Blue glass bead charm',
    purchased: 22,
    shipped: 21,
    delivered: 17,
    claim: { type: 'BUYER_PROTECTION', description: 'It is green.', submitted: 3 },
  },
  {
    about: 'Carved stone head, 9 inch',
    purchased: 28,
    shipped: 27,
    delivered: 22,
    claim: { type: 'BUYER_PROTECTION', description: 'It looks at me.', submitted: 12, denied: 4 },
  },
];

export function seedOrders(world: World): Omit<MerchantOrder, 'id'>[] {
  const all = listings(world).all();
  const buyerId = world.people.named('buyer').id;
  const paymentMethodId = paymentMethods(world).defaultOf(buyerId)?.uuid;
  const ago = (days: number | undefined) => (days === undefined ? undefined : world.clock.ago({ days }));
  return SEEDS.map(({ about, purchased, shipped, delivered, canceled, withoutTracking, claim }, index) => {
    const listing = all.find(({ title }) => title === about);
    if (!listing) throw new Error(`Nobody sells "${about}".`);
    const state = canceled ? 'CANCELED' : delivered ? 'DELIVERED' : shipped ? 'SHIPPED' : 'PURCHASED';
    return {
      listingId: listing.listingId,
      buyerId,
      sellerId: listing.sellerId,
      price: listing.price,
      shipping: listing.shippingPrice ?? 0,
      state,
      created: world.clock.ago({ days: purchased }),
      address: BUYERS_HOME,
      paymentMethodId,
      paymentId: `payment-order-${index + 1}`,
      purchased: ago(purchased),
      shipped: ago(shipped),
      delivered: ago(delivered),
      canceled: ago(canceled),
      hasTracking: !withoutTracking,
      claims: claim
        ? [
            {
              ...claim,
              id: `C${7301 + index}`,
              reasonKey: 'NOT_AS_DESCRIBED',
              submitted: world.clock.ago({ days: claim.submitted }),
              helpOffered:
                claim.submitted > WINDOWS.answer ? ago(claim.submitted - WINDOWS.answer) : undefined,
              denied: ago(claim.denied),
            },
          ]
        : [],
    };
  });
}
