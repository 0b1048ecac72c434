import type { World } from '../../world';
import { discussions } from '../chat/discussions';
import { notifications } from '../inbox/notifications';
import { listings } from '../listings/listings';
import type { Sale } from './sale';
import type { SaleStep } from './saleNews';
import { newsOf, OFFER_PATH, pathOf, SIDES, saleNotice, titleOf } from './saleNotice';

/** Says in the conversation of both what has happened, and notifies whoever `NEWS` names. */
export function tellOfSale(sale: Sale, step: SaleStep, world: World) {
  const { buyerId, sellerId, listingId } = sale;
  const all = discussions(world);
  const discussion = all.between(buyerId, sellerId, listingId) ?? all.prepare(buyerId, sellerId, listingId);
  const news = newsOf(sale, step, world);
  const notified = SIDES.filter((side) => news[side].isNotified).map((side) => sale[`${side}Id`]);
  all.postNotice(discussion, saleNotice(sale, step, discussion.id, world), notified);
  for (const side of SIDES) {
    const { text, page, label } = news[side];
    const ownerId = sale[`${side}Id`];
    if (label) world.outbox.send({ to: world.people.get(ownerId).email, ...label });
    if (!notified.includes(ownerId)) continue;
    notifications(world).tell({
      ownerId,
      type: 'shipping',
      text: `${news.titleText}: ${titleOf(sale, world)}. ${text}`,
      picture: listings(world).find(listingId)?.pictures[0],
      listingId,
      actionPath: pathOf(sale, side, page, discussion.id),
    });
  }
}

/** Takes the buttons from what was said of earlier offers, as they would open the new one. */
export function closeNotices({ buyerId, sellerId, listingId }: Sale, world: World) {
  const all = discussions(world);
  for (const message of all.between(buyerId, sellerId, listingId)?.messages ?? []) {
    const isAboutOffer = message.notice?.actions.some(({ actionPath }) => actionPath?.startsWith(OFFER_PATH));
    if (message.notice && isAboutOffer) message.notice = { ...message.notice, actions: [] };
  }
}
