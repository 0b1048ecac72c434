import { forbidden, notFound } from '../../errors';
import { pageOf } from '../../graphql/pageOf';
import type { BackendModule } from '../../module';
import { describePerformance } from '../insights/itemPerformance';
import { findOwnListing } from '../listings/findOwnListing';
import { isForSale } from '../listings/listing';
import { listings } from '../listings/listings';
import { describePromotion, findPlaces, findPlans, findSingleOffers, findSubscriptionOffer } from './offers';
import { evaluatePaywall, evaluatePost } from './postFees';
import { canTryPremium, offerPremium, PREMIUM_LABELS } from './premium';
import { placesOf, soldWithPromotion, wasPromoted } from './promotions';

/** What sellers and members can buy, and what they have of it. */
export const promotionsModule: BackendModule = {
  name: 'promotions',
  resolvers: {
    Query: {
      fetchMyOfferSellingData: (_, __, context) => ({
        listings: listings(context.world)
          .of(context.requireUser().id)
          .filter(({ state }) => state !== 'DELETED')
          .sort((a, b) => b.posted - a.posted),
        userContext: { subscriptionsToAcquire: findPlans(context) },
      }),
      availablePromosForListing: (_, { data }, context) => {
        const { id, listingId } = findOwnListing(data.listingId, context);
        return {
          itemActions: { itemId: String(id), listingId },
          userContext: { subscriptionsToAcquire: findPlans(context) },
        };
      },
      /** What sellers have ever promoted, the latest first. */
      promotionResults: (_, { pageCursor }, context) => {
        const { world, requireUser } = context;
        const promoted = listings(world)
          .of(requireUser().id)
          .filter((listing) => wasPromoted(listing, world))
          .sort((a, b) => b.posted - a.posted);
        const { page, nextPageCursor } = pageOf(promoted, pageCursor, ({ id }) => id);
        return {
          results: page.map(({ id }) => describePerformance(String(id), context)),
          pageCursor: nextPageCursor,
        };
      },
      premiumSubscription: (_, __, context) => offerPremium(context),
      getPremiumLandingPageLabels: () => PREMIUM_LABELS,
      evaluatePurchasePost: (_, post, context) => evaluatePost(post, context),
      evaluatePaywallCategory: (_, { input }, { origin }) => evaluatePaywall(input.categoryId, origin),
    },
    Mutation: {
      useInventoryItemPromo: (_, { data }, context) => {
        const listing = findOwnListing(data.updatedItemId, context);
        const places = placesOf(listing.sellerId, context.world);
        const place = places.find(({ id }) => id === data.promotionId);
        if (!place) throw notFound('Your subscription has no such place.');
        if (!isForSale(listing)) throw forbidden('Only what is for sale can be promoted.');
        place.listingId = listing.listingId;
        return true;
      },
    },
    Listing: {
      purchasedItemPromos: (listing, _, context) => describePromotion(listing, context),
      soldWithPromotion: (listing, _, { world, caller }) =>
        caller?.id === listing.sellerId && soldWithPromotion(listing, world),
    },
    ItemActions: {
      promos: ({ listingId }, _, context) => {
        const listing = listings(context.world).find(listingId ?? '');
        return listing ? findSingleOffers(listing, context) : [];
      },
      promoHierarchy: ({ listingId }, _, context) => {
        const listing = listings(context.world).find(listingId ?? '');
        return listing ? findSubscriptionOffer(listing, context) : [];
      },
      inventoryPromos: ({ listingId }, _, context) => {
        const listing = listings(context.world).find(listingId ?? '');
        return listing ? findPlaces(listing, context) : [];
      },
    },
    Discussion: {
      availablePromos: ({ shippingSummary }, _, context) => {
        const listing = listings(context.world).find(shippingSummary?.listingId ?? '');
        if (!listing || listing.sellerId !== context.caller?.id) return null;
        return {
          itemActions: { itemId: String(listing.id), listingId: listing.listingId },
          purchasedItemPromos: describePromotion(listing, context),
        };
      },
    },
    UserAccount: { isPremiumFreeTrialAvailable: canTryPremium },
  },
};
