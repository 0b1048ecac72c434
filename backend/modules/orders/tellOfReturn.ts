import type { World } from '../../world';
import { notifications } from '../inbox/notifications';
import { listings } from '../listings/listings';
import type { Sale } from './sale';
import { returnPath } from './saleNotice';

type Step =
  'arrived' | 'closed' | 'paidOut' | 'requested' | 'accepted' | 'declined' | 'sentBack' | 'paidBack';

/** Notifications about a return: who is told, and in which words. */
const NEWS: Record<Step, [to: 'buyer' | 'seller', (title: string, sale: Sale) => string]> = {
  arrived: ['buyer', (title) => `${title} has arrived. Take a good look at it within two days.`],
  closed: ['seller', (title) => `The buyer likes ${title}. Your money is on its way.`],
  paidOut: ['seller', (title) => `${title} can’t be returned any more. Your money is on its way.`],
  requested: [
    'seller',
    (title) => `The buyer would like to return ${title}. Please answer within three days.`,
  ],
  accepted: [
    'buyer',
    (title) => `The seller takes ${title} back. Send it within five days, the label is in your mail.`,
  ],
  declined: [
    'buyer',
    (title, { refund }) =>
      `The seller doesn’t take ${title} back${refund?.answerReason ? `: “${refund.answerReason}”` : '.'} You can ask Lindora for help within five days.`,
  ],
  sentBack: ['seller', (title) => `${title} is on its way back to you.`],
  paidBack: ['buyer', (title) => `${title} is back with its seller, and you have your money back.`],
};

/** Where a tap leads, unless it is to the return itself. */
const PAGES: Partial<Record<Step, (listingId: string) => string>> = {
  closed: (listingId) => `item/detail/${listingId}`,
  paidOut: (listingId) => `item/detail/${listingId}`,
};

export function tellOfReturn(sale: Sale, step: Step, world: World) {
  const { buyerId, sellerId, listingId } = sale;
  const [side, write] = NEWS[step];
  const listing = listings(world).find(listingId);
  notifications(world).tell({
    ownerId: side === 'buyer' ? buyerId : sellerId,
    type: 'shipping_return',
    text: write(`“${listing?.title}”`, sale),
    picture: listing?.pictures[0],
    listingId,
    actionPath: PAGES[step]?.(listingId) ?? returnPath(sale, side),
  });
}
