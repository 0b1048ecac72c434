import type { World } from '../../world';
import { communityPosts } from '../community/posts';
import { listings } from '../listings/listings';
import { sales } from '../orders/sales';
import { searchAlerts, WATCHED_BY_BUYER } from '../search/searchAlerts';
import type { Notification } from './notifications';

interface NotificationSeed {
  to: string;
  type: string;
  text: string;
  /** The title of the listing that a tap opens. */
  about?: string;
  /** The title of a listing whose picture stands for several. */
  example?: string;
  search?: string;
  /** The question whose first answer a tap opens. */
  question?: string;
  /** A tap asks how the sale of the listing went. */
  isRating?: true;
  /** A tap asks whether the listing is still for sale. */
  isUnsold?: true;
  /** A tap opens things like the listing, for which the person has an alert. */
  isAlert?: true;
  /** A tap leads to what this side can do about the parcel. */
  parcelOf?: 'buyer' | 'seller';
  /** The path that a tap opens, for notifications about no single thing. */
  path?: string;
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
    example: 'Table lamp with linen shade',
    days: 2.4,
  },
  {
    to: 'buyer',
    type: 'rating_invitation',
    text: 'How was it? Rate the seller of “Milk glass table lamp”.',
    about: 'Milk glass table lamp',
    isRating: true,
    days: 2.5,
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
  {
    to: 'buyer',
    type: 'shipping',
    text: '“Pager with belt clip, 1994” has arrived. Take a good look at it within two days.',
    about: 'Pager with belt clip, 1994',
    parcelOf: 'buyer',
    days: 0.4,
  },
  {
    to: 'buyer',
    type: 'shipping',
    text: 'How is the boomerang? You’ve told its seller that it looks good.',
    about: 'Returning boomerang, birch',
    parcelOf: 'buyer',
    days: 7.5,
    isRead: true,
  },
  {
    to: 'buyer',
    type: 'shipping',
    text: 'The time to return “Championship yo-yo, ball bearing” is over.',
    about: 'Championship yo-yo, ball bearing',
    parcelOf: 'buyer',
    days: 3,
    isRead: true,
  },
  {
    to: 'buyer',
    type: 'shipping',
    text: 'We are looking into what went wrong with your karate uniform.',
    about: 'Karate uniform, size 4, white belt',
    parcelOf: 'buyer',
    days: 7,
    isRead: true,
  },
  {
    to: 'seller2',
    type: 'shipping',
    text: 'The buyer would like to return “Mirror ball, 12 inch, with motor”. Please answer within three days.',
    about: 'Mirror ball, 12 inch, with motor',
    parcelOf: 'seller',
    days: 0.8,
  },
  {
    to: 'seller2',
    type: 'shipping',
    text: 'The football comes back to you.',
    about: 'Leather football, hand-stitched',
    parcelOf: 'seller',
    days: 2,
    isRead: true,
  },
  {
    to: 'seller2',
    type: 'shipping',
    text: 'You didn’t take the karate uniform back. The buyer has asked us for help.',
    about: 'Karate uniform, size 4, white belt',
    parcelOf: 'seller',
    days: 7,
    isRead: true,
  },
  {
    to: 'seller2',
    type: 'shipping',
    text: 'The time to answer about “Desktop hourglass, one hour” is over.',
    about: 'Desktop hourglass, one hour',
    parcelOf: 'seller',
    days: 9,
    isRead: true,
  },
  {
    to: 'seller2',
    type: 'shipping',
    text: 'The bugle didn’t come back, so you keep your money.',
    about: 'Brass bugle with cord',
    parcelOf: 'seller',
    days: 8,
    isRead: true,
  },
  {
    to: 'buyer',
    type: 'community_reply',
    text: 'Hazel Quinn has answered your question: “How do I get candle wax out of a wool rug?”',
    question: 'How do I get candle wax out of a wool rug?',
    days: 1.1,
    isRead: true,
  },
  {
    to: 'buyer',
    type: 'daily_deals',
    text: 'Prices near you have dropped. See today’s deals.',
    path: 'deals/price-drops',
    example: 'Oval wall mirror in carved frame',
    days: 1.3,
    isRead: true,
  },
  {
    to: 'buyer',
    type: 'recommended_items',
    text: 'We’ve picked a few things that you might like.',
    path: 'recommended-items?curated_type=interests',
    example: 'Jazz and soul records, crate of 60',
    days: 3.2,
    isRead: true,
  },
];

/** The first answer to a question: its path, and the face of its author. */
function findAnswer(title: string | undefined, world: World) {
  const posts = communityPosts(world);
  const question = title && posts.questions().find((post) => post.title === title);
  const reply = question && posts.repliesTo(question.id)[0];
  if (!reply) return undefined;
  return {
    path: `community/post/${question.id}?replyId=${reply.id}`,
    picture: world.people.get(reply.authorId).picture,
  };
}

export const seedNotifications = (world: World): Notification[] =>
  SEEDS.map(
    (
      {
        to,
        about,
        example = about,
        search,
        question,
        isAlert,
        isRating,
        isUnsold,
        parcelOf,
        path = search && `search?q=${search}`,
        days,
        isRead = false,
        ...seed
      },
      index,
    ) => {
      const ownerId = world.people.named(to).id;
      const answer = findAnswer(question, world);
      const find = (wanted?: string) =>
        listings(world)
          .all()
          .find(({ title }) => title === wanted);
      const listing = find(about);
      const alert = isAlert && listing && searchAlerts(world).findForItem(ownerId, listing.id);
      const page = (isRating && 'rate/transaction') || (isUnsold && 'updatelisting') || 'item/detail';
      const sale = parcelOf && listing && sales(world).agreed(listing.listingId);
      const listingPath = sale
        ? `shipping/returns/${sale.id}/${parcelOf}`
        : alert
          ? `saved-item-alert/${listing.listingId}/${alert.id}`
          : `${page}/${listing?.listingId}`;
      return {
        ...seed,
        id: `note-${index + 1}`,
        ownerId,
        picture: answer?.picture ?? find(example)?.pictures[0],
        listingId: listing?.listingId,
        actionPath: listing ? listingPath : (answer?.path ?? path),
        added: world.clock.ago({ days }),
        isRead,
      };
    },
  );
