import { notFound, refusal } from '../../errors';
import { typedText } from '../../typedText';
import { type World, worldState } from '../../world';

interface QuickReply {
  replyId: string;
  title: string;
  message: string;
}

const MOST = 5;
const LONGEST_TITLE = 20;
const LONGEST_MESSAGE = 500;

const FULL = {
  code: 'TOO_MANY_QUICK_REPLIES',
  title: 'You have five Quick Replies',
  message: 'Delete one of them to make room for another.',
};

const checkTexts = ({ title, message }: Omit<QuickReply, 'replyId'>) => ({
  title: typedText(title, LONGEST_TITLE),
  message: typedText(message, LONGEST_MESSAGE),
});

/** Answers that a seller has written in advance. */
class QuickReplies {
  private readonly byOwner = new Map<number, QuickReply[]>();
  private lastId = 0;

  constructor({ people }: World) {
    const { id } = people.named('shop');
    this.create(id, {
      title: 'Opening hours',
      message: 'We’re open Monday to Saturday from nine to six.',
    });
    this.create(id, {
      title: 'Yes, it’s here',
      message: 'Yes, it’s still available. When would you like to come by?',
    });
  }

  of(ownerId: number): QuickReply[] {
    return this.byOwner.get(ownerId) ?? [];
  }

  create(ownerId: number, input: Omit<QuickReply, 'replyId'>): QuickReply {
    const { title, message } = checkTexts(input);
    // Answers can get lost: the same reply again is the first one.
    const known = this.of(ownerId).find((reply) => reply.title === title && reply.message === message);
    if (known) return known;
    if (this.of(ownerId).length >= MOST) throw refusal(FULL);
    this.lastId += 1;
    const reply = { replyId: String(this.lastId), title, message };
    this.byOwner.set(ownerId, [...this.of(ownerId), reply]);
    return reply;
  }

  edit(ownerId: number, { replyId, ...input }: QuickReply): QuickReply {
    this.find(ownerId, replyId);
    const changed = { replyId, ...checkTexts(input) };
    const replies = this.of(ownerId).map((reply) => (reply.replyId === replyId ? changed : reply));
    this.byOwner.set(ownerId, replies);
    return changed;
  }

  delete(ownerId: number, replyId: string): QuickReply {
    const deleted = this.find(ownerId, replyId);
    this.byOwner.set(
      ownerId,
      this.of(ownerId).filter((reply) => reply !== deleted),
    );
    return deleted;
  }

  private find(ownerId: number, replyId: string) {
    const reply = this.of(ownerId).find((one) => one.replyId === replyId);
    if (!reply) throw notFound('This quick reply no longer exists.');
    return reply;
  }
}

export const quickReplies = worldState((world) => new QuickReplies(world), 'quickReplies');
