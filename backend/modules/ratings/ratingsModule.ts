import type { RateTransactionInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { forbidden, notFound, refusal } from '../../errors';
import type { BackendModule } from '../../module';
import type { Person } from '../../people/person';
import { notifications } from '../inbox/notifications';
import type { Listing } from '../listings/listing';
import { listings } from '../listings/listings';
import { buyerByParcel } from '../orders/buyerByParcel';
import { merchantOrders } from '../orders/merchantOrders';
import { mayRateSeller, possibleBuyers, ratings } from './ratings';
import { isPraise, listStarAttributes } from './starAttributes';

/** Buyer and seller rate each other once per sale. */
export const ratingsModule: BackendModule = {
  name: 'ratings',
  resolvers: {
    Query: {
      rateTransaction: (_, { listingId }, context) => {
        const { listing, caller, buyers } = findSale(listingId, context);
        const isSeller = caller.id === listing.sellerId;
        return {
          listing,
          starAttributes: listStarAttributes({ isAboutSeller: !isSeller }),
          users: isSeller ? buyers : [],
          confirmedBuyer: context.world.people.find(buyerByParcel(listing.listingId, context.world) ?? ''),
          alreadyRated: ratings(context.world).has(caller.id, listing),
        };
      },
    },
    Mutation: { rateTransaction: (_, { data }, context) => rate(data, context) },
    Listing: {
      itemActions: (listing, _, { world, caller }) => ({
        itemId: String(listing.id),
        listingId: listing.listingId,
        allowRating:
          caller?.id === listing.sellerId &&
          listing.state === 'SOLD' &&
          !ratings(world).has(caller.id, listing),
      }),
    },
  },
};

/** Finds a sale; the id may be an order's. */
function findSale(id: string, { world, requireUser }: RequestContext) {
  const caller = requireUser();
  const listing = listings(world).find(merchantOrders(world).find(id)?.listingId ?? id);
  if (!listing) throw notFound("This item doesn't exist.");
  const buyers = possibleBuyers(listing, world);
  const hasRated = ratings(world).has(caller.id, listing);
  if (caller.id !== listing.sellerId && !mayRateSeller(caller.id, listing, world) && !hasRated) {
    throw forbidden('Only the buyer and the seller can rate this sale.');
  }
  if (listing.state !== 'SOLD') throw refusal(NOT_SOLD);
  return { listing, caller, buyers: buyers.flatMap((id) => world.people.find(id) ?? []) };
}

function rate({ listingId, userId, stars, attributes }: RateTransactionInput, context: RequestContext) {
  const { listing, caller, buyers } = findSale(listingId, context);
  const given = ratings(context.world);
  if (given.has(caller.id, listing)) throw refusal(ALREADY_RATED);
  if (!userId) {
    given.add(caller.id, listing, {});
    return true;
  }
  const isSeller = caller.id === listing.sellerId;
  const others = isSeller ? buyers : [context.world.people.get(listing.sellerId)];
  const rated = others.find(({ id }) => id === Number(userId));
  if (!rated) throw forbidden('This person had no part in the sale.');
  const offered = listStarAttributes({ isAboutSeller: !isSeller }).find((one) => one.stars === stars);
  if (!offered) throw refusal(NO_STARS);
  given.add(caller.id, listing, { ratedId: rated.id });
  addToProfile(
    rated,
    offered.stars,
    offered.attributes.filter((attribute) => attributes?.includes(attribute)),
  );
  if (isSeller) inviteToRate(rated, caller, listing, context);
  return true;
}

function addToProfile(person: Person, stars: number, attributes: readonly string[]) {
  const { average, count } = person.rating;
  const sum = average * count + stars;
  person.rating = { count: count + 1, average: Math.round((sum / (count + 1)) * 100) / 100 };
  const compliments = { ...person.compliments };
  for (const praise of attributes.filter(isPraise)) compliments[praise] = (compliments[praise] ?? 0) + 1;
  person.compliments = compliments;
}

function inviteToRate(buyer: Person, seller: Person, listing: Listing, { world }: RequestContext) {
  if (ratings(world).has(buyer.id, listing)) return;
  notifications(world).tell({
    ownerId: buyer.id,
    type: 'rating_invitation',
    text: `${seller.name} has rated you for “${listing.title}”. How was it for you?`,
    picture: listing.pictures[0],
    listingId: listing.listingId,
    actionPath: `rate/transaction/${listing.listingId}`,
  });
}

const NOT_SOLD = { code: 'NOT_SOLD', title: 'Not sold yet', message: 'This item is still for sale.' };

const ALREADY_RATED = {
  code: 'ALREADY_RATED',
  title: 'Already rated',
  message: 'You have rated this sale. A rating can’t be changed.',
};

const NO_STARS = { code: 'STARS_REQUIRED', title: 'No stars', message: 'Give between one and five stars.' };
