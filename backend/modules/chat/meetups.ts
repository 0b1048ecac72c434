import type { CoordinatesInput, SuggestMeetupSpotInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { invalidInput, notFound, refusal } from '../../errors';
import { findListing, write } from './conversation';
import { type Discussion, membersOf } from './discussion';
import { discussions } from './discussions';
import { findMeetupSpots, meetupSpots } from './meetupSpots';

export function answerMeetupSpots({ lat, lon }: CoordinatesInput) {
  const from = { latitude: Number(lat || Number.NaN), longitude: Number(lon || Number.NaN) };
  if (!Number.isFinite(from.latitude) || !Number.isFinite(from.longitude)) {
    throw invalidInput('A place needs its coordinates.');
  }
  return findMeetupSpots(from).map(({ latitude, longitude, ...spot }) => ({
    ...spot,
    latitude: String(latitude),
    longitude: String(longitude),
  }));
}

export function getMeetupStatus(buyerId: string, itemId: string, context: RequestContext) {
  const { listingId, sellerId } = findListing(itemId, context);
  context.requireOneOf(Number(buyerId), sellerId);
  const discussion = discussions(context.world).between(Number(buyerId), sellerId, listingId);
  if (!discussion) throw notFound('Write a message first, then suggest a place to meet.');
  return describe(discussion);
}

/** The place becomes a message of whoever suggests it. */
export function suggestMeetupSpot(
  { id, spotId, stateHash }: SuggestMeetupSpotInput,
  context: RequestContext,
) {
  const discussion = discussions(context.world).find(id);
  if (!discussion?.listingId) throw notFound('This conversation no longer exists.');
  context.requireOneOf(...membersOf(discussion).map(({ userId }) => userId));
  const spot = meetupSpots.find((one) => one.spotId === spotId);
  if (!spot) throw notFound('This place is no longer on the list.');
  const { name, address, latitude, longitude } = spot;
  const place = { name, formattedAddress: address, latitude, longitude };
  // Places that are sent again because the answer got lost count once.
  const last = discussion.messages.at(-1);
  const isRepeated = last?.place?.name === name && last.senderId === context.requireUser().id;
  if (!isRepeated && stateHash !== describe(discussion).stateHash) {
    throw refusal({
      code: 'MEETUP_CHANGED',
      title: 'There is a newer suggestion',
      message: 'Another place has been suggested in the meantime. Look at it, or send yours again.',
      status: 409,
    });
  }
  // Two places in a row are two messages, though neither has a text.
  if (!isRepeated) write(discussion, { text: '', place, sendId: `meetup-${stateHash}` }, context);
  return {
    ...describe(discussion),
    buyerId: String(discussion.buyer.userId),
    itemId: String(findListing(discussion.listingId, context).id),
  };
}

/** The state of a meetup, told from the one before by its newest suggestion. */
function describe({ id, messages }: Discussion) {
  const latest = messages.findLast(({ place }) => place);
  return { id, status: latest ? 'SUGGESTED' : 'OPEN', stateHash: latest?.id ?? 'none' };
}
