import type { NotificationPreferenceGroup } from '@/graphql/generated/schema';
import { notFound } from '../../errors';
import { type World, worldState } from '../../world';

type Channel = 'email' | 'push';

interface Kind {
  id: string;
  title: string;
  subtitle: string;
  /** Mails that nobody has asked for are a nuisance. */
  isMailed?: boolean;
}

interface Letter {
  subject: string;
  text: string;
}

const GROUPS = [
  {
    id: 'chats',
    title: 'Conversations',
    kinds: [{ id: 'messages', title: 'Messages', subtitle: 'Somebody writes to you' }],
  },
  {
    id: 'deals',
    title: 'Buying and selling',
    kinds: [
      { id: 'orders', title: 'Offers and parcels', subtitle: 'How a sale goes on', isMailed: true },
      { id: 'ratings', title: 'Ratings', subtitle: 'Somebody has rated you' },
      { id: 'tips', title: 'Tips', subtitle: 'How to get an answer sooner' },
    ],
  },
  {
    id: 'neighborhood',
    title: 'Neighborhood',
    kinds: [{ id: 'answers', title: 'Answers', subtitle: 'Neighbors answer what you have asked' }],
  },
] satisfies { id: string; title: string; kinds: Kind[] }[];

type KindId = 'messages' | 'orders' | 'ratings' | 'tips' | 'answers';

/** By the type of a notice in the app. */
const KIND_OF_NOTICE: Readonly<Record<string, KindId>> = {
  order: 'orders',
  shipping: 'orders',
  rating_invitation: 'ratings',
  'car-buyer-profile': 'tips',
  community_reply: 'answers',
};

const kinds: readonly Kind[] = GROUPS.flatMap((group) => group.kinds);

/** Notification settings: what people want to hear of outside the app, and on which way. */
class NotificationChoices {
  /** Only the choices that somebody has changed. */
  private readonly changed = new Map<string, boolean>();

  constructor(private readonly world: World) {}

  describe(userId: number): NotificationPreferenceGroup[] {
    return GROUPS.map((group) => ({
      id: group.id,
      title: group.title,
      preferences: group.kinds.map((kind) => ({
        id: kind.id,
        title: kind.title,
        subtitle: kind.subtitle,
        channels: [
          {
            type: 'email',
            title: 'Email',
            enabled: this.wants(userId, kind, 'email'),
            enabledSubtitle: 'We write to your address',
            disabledSubtitle: 'We send you no emails about this',
          },
          {
            type: 'push',
            title: 'Push',
            enabled: this.wants(userId, kind, 'push'),
            enabledSubtitle: 'Your phone tells you at once',
            disabledSubtitle: 'You see it when you open the app',
          },
        ],
      })),
    }));
  }

  choose(userId: number, kindId: string, channel: string, isWanted: boolean) {
    const isKnown = kinds.some(({ id }) => id === kindId) && (channel === 'email' || channel === 'push');
    if (!isKnown) throw notFound('This choice no longer exists.');
    this.changed.set(`${userId}/${kindId}/${channel}`, isWanted);
  }

  send(userId: number, kindId: KindId, letter: Letter) {
    const person = this.world.people.find(userId);
    const kind = kinds.find(({ id }) => id === kindId);
    if (!person || !kind) return;
    if (this.wants(userId, kind, 'email')) this.world.outbox.send({ ...letter, to: person.email });
    if (this.wants(userId, kind, 'push')) {
      this.world.outbox.send({ ...letter, to: `${person.name}’s phone` });
    }
  }

  /** Sends a notice outside the app as well, if the person wants that. */
  sendNotice(userId: number, type: string, text: string) {
    const kindId = KIND_OF_NOTICE[type];
    const subject = kinds.find(({ id }) => id === kindId)?.title;
    if (kindId && subject) this.send(userId, kindId, { subject, text });
  }

  private wants(userId: number, { id, isMailed = false }: Kind, channel: Channel) {
    return this.changed.get(`${userId}/${id}/${channel}`) ?? (channel === 'push' || isMailed);
  }
}

export const notificationChoices = worldState(
  (world) => new NotificationChoices(world),
  'notificationChoices',
);
