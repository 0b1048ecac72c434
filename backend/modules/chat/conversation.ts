import type {
  ChatDiscussionInput,
  PostFirstMessageInput,
  PostMessageInput,
  UpdateP2PRequestStatusInput,
  UpdateReadDateInput,
} from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { forbidden, gone, notFound, refusal } from '../../errors';
import { uploadedPicture } from '../../pictures/pictureAddress';
import { uploads } from '../../pictures/uploads';
import { isForSale, type Listing } from '../listings/listing';
import { listings } from '../listings/listings';
import { viewedFrom } from '../listings/viewedListing';
import { findZipcode } from '../location/geocoder';
import { sales } from '../orders/sales';
import { describeDiscussion, describeMessage, REACTIONS } from './describeDiscussion';
import { type Discussion, memberOf, membersOf, otherMember } from './discussion';
import { type Content, discussions } from './discussions';
import { checkMayWrite, checkNotBlocked, checkPace } from './rules';
import { answerLater } from './sellerAnswers';
import { suggestedMessages } from './suggestedMessages';

export function openDiscussion(input: ChatDiscussionInput, context: RequestContext) {
  const { world } = context;
  const caller = context.requireUser();
  const discussion = input.discussionId
    ? findOwn(input.discussionId, context)
    : findByParties(input, context);
  const listingId = discussion ? discussion.listingId : input.listingId;
  const listing = listingId
    ? viewedFrom(findListing(listingId, context), findZipcode(caller.zipcode))
    : undefined;
  const otherId = discussion
    ? otherMember(discussion, caller.id).userId
    : (input.otherUserIds?.[0] ?? listing?.sellerId ?? '');
  const other = world.people.find(otherId);
  return {
    discussion: discussion && {
      ...describeDiscussion(discussion, listing, input.before, context),
      otherUserProfile: other,
    },
    listing,
    otherUserProfile: other,
    seller: listing && world.people.find(listing.sellerId),
    suggestedMessages: listing && !discussion && isForSale(listing) ? suggestedMessages(listing) : [],
  };
}

/** The same buyer, seller and listing always lead to the same discussion. */
export function writeFirst(input: PostFirstMessageInput, context: RequestContext): Discussion {
  const { world } = context;
  const caller = context.requireUser();
  const listing = input.listingId ? findListing(input.listingId, context) : undefined;
  const isOwn = listing?.sellerId === caller.id;
  const known = isOwn && !input.otherUserIds?.length ? undefined : findByParties(input, context);
  const suggested = listing && suggestedMessages(listing).find(({ id }) => id === input.suggestedMessageUuid);
  const text = input.text?.trim() || suggested?.text;
  const other = world.people.find(listing?.sellerId ?? input.otherUserIds?.[0] ?? '');
  if (!known && (!other || other.id === caller.id)) throw forbidden("You can't start this conversation.");
  const isOver = listing && !isForSale(listing) && !sales(world).boughtBy(caller.id, listing.listingId);
  if (!known && isOver) throw notForSale();
  checkText(text);
  const discussion = known ?? discussions(world).prepare(caller.id, other?.id ?? 0, listing?.listingId);
  write(discussion, { text: text ?? '', sendId: input.sendId ?? undefined }, context);
  return discussion;
}

export function writeLater(
  { discussionId, text, sendId }: PostMessageInput,
  photoUuids: readonly string[],
  context: RequestContext,
) {
  const discussion = findOwn(discussionId, context);
  const { id } = context.requireUser();
  for (const uuid of photoUuids) uploads(context.world).use(uuid, id);
  if (photoUuids.length === 0) checkText(text);
  const photos = photoUuids.length > 0 ? photoUuids.map(uploadedPicture) : undefined;
  write(discussion, { text: text?.trim() ?? '', photos, sendId: sendId ?? undefined }, context);
  return true;
}

export function readUntil({ discussionId, lastPostDate }: UpdateReadDateInput, context: RequestContext) {
  const discussion = findOwn(discussionId, context);
  const reader = memberOf(discussion, context.requireUser().id);
  const until = Math.round(Number(lastPostDate) * 1000);
  if (reader && Number.isFinite(until)) discussions(context.world).markSeen(discussion, reader, until);
  return true;
}

export function answerRequest({ userList, accept }: UpdateP2PRequestStatusInput, context: RequestContext) {
  const caller = context.requireUser();
  const otherId = userList.find((id) => Number(id) !== caller.id);
  const discussion = discussions(context.world).between(caller.id, Number(otherId));
  if (discussion?.request?.recipientId !== caller.id) throw forbidden("This request isn't yours to answer.");
  if (accept) checkNotBlocked(context.world.people.get(Number(otherId)), caller.id, context.world);
  discussion.request.status = accept ? 'ACCEPTED' : 'DECLINED';
  discussions(context.world).tellOf(discussion, Number(otherId));
  return { success: true };
}

/** People react to what others have written to them. */
export function react(messageId: string, reaction: string | undefined, context: RequestContext) {
  const caller = context.requireUser();
  const all = discussions(context.world);
  const discussion = all.of(caller.id).find(({ messages }) => messages.some(({ id }) => id === messageId));
  const message = discussion?.messages.find(({ id }) => id === messageId);
  if (!discussion || !message) throw notFound('This message no longer exists.');
  if (message.recipientId !== caller.id || (reaction && !REACTIONS.includes(reaction))) throw forbidden();
  checkNotBlocked(context.world.people.get(message.senderId), caller.id, context.world);
  message.reaction = reaction;
  all.tellOf(discussion, message.senderId);
  return describeMessage(message, context);
}

export function write(discussion: Discussion, content: Content, context: RequestContext) {
  const { world } = context;
  const { id } = context.requireUser();
  // Repeated messages aren't refused: the first one has arrived, whatever has changed since.
  if (content.sendId && discussions(world).findSent(discussion, id, content.sendId)) return;
  checkMayWrite(discussion, id, world);
  checkPace(id, world);
  discussions(world).post(discussion, id, content);
  answerLater(discussion, id, world, discussions(world));
}

function findOwn(discussionId: string, context: RequestContext): Discussion {
  const discussion = discussions(context.world).find(discussionId);
  if (!discussion) throw gone('This conversation no longer exists.');
  context.requireOneOf(...membersOf(discussion).map(({ userId }) => userId));
  return discussion;
}

/** Buyers talk to the seller only; a seller who names no buyer gets the conversation that went on last. */
function findByParties(
  { listingId, otherUserIds }: Pick<ChatDiscussionInput, 'listingId' | 'otherUserIds'>,
  context: RequestContext,
): Discussion | undefined {
  const { id } = context.requireUser();
  const listing = listingId ? findListing(listingId, context) : undefined;
  const all = discussions(context.world);
  const [otherId] = otherUserIds ?? [];
  if (listing && listing.sellerId !== id) return all.between(id, listing.sellerId, listing.listingId);
  if (otherId) return all.between(id, Number(otherId), listing?.listingId);
  return listing && all.latest(id, listing.listingId);
}

export function findListing(listingId: string, { world }: RequestContext): Listing {
  const listing = listings(world).find(listingId);
  if (!listing) throw notFound("This item doesn't exist.");
  return listing;
}

export const LONGEST_TEXT = 5000;

function checkText(text: string | null | undefined) {
  const length = text?.trim().length ?? 0;
  if (length === 0 || length > LONGEST_TEXT) {
    throw refusal({
      code: 'MESSAGE_LENGTH',
      title: length === 0 ? 'Please write something' : 'This message is too long',
      message: `A message has between one and ${LONGEST_TEXT} characters.`,
    });
  }
}

export const notForSale = (message = 'The seller no longer offers this item.') =>
  refusal({ code: 'NOT_FOR_SALE', title: 'No longer for sale', message });
