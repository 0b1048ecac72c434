import { startOfDay } from 'date-fns';
import type { RequestContext } from '../../context';
import { type World, worldState } from '../../world';
import { isForSale, type Listing } from '../listings/listing';
import { listings } from '../listings/listings';
import { views } from '../listings/views';
import { attributesOf } from '../posting/categoryAttributes';
import { canPromote } from '../promotions/offers';
import { promotionOf } from '../promotions/promotions';

export const MINIMUM_IMAGES = 3;

type Kind = 'addBrand' | 'addImages' | 'promote';

interface Rule {
  applies(listing: Listing, world: World): boolean;
  /** How many listings a seller is bothered with at a time. */
  most: number;
}

const hasBrand = ({ facts }: Listing) =>
  Object.entries(facts).some(
    ([name, value]) => name.toLowerCase() === 'brand' && [value].flat().some(Boolean),
  );

/** Brands are asked for with electronics only, where goods of the same kind differ by them. */
const ELECTRONICS = '1.';

const rules: Record<Kind, Rule> = {
  addBrand: {
    applies: (listing) =>
      listing.categoryId.startsWith(ELECTRONICS) &&
      attributesOf(listing.categoryId).some(({ attributeName }) => attributeName === 'brand') &&
      !hasBrand(listing),
    most: 2,
  },
  addImages: { applies: ({ pictures }) => pictures.length < MINIMUM_IMAGES, most: 1 },
  promote: {
    // Free items aren't promoted: nobody pays for giving something away.
    applies: (listing, world) =>
      listing.price > 0 &&
      canPromote(listing, world.people.find(listing.sellerId)) &&
      !promotionOf(listing, world).isPromoted,
    most: 3,
  },
};

/** When the listings were last gone through: every night. */
export const lastRun = ({ clock }: World) => startOfDay(clock.now()).getTime();

/** What a night's run has found, by seller, night and kind: listing ids. */
const found = worldState(() => new Map<string, string[]>(), 'sellerInsights');

/** Picks the most viewed listings, where a change does most. Others have to wait for the next run. */
function pick(kind: Kind, sellerId: number, world: World): string[] {
  const key = `${sellerId} ${lastRun(world)} ${kind}`;
  const known = found(world).get(key);
  if (known) return known;
  const picked = listings(world)
    .of(sellerId)
    .filter((listing) => isForSale(listing) && rules[kind].applies(listing, world))
    .sort((a, b) => views(world).count(b) - views(world).count(a))
    .slice(0, rules[kind].most)
    .map(({ listingId }) => listingId);
  found(world).set(key, picked);
  return picked;
}

/** The caller's picked listings that still need the advice. */
export function findInsight(kind: Kind, { world, requireUser }: RequestContext) {
  const needy = pick(kind, requireUser().id, world)
    .flatMap((listingId) => listings(world).find(listingId) ?? [])
    .filter((listing) => isForSale(listing) && rules[kind].applies(listing, world));
  return { totalCount: needy.length, listings: needy };
}

export const countInsights = (context: RequestContext) =>
  (['addBrand', 'addImages', 'promote'] as const).reduce(
    (sum, kind) => sum + findInsight(kind, context).totalCount,
    0,
  );
