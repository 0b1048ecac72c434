import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import { ListingState } from '@/graphql/generated/schema';
import { transformMyOffersSellingQuery } from './sellingCards';

const listing: SellingListingFragment = {
  id: '7',
  listingId: 'lamp-7',
  title: 'Lamp',
  originalTitle: 'Old lamp',
  price: '20',
  state: ListingState.Listed,
  soldWithPromotion: null,
  viewCount: null,
  discussionCount: 3,
  photos: [],
  itemActions: null,
  purchasedItemPromos: null,
};

const promos = {
  hasActiveSubscription: null,
  isPromoted: null,
  isVantaro: null,
  expireDate: '2025-01-05T10:00:00Z',
  hasExpiredPromos: null,
  stackedDate: null,
  activePromos: null,
};
const expires = new Date(promos.expireDate);
const { Listed, Sold } = ListingState;

test('tells how much notice people take of a listing', () => {
  expect(transformMyOffersSellingQuery(listing)).toEqual({
    title: 'Lamp',
    views: 0,
    image: '',
    conversationCount: 3,
    sold: false,
    unlisted: false,
    promotion: undefined,
  });
});

test.each([
  [Listed, { isVantaro: true, isPromoted: true }, { variant: 'plus' }],
  [Listed, { isPromoted: true, hasExpiredPromos: true }, { variant: 'promoted', expires }],
  [Listed, { hasExpiredPromos: true }, { variant: 'expired', expires }],
  [Sold, { isPromoted: true }, { variant: 'expired' }],
  [Sold, { hasExpiredPromos: true }, { variant: 'expired', expires }],
])('%s with %j shows %j', (state, changes, promotion) => {
  const purchasedItemPromos = { ...promos, ...changes };
  expect(transformMyOffersSellingQuery({ ...listing, state, purchasedItemPromos }).promotion).toEqual(
    promotion,
  );
});
