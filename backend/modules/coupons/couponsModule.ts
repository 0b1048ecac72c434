import { randomUUID } from 'node:crypto';
import { DISTANCE_FILTER_NAME, SORT_FILTER_NAME } from '@/config/searchParameters';
import type { ModularFeedInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { pageOf } from '../../graphql/pageOf';
import type { BackendModule } from '../../module';
import { photograph } from '../../pictures/photograph';
import { pictureAddress } from '../../pictures/pictureAddress';
import { selectionList } from '../feed/filterFields';
import { readParameters } from '../feed/readParameters';
import { distanceInMiles, findZipcode } from '../location/geocoder';
import { home } from '../location/places';
import { readSearchPlace } from '../location/readSearchPlace';
import { CATEGORIES, type Shop, shops } from './shops';

const LOGO = { width: 288, height: 120 };
const CATEGORY = 'coupon_category';
const DISTANCES = ['5', '10', '20', '50'];
const DEFAULT_DISTANCE = '50';
const SORT_ORDERS = { best: 'Best match', closest: 'Closest first', ending: 'Ending soon' };

export const couponsModule: BackendModule = {
  name: 'coupons',
  resolvers: {
    Query: {
      couponsFeed: (_, { input }, context) => answerCoupons(input, context),
    },
  },
};

const coupons = shops.map((shop, index) => ({ id: String(5001 + index), ...shop }));

function answerCoupons({ searchParams, pageCursor }: ModularFeedInput, context: RequestContext) {
  const asked = readParameters(searchParams);
  const categories = (asked.get(CATEGORY) ?? '').split(',').filter(Boolean);
  const miles = asked.get(DISTANCE_FILTER_NAME) || DEFAULT_DISTANCE;
  const sort = asked.get(SORT_FILTER_NAME) || 'best';
  const place = readSearchPlace(searchParams);
  const found = coupons
    .map((coupon) => ({ ...coupon, miles: distanceTo(coupon, place) }))
    .filter((coupon) => coupon.miles <= Number(miles))
    .filter(({ category }) => categories.length === 0 || categories.includes(category));
  if (sort === 'closest') found.sort((a, b) => a.miles - b.miles);
  if (sort === 'ending') found.sort((a, b) => (a.days ?? 999) - (b.days ?? 999));
  const { page, nextPageCursor } = pageOf(found, pageCursor, ({ id }) => id);
  const sessionId = randomUUID();
  return {
    looseTiles: page.map((coupon) => ({
      __typename: 'ModularFeedTileCoupon' as const,
      tileId: coupon.id,
      tileType: 'COUPON' as const,
      coupon: describe(coupon, context),
    })),
    modules: [],
    filters: [
      selectionList({
        targetName: CATEGORY,
        type: 'MULTI_SELECTION_LIST',
        title: 'Category',
        shortcut: { shortcutLabel: 'Category', shortcutRank: 1 },
        options: Object.entries(CATEGORIES),
        selected: categories,
      }),
      selectionList({
        targetName: DISTANCE_FILTER_NAME,
        title: 'Distance',
        shortcut: { shortcutLabel: 'Distance', shortcutRank: 2 },
        options: DISTANCES.map((distance) => [distance, `${distance} miles`]),
        defaults: [DEFAULT_DISTANCE],
        selected: [miles],
      }),
      selectionList({
        targetName: SORT_FILTER_NAME,
        title: 'Sort by',
        shortcut: { shortcutLabel: 'Sort', shortcutRank: 3 },
        options: Object.entries(SORT_ORDERS),
        defaults: ['best'],
        selected: [sort],
      }),
    ],
    analyticsData: { searchSessionId: sessionId, searchPerformedEventUniqueId: sessionId },
    pageCursor: nextPageCursor,
  };
}

/** Distance to the nearest place of a shop. Those who come to the customer start in the home town. */
const distanceTo = ({ places }: Shop, from: { latitude: number; longitude: number }) =>
  Math.min(
    ...(places.length > 0 ? places.map(([, zipcode]) => findZipcode(zipcode) ?? home) : [home]).map((place) =>
      distanceInMiles(place, from),
    ),
  );

function describe(coupon: Shop & { id: string }, { origin, world }: RequestContext) {
  const { id, name, days } = coupon;
  const lastDay =
    days === undefined ? null : new Date(world.clock.fromNow({ days })).toISOString().slice(0, 10);
  const [logo] = coupon.logo ? photograph(coupon.logo, name) : [];
  return {
    id,
    businessId: `business-${id}`,
    businessName: name,
    categoryId: coupon.category,
    endDate: lastDay,
    logoImg: logo ? pictureAddress(origin, logo, LOGO) : null,
    locations: coupon.places.map(([street, zipcode], index) => {
      const { city = '', state, latitude, longitude } = findZipcode(zipcode) ?? home;
      return {
        id: `${id}-${index + 1}`,
        latitude,
        longitude,
        formattedAddress: `${street}, ${city}, ${state} ${zipcode}`,
        street,
        city,
        state,
        zipCode: zipcode,
        phone: null,
      };
    }),
    offers: [
      { id: `${id}-offer`, detail: coupon.offer, disclaimer: coupon.smallPrint ?? null, expDate: lastDay },
    ],
  };
}
