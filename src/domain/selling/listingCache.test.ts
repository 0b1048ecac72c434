import { gql } from '@apollo/client';
import { apolloCache as cache } from '@/data/cache/apolloCache';
import { ListingState } from '@/graphql/generated/schema';
import { removeListingFromCache, updateListingInCache } from './listingCache';

const mine = gql`query ($filters: [SearchParam!]) {
  myListingsData(filters: $filters) { nextPageCursor listings { id listingId state itemActions { allowRating } } }
}`;
const byItemId = gql`{ listing(itemId: 1) { id state isSold isUnlisted } }`;

const forSale = [{ key: 'status', value: 'for_sale' }];
const search = [...forSale, { key: 'query', value: 'lamp' }];

const row = (id: string, state: ListingState) => ({
  __typename: 'Listing',
  id,
  listingId: `lamp-${id}`,
  state,
  itemActions: { __typename: 'ItemActions', allowRating: false },
});

beforeEach(() => {
  cache.reset();
  const listings = [
    row('1', ListingState.Listed),
    row('2', ListingState.Sold),
    row('3', ListingState.Listed),
  ];
  const myListingsData = { __typename: 'MyListingsData', nextPageCursor: 'next', listings };
  for (const filters of [forSale, search]) {
    cache.writeQuery({ query: mine, variables: { filters }, data: { myListingsData } });
  }
  const page = {
    __typename: 'Listing',
    id: '1',
    state: ListingState.Listed,
    isSold: false,
    isUnlisted: false,
  };
  cache.writeQuery({ query: byItemId, data: { listing: page } });
});

type Lists = { myListingsData: { nextPageCursor: string; listings: ReturnType<typeof row>[] } };
const read = (filters: object[]) =>
  cache.readQuery<Lists>({ query: mine, variables: { filters } })?.myListingsData;
const states = (filters: object[]) => read(filters)?.listings.map(({ id, state }) => `${id} ${state}`);

it('shows a sale in every list and on a page that knows the item by another id', () => {
  updateListingInCache({ ...row('1', ListingState.Sold), itemActions: { allowRating: true } })(cache);
  for (const filters of [forSale, search]) {
    expect(read(filters)?.listings[0]).toMatchObject({ state: 'SOLD', itemActions: { allowRating: true } });
  }
  expect(cache.readQuery({ query: byItemId })).toMatchObject({
    listing: { isSold: true, isUnlisted: false },
  });
});

it('takes exactly the archived listings out of every list, and what was sold stays sold', () => {
  removeListingFromCache(['lamp-1', 'lamp-2'])(cache);
  expect([states(forSale), states(search)]).toEqual([['3 LISTED'], ['3 LISTED']]);
  expect(read(forSale)?.nextPageCursor).toBe('next');
  const stateOf = (id: string) =>
    cache.readFragment({ id, fragment: gql`fragment state on Listing { state }` });
  expect(stateOf('Listing:{"listingId":"lamp-1"}')).toMatchObject({ state: 'UNLISTED' });
  expect(stateOf('Listing:{"listingId":"lamp-2"}')).toMatchObject({ state: 'SOLD' });
});
