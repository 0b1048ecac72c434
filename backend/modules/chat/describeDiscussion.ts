import type { RequestContext } from '../../context';
import { pictureAddress } from '../../pictures/pictureAddress';
import { plainPrice } from '../listings/price';
import { shipsToViewer, type ViewedListing } from '../listings/viewedListing';
import { chatAlertId } from './chatAlertId';
import { type Discussion, lastPost, type Message, memberOf, membersOf } from './discussion';
import { quickReplies } from './quickReplies';
import { visualTagsFor } from './visualTags';

const PAGE = 20;
export const REACTIONS = ['👍', '❤️', '😂', '😮', '😢', '🙏'];
const PHOTO_SIZES = { small: { width: 320, height: 240 }, large: { width: 1200, height: 900 } };
const KINDS = { text: 1, notice: 2, place: 3, photo: 7 };

/** The wire form of times in a conversation: seconds, with their fraction, as text. */
const chatTime = (milliseconds: number) => (milliseconds / 1000).toFixed(3);

/** A discussion as one of its members sees it; `before` names the oldest message that the app has. */
export function describeDiscussion(
  discussion: Discussion,
  listing: ViewedListing | undefined,
  before: string | null | undefined,
  context: RequestContext,
) {
  const { world } = context;
  const reader = context.requireOneOf(...membersOf(discussion).map(({ userId }) => userId));
  const isSeller = listing?.sellerId === reader.id;
  const end = discussion.messages.findIndex(({ id }) => id === before);
  const older = end < 0 ? discussion.messages : discussion.messages.slice(0, end);
  return {
    id: discussion.id,
    alertId: chatAlertId(discussion),
    pinned: memberOf(discussion, reader.id)?.isPinned,
    buyerId: discussion.buyer.userId,
    sellerId: discussion.seller.userId,
    lastPostDate: chatTime(lastPost(discussion)),
    messages: older
      .slice(-PAGE)
      .reverse()
      .map((message) => describeMessage(message, context.origin)),
    readStatus: membersOf(discussion).map(({ userId, seen }) => ({ userId, lastReadDate: chatTime(seen) })),
    request: discussion.request ?? null,
    availableReactions: REACTIONS,
    visualTags: visualTagsFor(discussion, reader),
    quickReplies: isSeller ? quickReplies(world).of(reader.id) : [],
    shippingSummary: listing && {
      itemId: listing.id,
      listingId: listing.listingId,
      buyerId: discussion.buyer.userId,
      sellerId: discussion.seller.userId,
      canSendPhotos: true,
      shippingContext:
        listing.shippingPrice === undefined
          ? null
          : {
              canShipToBuyer: shipsToViewer(listing),
              buyNowEnabled: false,
              shippingCost: plainPrice(listing.shippingPrice),
            },
    },
  };
}

export function describeMessage({ sent, photos, place, notice, ...message }: Message, origin: string) {
  const kind = notice ? 'notice' : place ? 'place' : photos ? 'photo' : 'text';
  return {
    ...message,
    sendDateString: chatTime(sent),
    metadataType: KINDS[kind],
    metadata: {
      photos: photos?.map((name) => ({
        small: { url: pictureAddress(origin, name, PHOTO_SIZES.small), ...PHOTO_SIZES.small },
        large: { url: pictureAddress(origin, name, PHOTO_SIZES.large), ...PHOTO_SIZES.large },
      })),
      place,
      systemMessageContext: notice && {
        ...notice,
        iconUrl: origin + notice.icon,
        actions: notice.actions.map(({ externalURL, ...action }) => ({
          ...action,
          externalURL: externalURL && origin + externalURL,
        })),
      },
    },
    linkPreviews: [],
  };
}
