import { refusal } from '../../errors';
import { RateLimit } from '../../http/rateLimit';
import type { Person } from '../../people/person';
import { type World, worldState } from '../../world';
import { listings } from '../listings/listings';
import { blocks } from '../relations/relations';
import { type Discussion, otherMember } from './discussion';

/** The refusal of a message, which tells the writer why it didn't arrive. */
const unreachable = (message: string, status = 403) =>
  refusal({ code: status, title: "This can't be sent", message, status });

/** Ends in a refusal that the conversation can show, unless this member may write now. */
export function checkMayWrite(discussion: Discussion, senderId: number, world: World) {
  const { listingId, request } = discussion;
  const other = world.people.find(otherMember(discussion, senderId).userId);
  if (other?.account === 'system') throw unreachable('Nobody reads messages to this account.');
  checkReachable(other, senderId, world);
  if (listingId && listings(world).find(listingId)?.state === 'REMOVED') {
    throw unreachable('This item has been removed.', 410);
  }
  if (request?.status === 'DECLINED') throw unreachable("You can't write to this person.");
  if (request?.status === 'PENDING' && request.recipientId === senderId) {
    throw refusal({
      code: 'MESSAGE_REQUEST_PENDING',
      title: 'Accept the request first',
      message: `You can answer ${other.name} once you have accepted the message request.`,
    });
  }
}

/** Whoever has closed their account neither answers nor sends, sells or pays. */
export function checkReachable(
  other: Person | undefined,
  senderId: number,
  world: World,
): asserts other is Person {
  if (other?.state !== 'active') throw unreachable('This account is no longer active.', 410);
  checkNotBlocked(other, senderId, world);
}

/** Blocks hold for all that reaches the other side, such as a reaction. */
export function checkNotBlocked(other: Person, senderId: number, world: World) {
  if (blocks(world).has(other.id, senderId)) throw unreachable("You can't write to this person.");
  if (blocks(world).has(senderId, other.id)) throw unreachable(`You have blocked ${other.name}.`);
}

const pace = worldState(({ clock }) => new RateLimit(clock, 30, 60));

/** Limits how fast somebody writes. The app knows this refusal by its code. */
export function checkPace(senderId: number, world: World) {
  if (pace(world).allows(String(senderId))) return;
  throw refusal({
    code: '429',
    title: 'Too many messages',
    message: "You've sent a lot of messages lately. Please wait a moment.",
    status: 429,
  });
}
