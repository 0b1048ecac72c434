import { type World, worldState } from '../../world';
import { notificationChoices } from '../inbox/notificationChoices';
import {
  type Discussion,
  lastPost,
  type Member,
  type Message,
  membersOf,
  type Notice,
  otherMember,
} from './discussion';
import { seedDiscussions } from './seedDiscussions';

export type Content = Pick<Message, 'text'> & Partial<Pick<Message, 'photos' | 'place' | 'sendId'>>;

/** Repeated messages without an id of their own count once, if nothing was said in between. */
const REPEATED_WITHIN = 2 * 60_000;

export class Discussions {
  private readonly byId = new Map<string, Discussion>();
  private lastId: number;

  constructor(
    private readonly world: World,
    seeds: readonly Discussion[],
  ) {
    for (const discussion of seeds) this.byId.set(discussion.id, discussion);
    this.lastId = seeds.length;
  }

  find(id: string): Discussion | undefined {
    return this.byId.get(id);
  }

  of(userId: number): Discussion[] {
    return [...this.byId.values()].filter((discussion) =>
      membersOf(discussion).some((member) => member.userId === userId),
    );
  }

  /** The one conversation of these two about a listing, or without any. */
  between(userId: number, otherId: number, listingId?: string): Discussion | undefined {
    return this.of(userId).find(
      (discussion) =>
        discussion.listingId === listingId && otherMember(discussion, userId).userId === otherId,
    );
  }

  latest(userId: number, listingId: string): Discussion | undefined {
    return this.of(userId)
      .filter((discussion) => discussion.listingId === listingId)
      .sort((a, b) => lastPost(b) - lastPost(a))[0];
  }

  /** Creates a conversation, which others see once somebody has written into it. */
  prepare(buyerId: number, sellerId: number, listingId?: string): Discussion {
    this.lastId += 1;
    return {
      id: String(this.lastId),
      listingId,
      buyer: newMember(buyerId),
      seller: newMember(sellerId),
      messages: [],
      request: listingId ? undefined : { status: 'PENDING', recipientId: sellerId },
    };
  }

  /** Finds a message that is sent again because the answer got lost. */
  findSent({ messages }: Discussion, senderId: number, sendId: string): Message | undefined {
    return messages.find((message) => message.senderId === senderId && message.sendId === sendId);
  }

  post(discussion: Discussion, senderId: number, content: Content): Message {
    const known = content.sendId
      ? this.findSent(discussion, senderId, content.sendId)
      : findRepeated(discussion, senderId, content, this.world.clock.now());
    if (known) return known;
    const recipientId = otherMember(discussion, senderId).userId;
    const message = this.add(discussion, { ...content, senderId, recipientId }, [recipientId]);
    notificationChoices(this.world).send(recipientId, 'messages', {
      subject: `${this.world.people.get(senderId).name} has written to you`,
      text: content.text || 'Open the chat to see it.',
    });
    return message;
  }

  /** Adds what the marketplace says to both. Whom it concerns gets a notification from elsewhere, and finds it unread. */
  postNotice(discussion: Discussion, notice: Notice, concerned: readonly number[]) {
    const senderId = this.world.people.named('system').id;
    const recipientId = concerned[0] ?? discussion.buyer.userId;
    this.add(discussion, { text: '', notice, senderId, recipientId }, concerned);
  }

  private add(
    discussion: Discussion,
    content: Omit<Message, 'id' | 'sent'>,
    concerned: readonly number[],
  ): Message {
    const message: Message = {
      ...content,
      id: `${discussion.id}-${discussion.messages.length + 1}`,
      sent: Math.max(this.world.clock.now(), lastPost(discussion) + 1),
    };
    discussion.messages.push(message);
    this.byId.set(discussion.id, discussion);
    for (const member of membersOf(discussion)) {
      member.isArchived = false;
      if (concerned.includes(member.userId)) member.isUnread = true;
      // The writer is told too: their app may be open a second time.
      this.tellOf(discussion, member.userId);
    }
    return message;
  }

  /** Makes an open conversation, the inbox and its badge load what is new. */
  tellOf(discussion: Discussion, userId: number) {
    this.world.publish(userId, 'new_chat_message', { message_thread_id: discussion.id });
  }

  markSeen(discussion: Discussion, reader: Member, until: number) {
    if (until >= lastPost(discussion)) reader.isUnread = false;
    this.world.publish(reader.userId, 'alert_count_change', {});
    if (until <= reader.seen) return;
    reader.seen = until;
    // "Seen" is for the other side only: the reader's app would take it for its own messages.
    this.world.publish(otherMember(discussion, reader.userId).userId, 'update_chat_message_read', {
      message_thread_id: discussion.id,
    });
  }
}

function findRepeated({ messages }: Discussion, senderId: number, { text, photos }: Content, now: number) {
  const latest = messages.at(-1);
  const isRepeated =
    latest?.senderId === senderId && latest.text === text && now - latest.sent < REPEATED_WITHIN;
  return isRepeated && !photos ? latest : undefined;
}

const newMember = (userId: number): Member => ({
  userId,
  seen: 0,
  isUnread: false,
  isPinned: false,
  isArchived: false,
});

export const discussions = worldState(
  (world) => new Discussions(world, seedDiscussions(world)),
  'discussions',
);
