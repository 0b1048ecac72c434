import type { RequestContext } from '../../context';
import { pictureAddress } from '../../pictures/pictureAddress';
import { wholePhoto } from '../../pictures/wholePhoto';
import { linkPreviews } from '../listings/linkPreviews';
import type { ViewedListing } from '../listings/viewedListing';
import { describeShipping } from '../orders/describeSale';
import { chatAlertId } from './chatAlertId';
import { bodyTextFor, type Discussion, lastPost, type Message, memberOf, membersOf } from './discussion';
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
      .map((message) => describeMessage(message, context)),
    readStatus: membersOf(discussion).map(({ userId, seen }) => ({ userId, lastReadDate: chatTime(seen) })),
    request: discussion.request ?? null,
    availableReactions: REACTIONS,
    visualTags: visualTagsFor(discussion, reader),
    quickReplies: isSeller ? quickReplies(world).of(reader.id) : [],
    shippingSummary: listing && {
      itemId: String(listing.id),
      listingId: listing.listingId,
      buyerId: discussion.buyer.userId,
      sellerId: discussion.seller.userId,
      canSendPhotos: true,
      shippingContext: describeShipping(listing, discussion.buyer.userId, context),
    },
  };
}

export function describeMessage(
  { sent, photos, place, notice, ...message }: Message,
  context: RequestContext,
) {
  const { origin, world } = context;
  const caller = context.requireUser();
  const kind = notice ? 'notice' : place ? 'place' : photos ? 'photo' : 'text';
  return {
    ...message,
    sendDateString: chatTime(sent),
    metadataType: KINDS[kind],
    metadata: {
      photos: photos?.map((name) => {
        const small = wholePhoto(name, PHOTO_SIZES.small, world);
        const large = wholePhoto(name, PHOTO_SIZES.large, world);
        return {
          small: { url: pictureAddress(origin, name, small), ...small },
          large: { url: pictureAddress(origin, name, large), ...large },
        };
      }),
      place: place && { ...place, latitude: String(place.latitude), longitude: String(place.longitude) },
      systemMessageContext: notice && {
        ...notice,
        bodyText: bodyTextFor(notice, caller.id),
        iconUrl: origin + notice.icon,
        actions: notice.actions
          .filter(({ readerId = caller.id }) => readerId === caller.id)
          .map(({ actionText, actionPath, externalURL }) => ({
            actionText,
            actionPath,
            externalURL: externalURL && origin + externalURL,
          })),
      },
    },
    linkPreviews: linkPreviews(message.text, context),
  };
}
