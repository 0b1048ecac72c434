import type { RequestContext } from '../../context';
import type { Answered } from '../../graphql/resolvers';
import type { Person } from '../../people/person';
import { pictureAddress } from '../../pictures/pictureAddress';
import { chatAlertId } from '../chat/chatAlertId';
import { type Discussion, lastPost, type Message, memberOf, otherMember } from '../chat/discussion';
import { discussions } from '../chat/discussions';
import { visualTagsFor } from '../chat/visualTags';
import type { Listing } from '../listings/listing';
import { listings } from '../listings/listings';
import type { Notification } from './notifications';
import { isSeen } from './seenAlerts';

const THUMBNAIL = { width: 168, height: 168 };

/** The conversations in somebody's inbox, the latest first. */
export const inboxOf = ({ id }: Person, { world }: RequestContext): Discussion[] =>
  discussions(world)
    .of(id)
    .filter((discussion) => discussion.messages.length > 0 && !memberOf(discussion, id)?.isArchived)
    .sort((a, b) => lastPost(b) - lastPost(a));

export function chatAlert(
  discussion: Discussion,
  reader: Person,
  { world, origin }: RequestContext,
): Answered<'Alert'> {
  const member = memberOf(discussion, reader.id);
  const other = world.people.find(otherMember(discussion, reader.id).userId);
  const listing = discussion.listingId ? listings(world).find(discussion.listingId) : undefined;
  const latest = discussion.messages.at(-1);
  const isOwn = latest?.senderId === reader.id;
  return {
    id: chatAlertId(discussion),
    type: 'message',
    objectId: discussion.id,
    listingId: listing?.listingId,
    isOwnListing: listing?.sellerId === reader.id,
    title: other?.name,
    notificationText: `${isOwn ? 'You: ' : ''}${latest ? summarise(latest) : ''}`,
    dateAdded: new Date(lastPost(discussion)).toISOString(),
    read: !member?.isUnread,
    seen: isSeen(world, reader.id, 'chats', lastPost(discussion)),
    pinned: member?.isPinned,
    contentThumbnails: thumbnails(listing, origin),
    sender: other,
    notificationSource: isOwn ? 'SELF' : 'OTHER',
    visualTags: visualTagsFor(discussion, reader),
  };
}

/** One row for all buyers of a listing. */
export function listingAlert(
  listing: Listing,
  alertRows: readonly Answered<'Alert'>[],
  origin: string,
): Answered<'Alert'> {
  const [latest] = alertRows;
  return {
    ...latest,
    id: `listing-${listing.id}`,
    type: 'grouped_listing_row',
    objectId: listing.listingId,
    listingId: listing.listingId,
    title: listing.title,
    read: alertRows.every(({ read }) => read),
    pinned: false,
    contentThumbnails: thumbnails(listing, origin),
    alertRows,
  };
}

export const notificationAlert = (
  { id, ownerId, type, text, picture, listingId, actionPath, added, isRead }: Notification,
  { world, origin }: RequestContext,
): Answered<'Alert'> => ({
  id,
  type,
  listingId,
  actionPath,
  objectId: listingId,
  title: '',
  notificationText: text,
  dateAdded: new Date(added).toISOString(),
  read: isRead,
  seen: isSeen(world, ownerId, 'notifications', added),
  displayAvatar: picture && pictureAddress(origin, picture, THUMBNAIL),
  contentThumbnails: [],
  notificationSource: 'OTHER',
  visualTags: [],
});

const summarise = ({ text, photos, place, notice }: Message) =>
  notice?.titleText ?? (place && `Meet at ${place.name}?`) ?? (text || (photos ? 'Sent a photo' : ''));

const thumbnails = (listing: Listing | undefined, origin: string) =>
  (listing?.pictures ?? []).slice(0, 1).map((name) => pictureAddress(origin, name, THUMBNAIL));
