import type { World } from '../../world';
import type { Notice } from '../chat/discussion';
import { listings } from '../listings/listings';
import { formatPrice } from '../listings/price';
import { payouts } from '../payments/payouts';
import { firstNameOf } from '../people/firstName';
import type { Sale } from './sale';
import { NEWS, type Page, type SaleNews, type SaleStep } from './saleNews';

export const OFFER_PATH = 'shipping/view_offer/';

export const SIDES = ['buyer', 'seller'] as const;
type Side = (typeof SIDES)[number];

const BUTTONS: Record<Page, string> = {
  offer: 'View offer',
  inspection: 'Check your item',
  return: 'View refund request',
  receipt: 'View receipt',
};

export const titleOf = ({ listingId }: { listingId: string }, world: World) =>
  `“${listings(world).find(listingId)?.title}”`;

export const payoutNews = (sellerId: number, world: World) =>
  payouts(world).canPay(sellerId)
    ? 'Your money is on its way.'
    : 'Add a deposit method, so that we can pay you.';

/** What there is to say about a step. */
export function newsOf(sale: Sale, step: SaleStep, world: World): SaleNews {
  const nameOf = (userId: number) => firstNameOf(world.people.get(userId));
  return NEWS[step]({
    refund: sale.refund,
    price: formatPrice(sale.price),
    title: titleOf(sale, world),
    buyer: nameOf(sale.buyerId),
    seller: nameOf(sale.sellerId),
    payout: payoutNews(sale.sellerId, world),
  });
}

/** Offers are found by their conversation, where the latest one counts. */
export function pathOf(
  { id, listingId, buyerId, paymentId }: Sale,
  side: Side,
  page: Page,
  discussionId: string,
) {
  if (page === 'receipt') return `payments/${paymentId}/receipt/?flavour=app`;
  return page === 'offer'
    ? `${OFFER_PATH}listing/${listingId}/discussion/${discussionId}/buyer/${buyerId}`
    : `shipping/returns/${id}/${side}`;
}

/** The same as a notice in the conversation of the two, with words and a button for each. */
export function saleNotice(sale: Sale, step: SaleStep, discussionId: string, world: World): Notice {
  const news = newsOf(sale, step, world);
  return {
    titleText: news.titleText,
    icon: news.icon,
    bodyText: { [sale.buyerId]: news.buyer.text, [sale.sellerId]: news.seller.text },
    actions: SIDES.map((side) => ({
      actionText: BUTTONS[news[side].page],
      actionPath: pathOf(sale, side, news[side].page, discussionId),
      readerId: sale[`${side}Id`],
    })),
  };
}
