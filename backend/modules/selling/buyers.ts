import type { SellerDiscussionsInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { pageOf } from '../../graphql/pageOf';
import { type Discussion, lastPost } from '../chat/discussion';
import { discussions } from '../chat/discussions';
import { visualTagsFor } from '../chat/visualTags';
import { findOwnListing } from '../listings/findOwnListing';
import type { Listing } from '../listings/listing';

const inSeconds = (time: number) => String(time / 1000);

/** The conversations about a listing that are still in its seller's inbox, the latest first. */
export const discussionsAbout = (
  { sellerId, listingId }: Listing,
  { world }: Pick<RequestContext, 'world'>,
) =>
  discussions(world)
    .of(sellerId)
    .filter((discussion) => discussion.listingId === listingId && !discussion.seller.isArchived)
    .sort((a, b) => lastPost(b) - lastPost(a));

/** Who has written to the caller about one of their listings. */
export function findBuyers({ listingId, itemId, after }: SellerDiscussionsInput, context: RequestContext) {
  const listing = findOwnListing(listingId ?? itemId ?? '', context);
  const { page, nextPageCursor } = pageOf(discussionsAbout(listing, context), after, ({ id }) => id);
  return {
    discussions: page.map((discussion) => describe(discussion, listing, context)),
    next: nextPageCursor ? { after: nextPageCursor } : null,
  };
}

function describe(discussion: Discussion, { id }: Listing, { world, requireUser }: RequestContext) {
  const { buyer, seller, messages } = discussion;
  return {
    id: discussion.id,
    buyer: world.people.find(buyer.userId),
    itemId: String(id),
    lastMessageText: messages.at(-1)?.text,
    lastPostDate: inSeconds(lastPost(discussion)),
    readStatus: { userId: seller.userId, lastReadDate: inSeconds(seller.seen) },
    visualTags: visualTagsFor(discussion, requireUser()),
  };
}
