import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import { filterAndSortEligibleListings, searchForEligibleItemInListings } from './promotableListings';

const create = (
  id: string,
  { state = 'LISTED', price = '10', promos = 1, slot = false, running = 0, isPromoted = false } = {},
) =>
  ({
    id,
    state,
    price,
    itemActions: { promos: Array.from({ length: promos }, () => ({})) },
    purchasedItemPromos: {
      hasActiveSubscription: slot,
      isPromoted,
      activePromos: running ? { promotions: Array.from({ length: running }, () => ({})) } : null,
    },
  }) as unknown as SellingListingFragment;

it('offers what can be promoted, and first what is not', () => {
  const listings = [
    create('A', { running: 1 }),
    create('B', { state: 'SOLD' }),
    create('C', { slot: true }),
    create('D', { promos: 0 }),
    create('E'),
  ];
  const ids = (excluded?: string) => filterAndSortEligibleListings(listings, excluded).map(({ id }) => id);
  expect(ids()).toEqual(['E', 'A']);
  expect(ids('E')).toEqual(['A']);
  expect(filterAndSortEligibleListings(undefined)).toEqual([]);
});

it.each([
  ['the dearest that is not promoted', { a: '50', b: '80', c: '200!' }, 'b'],
  ['else the dearest promoted one', { a: '20!', b: '30!' }, 'b'],
  ['the first of equal ones', { a: '80', b: '80' }, 'a'],
  ['a promoted one before one for nothing', { a: '0', b: '5!' }, 'b'],
  ['nothing for nothing', { a: '0', b: 'Free' }, undefined],
])('chooses %s', (_, prices, chosen) => {
  const listings = Object.entries(prices).map(([id, price]) =>
    create(id, { price: price.replace('!', ''), isPromoted: price.endsWith('!') }),
  );
  expect(searchForEligibleItemInListings(listings)?.id).toBe(chosen);
});
