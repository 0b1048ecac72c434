import type { ItemDetailMoreItemsInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { notFound } from '../../errors';
import { pageOf } from '../../graphql/pageOf';
import type { BackendModule } from '../../module';
import type { Person } from '../../people/person';
import type { World } from '../../world';
import { findPosition } from '../location/geocoder';
import { merchantOrders } from '../orders/merchantOrders';
import { sales } from '../orders/sales';
import { isHiddenFrom } from '../relations/relations';
import { findOwnListing } from './findOwnListing';
import { growTown } from './growTown';
import { describeInstantOffer, instantOfferPage } from './instantOffer';
import { isNear } from './isNear';
import { isForSale, type Listing } from './listing';
import { listingFields } from './listingFields';
import { listings } from './listings';
import { listingTile } from './listingTile';
import { settleNeighbours } from './seedListings';
import { sellerFields } from './sellerFields';
import { shownOf } from './shownOf';
import { vehicleReport } from './vehicleReport';
import { viewedFrom } from './viewedListing';
import { views } from './views';

const PAGE = 20;
const LARGEST_PAGE = 50;

export const listingsModule: BackendModule = {
  name: 'listings',
  seed: settleNeighbours,
  actions: [{ id: 'grow-town', label: 'Put 600 listings up for sale', run: growTown }],
  resolvers: {
    Query: {
      listing: (_, { listingId, itemId, deviceLocation }, { world, caller }) => {
        const listing = listings(world).find(listingId ?? itemId ?? '');
        const isHidden = listing && isHiddenFrom(caller, listing.sellerId, world);
        if (!listing || (isHidden && !isDealtFor(listing, caller, world))) {
          throw notFound("This item doesn't exist.");
        }
        const { latitude, longitude } = deviceLocation ?? {};
        const isKnown = typeof latitude === 'number' && typeof longitude === 'number';
        return viewedFrom(listing, isKnown ? findPosition({ latitude, longitude }) : undefined);
      },
      getAutosInstantOffer: (_, { listingId }, context) =>
        describeInstantOffer(findOwnListing(listingId, context), context),
      itemDetailMoreItems: (_, { input }, context) => findMoreItems(input, context),
      userListings: (_, { userId, pageCursor, limit, filters }, { world, caller }) => {
        const query = filters?.find(({ key }) => key === 'query')?.value ?? '';
        const size = Math.min(Math.max(limit ?? PAGE, 1), LARGEST_PAGE);
        const shown = isHiddenFrom(caller, Number(userId), world)
          ? []
          : shownOf(Number(userId), query, world);
        const { page, nextPageCursor } = pageOf(shown, pageCursor, ({ id }) => id, size);
        return { listings: page, pageCursor: nextPageCursor };
      },
      userItems: (_, { userId, page, pageSize }, { world, caller }) => {
        if (isHiddenFrom(caller, userId, world)) return [];
        const size = Math.min(Math.max(pageSize ?? PAGE, 1), LARGEST_PAGE);
        const first = (Math.max(page ?? 1, 1) - 1) * size;
        return shownOf(userId, '', world).slice(first, first + size);
      },
      recentlySoldNearYou: (_, { input }, context) => {
        const sold = listings(context.world)
          .all()
          .filter(({ state }) => state === 'SOLD')
          .filter(({ sellerId }) => !isHiddenFrom(context.caller, sellerId, context.world))
          .filter((listing) => isNear(listing, input.zipcode))
          .sort((a, b) => (b.sold ?? 0) - (a.sold ?? 0));
        return { listings: sold.map((listing) => listingTile(listing, context)) };
      },
    },
    Mutation: {
      itemViewed: (_, { data }, { world, caller }) => {
        const listing = listings(world).find(data.listingId);
        if (listing) views(world).add(listing, caller);
        return true;
      },
      createProxyNumber: (_, { data }, { world, requireOneOf }) => {
        requireOneOf(Number(data.buyerId));
        const seller = world.people.find(data.sellerId);
        if (!seller) throw notFound('This seller has left.');
        return { proxyNumber: forwardingNumber(seller) };
      },
    },
    Listing: listingFields,
    UserProfile: sellerFields,
  },
  routes: [
    {
      method: 'GET',
      path: '/instant-offers/:name',
      handle: (_request, { name = '' }, { world }) => instantOfferPage(name, world),
    },
    {
      method: 'GET',
      path: '/vehicle-reports/:listingId',
      handle: (_request, { listingId = '' }, { world }) => vehicleReport(listings(world).find(listingId)),
    },
  ],
};

/** Whoever has offered or paid for an item still finds it, or they could neither cancel nor ask for their money. */
const isDealtFor = ({ listingId }: Listing, caller: Person | undefined, world: World) =>
  caller !== undefined &&
  (sales(world).latestOf(caller.id, listingId) !== undefined ||
    merchantOrders(world).placed(listingId)?.buyerId === caller.id);

/** Forwarding numbers are taken from those that belong to nobody. */
const forwardingNumber = ({ id }: Person) => `44755501${String(id % 100).padStart(2, '0')}`;

/** What else the seller has, under a heading. The cursor names the last item of the page. */
function findMoreItems(
  { listingId, ownerId, pageSize, pageCursor }: ItemDetailMoreItemsInput,
  context: RequestContext,
) {
  const others = listings(context.world)
    .of(Number(ownerId))
    .filter((listing) => isForSale(listing) && listing.listingId !== listingId)
    .filter(({ sellerId }) => !isHiddenFrom(context.caller, sellerId, context.world))
    .sort((a, b) => b.id - a.id)
    .filter(({ id }) => !pageCursor || id < Number(pageCursor));
  const page = others.slice(0, Math.min(pageSize ?? 20, 50));
  const tiles = page.map((listing) => listingTile(listing, context));
  const seller = context.world.people.find(ownerId);
  const heading = {
    __typename: 'ModularFeedTileBanner' as const,
    tileId: `more-of-${ownerId}`,
    tileType: 'BANNER' as const,
    title: `More from ${seller?.name}`,
  };
  return {
    looseTiles: tiles.length > 0 && !pageCursor ? [heading, ...tiles] : tiles,
    pageCursor: others.length > page.length ? String(page.at(-1)?.id) : null,
  };
}
