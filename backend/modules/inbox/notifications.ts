import { type World, worldState } from '../../world';
import { notificationChoices } from './notificationChoices';
import { seedNotifications } from './seedNotifications';

/** What the marketplace tells somebody, apart from conversations. */
export interface Notification {
  id: string;
  ownerId: number;
  type: string;
  text: string;
  /** The name of a picture. */
  picture?: string;
  /** The listing that it is about. */
  listingId?: string;
  /** What a tap opens. */
  actionPath?: string;
  /** Milliseconds. */
  added: number;
  isRead: boolean;
}

type News = Omit<Notification, 'id' | 'added' | 'isRead'>;

export class Notifications {
  private byId = new Map<string, Notification>();
  private lastId: number;

  constructor(
    private readonly world: World,
    seeds: readonly Notification[],
  ) {
    for (const notification of seeds) this.byId.set(notification.id, notification);
    this.lastId = seeds.length;
  }

  of(ownerId: number): Notification[] {
    return [...this.byId.values()].filter((notification) => notification.ownerId === ownerId);
  }

  tell(news: News) {
    this.lastId += 1;
    const id = `note-${this.lastId}`;
    this.byId.set(id, { ...news, id, added: this.world.clock.now(), isRead: false });
    this.world.publish(news.ownerId, 'new_notification', {});
    notificationChoices(this.world).sendNotice(news.ownerId, news.type, news.text);
  }

  delete(id: string) {
    this.byId.delete(id);
  }
}

export const notifications = worldState(
  (world) => new Notifications(world, seedNotifications(world)),
  'notifications',
);
