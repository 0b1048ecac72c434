import { forbidden } from '../../errors';
import type { BackendModule } from '../../module';
import { findOwnListing } from '../listings/findOwnListing';
import { views } from '../listings/views';
import { discussionsAbout, findBuyers } from './buyers';
import { archive, confirmAvailable, markSold, unarchive } from './changeState';
import { growShop } from './growShop';
import { findOwnListings } from './ownListings';
import { describeNotice, shippingNotices } from './shippingNotices';

/** What sellers see of their own listings, and do with them. */
export const sellingModule: BackendModule = {
  name: 'selling',
  actions: [{ id: 'grow-shop', label: 'Let seller@lindora.test sell 400 things', run: growShop }],
  resolvers: {
    Query: {
      myListingsData: (_, { filters, nextPageCursor }, context) =>
        findOwnListings(filters, nextPageCursor, context),
      sellerDiscussionsPaged: (_, { data }, context) => findBuyers(data, context),
      /** Shops may promote all that they sell. */
      promotionCategoriesForBusinessAccount: (_, { input }, { requireUser }) => {
        if (input.businessAccountId !== `business-${requireUser().id}`) throw forbidden();
        return { categories: [{ categoryId: 'ALL' }] };
      },
    },
    Mutation: {
      archiveListing: (_, { listingId }, context) => archive([listingId], context),
      unarchiveListing: (_, { listingId }, context) => unarchive([listingId], context),
      bulkArchiveListing: (_, { listingIds }, context) => archive(listingIds, context),
      bulkUnarchiveListing: (_, { listingIds }, context) => unarchive(listingIds, context),
      markListingSold: (_, { listingId }, context) => markSold(listingId, context),
      updateListingAvailable: (_, { input }, context) => confirmAvailable(input.listingId, context),
      dismissShippingPopdown: (_, { listingId }, context) => {
        shippingNotices(context.world).delete(findOwnListing(listingId, context).listingId);
        return true;
      },
    },
    Listing: {
      viewCount: (listing, _, { world, caller }) =>
        caller?.id === listing.sellerId ? views(world).count(listing) : null,
      discussionCount: (listing, _, context) =>
        context.caller?.id === listing.sellerId ? discussionsAbout(listing, context).length : null,
      popdown: (listing, _, { world, caller }) =>
        caller?.id === listing.sellerId &&
        listing.shippingPrice === undefined &&
        shippingNotices(world).has(listing.listingId)
          ? describeNotice(listing)
          : null,
    },
  },
};
