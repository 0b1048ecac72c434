import { photograph } from '../../pictures/photograph';
import type { World } from '../../world';
import { findCategory } from '../categories/categoryTree';
import { findZipcode } from '../location/geocoder';
import type { Listing } from './listing';
import { families } from './seeds/families';
import { farmhouse } from './seeds/farmhouse';
import { hobbies } from './seeds/hobbies';
import { homes } from './seeds/homes';
import { outdoors } from './seeds/outdoors';
import { parcels } from './seeds/parcels';
import { shops } from './seeds/shops';
import { vehicles } from './seeds/vehicles';

/** New households go to the end, so that the ids of the others stay. */
const SELLERS = [
  farmhouse,
  ...families,
  ...outdoors,
  ...homes,
  ...hobbies,
  ...vehicles,
  ...shops,
  ...parcels,
];

const FIRST_ID = 1001;
const DAY = 86_400_000;

/** Profiles and listings of a neighbour name the same place. */
export function settleNeighbours({ people }: World) {
  for (const { seller, zipcode } of SELLERS) {
    if (zipcode) people.named(seller).zipcode = zipcode;
  }
}

export function seedListings(world: World): Listing[] {
  const seeds = SELLERS.flatMap(({ seller, listings }) =>
    listings.map((seed) => ({ seed, seller: world.people.named(seller) })),
  );
  // The time is read once: after a slow start things of one day would stand in another order.
  const now = world.clock.now();
  const ago = (days: number) => now - days * DAY;
  return seeds.map(({ seed, seller }, index) => {
    const id = FIRST_ID + index;
    const place = findZipcode(seller.zipcode);
    if (!place || !findCategory(seed.category)) throw new Error(`"${seed.title}" lies nowhere.`);
    const posted = ago(seed.days);
    return {
      id,
      listingId: createListingId(seed.title, id),
      sellerId: seller.id,
      title: seed.title,
      description: seed.text,
      price: seed.price,
      originalPrice: seed.was,
      isFirm: seed.firm ?? false,
      isGoodDeal: seed.goodDeal ?? false,
      condition: seed.condition ?? 'USED',
      categoryId: seed.category,
      facts: seed.facts ?? {},
      vehicle: seed.vehicle,
      pictures: photograph(seed.photos, seed.title),
      place,
      shippingPrice: seed.ships,
      parcel: seed.ships === undefined ? undefined : describeParcel(seed.ships, seed.buyNow),
      state: seed.sold === undefined ? (seed.state ?? 'LISTED') : 'SOLD',
      posted,
      edited: seed.edited === undefined ? posted : ago(seed.edited),
      sold: seed.sold === undefined ? undefined : ago(seed.sold),
    };
  });
}

/** Sizes go by what the way costs. */
const describeParcel = (price: number, buyItNow = false) => ({
  id: price < 8 ? 'small' : price < 14 ? 'medium' : 'large',
  isHazardous: false,
  isQrCodeRequested: false,
  buyItNow,
});

/** "walnut-mantel-clock-1001": addresses of the app say what they lead to. */
export function createListingId(title: string, id: number) {
  const words = title.toLowerCase().match(/[a-z0-9]+/g) ?? ['item'];
  return `${words.slice(0, 4).join('-')}-${id}`;
}
