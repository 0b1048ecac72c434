import type { World } from '../../world';
import { listings } from '../listings/listings';
import { searchAlerts, WATCHED_BY_BUYER } from '../search/searchAlerts';
import type { Notification } from './notifications';

interface NotificationSeed {
  to: string;
  type: string;
  text: string;
  /** The title of the listing that a tap opens. */
  about?: string;
  search?: string;
  /** A tap asks how the sale of the listing went. */
  isRating?: true;
  /** A tap asks whether the listing is still for sale. */
  isUnsold?: true;
  /** A tap opens things like the listing, for which the person has an alert. */
  isAlert?: true;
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
    type: 'saved_item_alert',
    text: `New items like “${WATCHED_BY_BUYER}” have been posted near you.`,
    about: WATCHED_BY_BUYER,
    isAlert: true,
    days: 1.6,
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
    type: 'rating_invitation',
    text: 'How was it? Rate the seller of “Magic set with wand and top hat”.',
    about: 'Magic set with wand and top hat',
    isRating: true,
    days: 5.5,
    isRead: true,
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
    type: 'rating_invitation',
    text: 'Your “Violin, full size, with bow” is sold. Who bought it, and how did it go?',
    about: 'Violin, full size, with bow',
    isRating: true,
    days: 1.9,
  },
  {
    to: 'seller',
    type: 'listing_views',
    text: '118 people have looked at your “Clawfoot bathtub” this week.',
    about: 'Clawfoot bathtub',
    days: 3,
    isRead: true,
  },
  {
    to: 'seller',
    type: 'unsold_listing',
    text: 'Is your “Clawfoot bathtub” still for sale? Tell the neighbors.',
    about: 'Clawfoot bathtub',
    isUnsold: true,
    days: 0.6,
  },
];

export const seedNotifications = (world: World): Notification[] =>
  SEEDS.map(({ to, about, search, isAlert, isRating, isUnsold, days, isRead = false, ...seed }, index) => {
    const ownerId = world.people.named(to).id;
    const listing = listings(world)
      .all()
      .find(({ title }) => title === about);
    const alert = isAlert && listing && searchAlerts(world).findForItem(ownerId, listing.id);
    const page = (isRating && 'rate/transaction') || (isUnsold && 'updatelisting') || 'item/detail';
    const listingPath = alert
      ? `saved-item-alert/${listing.listingId}/${alert.id}`
      : `${page}/${listing?.listingId}`;
    return {
      ...seed,
      id: `note-${index + 1}`,
      ownerId,
      picture: listing?.pictures[0],
      listingId: listing?.listingId,
      actionPath: listing ? listingPath : search && `search?q=${search}`,
      added: world.clock.ago({ days }),
      isRead,
    };
  });
