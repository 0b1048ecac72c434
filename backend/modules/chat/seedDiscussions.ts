import { pictureName } from '../../pictures/pictureName';
import type { World } from '../../world';
import { listings } from '../listings/listings';
import type { SaleStep } from '../orders/saleNews';
import { saleNotice } from '../orders/saleNotice';
import { sales } from '../orders/sales';
import type { Discussion, Member, Message } from './discussion';
import { longTalk } from './seeds/longTalk';
import type { DiscussionSeed, Line } from './seeds/seed';
import { talks } from './seeds/talks';

const HOUR = 3_600_000;
const BETWEEN_LINES = 4 * 60_000;

export const seedDiscussions = (world: World): Discussion[] =>
  [longTalk, ...talks].map((seed, index) => seedDiscussion(world, seed, String(index + 1)));

function seedDiscussion(world: World, seed: DiscussionSeed, id: string): Discussion {
  const listing = listings(world)
    .all()
    .find(({ title }) => title === seed.about);
  const buyerId = world.people.named(seed.buyer).id;
  const sellerId = listing?.sellerId ?? world.people.named(seed.seller ?? '').id;
  const systemId = world.people.named('system').id;
  const ended = world.clock.ago({ days: seed.days });
  const sale = listing && sales(world).latestOf(buyerId, listing.listingId);
  const tellOfParcel = (step: SaleStep) => {
    if (!sale) throw new Error(`"${seed.buyer}" has made no offer for "${seed.about}".`);
    return { text: '', notice: saleNotice(sale, step, id, world) };
  };
  const messages = seed.lines.map((line, index): Message => {
    const later = seed.lines.slice(index + 1);
    const senderId = 'notice' in line || 'parcel' in line ? systemId : 'buyer' in line ? buyerId : sellerId;
    return {
      ...readLine(line, listing?.listingId ?? '', tellOfParcel),
      id: `${id}-${index + 1}`,
      senderId,
      recipientId: senderId === buyerId ? sellerId : buyerId,
      sent: ended - later.reduce((sum, { after = 0 }) => sum + BETWEEN_LINES + after * HOUR, 0),
    };
  });
  const takePart = (side: 'buyer' | 'seller', userId: number): Member => {
    const isUnread = seed.unreadBy === side;
    const own = messages.filter(({ senderId }) => senderId === userId);
    return {
      userId,
      seen: isUnread ? (own.at(-1)?.sent ?? 0) : ended,
      isUnread,
      isPinned: seed.pinnedBy === side,
      isArchived: false,
    };
  };
  return {
    id,
    listingId: listing?.listingId,
    buyer: takePart('buyer', buyerId),
    seller: takePart('seller', sellerId),
    messages,
    request: seed.isRequest && { status: 'PENDING', recipientId: sellerId },
  };
}

type Content = Pick<Message, 'text' | 'photos' | 'place' | 'notice'>;

function readLine(line: Line, listingId: string, tellOfParcel: (step: SaleStep) => Content): Content {
  if ('parcel' in line) return tellOfParcel(line.parcel);
  if ('buyer' in line) return { text: line.buyer };
  if ('seller' in line) return { text: line.seller };
  if ('sellerShows' in line) return { text: '', photos: [pictureName(line.sellerShows, 'sand', 'close')] };
  if ('sellerMeets' in line) return { text: '', place: line.sellerMeets };
  return { text: '', notice: line.notice(listingId) };
}
