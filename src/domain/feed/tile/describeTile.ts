import type { MessageDescriptor } from 'react-intl';
import { ModularFeedListingFlags } from '@/graphql/generated/schema';
import type { FeedListing } from '../tiles';
import { tileMessages as messages } from './tile.messages';

const { EarlyAccess, GoodDeal, ShowShippingIcon, SoldOut } = ModularFeedListingFlags;

/** The tile as a screen reader tells it: what is sold, for how much and where, and the marks on the photo. */
export function describeTile(
  { title, formattedPrice, locationName, flags }: FeedListing,
  isPromoted: boolean | undefined,
  formatMessage: (message: MessageDescriptor) => string,
) {
  const marks = [
    flags?.includes(SoldOut) && messages.sold,
    flags?.includes(ShowShippingIcon) && messages.ships,
    flags?.includes(EarlyAccess) && messages.earlyAccess,
    flags?.includes(GoodDeal) && messages.goodDeal,
    isPromoted && messages.promoted,
  ];
  const notes = marks.flatMap((message) => (message ? [formatMessage(message)] : []));
  return [title, formattedPrice, locationName, ...notes].filter(Boolean).join(', ');
}
