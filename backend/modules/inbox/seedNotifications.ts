import type { World } from '../../world';
import { listings } from '../listings/listings';
import type { Notification } from './notifications';

interface NotificationSeed {
  to: string;
  type: string;
  text: string;
  /** The title of the listing that a tap opens. */
  about?: string;
  search?: string;
  days: number;
  isRead?: true;
}

const SEEDS: readonly NotificationSeed[] = [
  {
    to: 'buyer',
    type: 'price_drop',
    text: 'Price drop: “Road bike, 56 cm, serviced in spring” is now $420.',
    about: 'Road bike, 56 cm, serviced in spring',
    days: 1,
  },
  {
    to: 'buyer',
    type: 'search_result',
    text: 'Three new lamps near Springfield. Take a look before the neighbors do.',
    search: 'lamp',
    days: 2.4,
  },
  {
    to: 'buyer',
    type: 'listing_views',
    text: '26 people have looked at your “Table lamp with linen shade”.',
    about: 'Table lamp with linen shade',
    days: 4,
    isRead: true,
  },
  {
    to: 'buyer',
    type: 'welcome',
    text: 'Welcome to Lindora, Maya! Meet in public places, and pay when you have seen the thing.',
    days: 420,
    isRead: true,
  },
  {
    to: 'seller',
    type: 'listing_views',
    text: 'Your “Walnut mantel clock with chime” is off to a good start: 41 views in the first hours.',
    about: 'Walnut mantel clock with chime',
    days: 0.08,
  },
  {
    to: 'seller',
    type: 'listing_views',
    text: '118 people have looked at your “Clawfoot bathtub” this week.',
    about: 'Clawfoot bathtub',
    days: 3,
    isRead: true,
  },
];

export const seedNotifications = (world: World): Notification[] =>
  SEEDS.map(({ to, about, search, days, isRead = false, ...seed }, index) => {
    const listing = listings(world)
      .all()
      .find(({ title }) => title === about);
    return {
      ...seed,
      id: `note-${index + 1}`,
      ownerId: world.people.named(to).id,
      picture: listing?.pictures[0],
      listingId: listing?.listingId,
      actionPath: listing ? `item/detail/${listing.listingId}` : search && `search?q=${search}`,
      added: world.clock.ago({ days }),
      isRead,
    };
  });
