import { randomUUID } from 'node:crypto';
import { HEADER_USER_SEARCH_ID } from '@/config/headers/names';
import type { QueryFollowedSellerListingsArgs } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { pageOf } from '../../graphql/pageOf';
import { isForSale } from '../listings/listing';
import { listings } from '../listings/listings';
import { listingTile } from '../listings/listingTile';
import { follows, isHiddenFrom } from '../relations/relations';

const heading = {
  __typename: 'ModularFeedTileBanner' as const,
  tileId: 'followed-sellers',
  tileType: 'BANNER' as const,
  title: 'New from people you follow',
};

/** What the people whom the caller follows have for sale, the latest first. */
export function answerFollowedSellers(
  { includeBanner, pageCursor }: Partial<QueryFollowedSellerListingsArgs>,
  context: RequestContext,
) {
  const { world, caller, headers, requireUser } = context;
  const onOffer = follows(world)
    .chosenBy(requireUser().id)
    .filter((sellerId) => !isHiddenFrom(caller, sellerId, world))
    .flatMap((sellerId) => listings(world).of(sellerId).filter(isForSale))
    .sort((a, b) => b.posted - a.posted || b.id - a.id);
  const { page, nextPageCursor } = pageOf(onOffer, pageCursor, ({ id }) => id);
  const tiles = page.map((listing) => listingTile(listing, context));
  // All pages of a visit count as one search.
  const searchSessionId = headers.get(HEADER_USER_SEARCH_ID) ?? randomUUID();
  return {
    feedItems: includeBanner && !pageCursor && tiles.length > 0 ? [heading, ...tiles] : tiles,
    searchData: { searchSessionId, searchPerformedEventUniqueId: searchSessionId },
    nextPageCursor,
  };
}
