import type { World } from '../../world';
import { bodyTextFor } from '../chat/discussion';
import { discussions } from '../chat/discussions';
import { notifications } from '../inbox/notifications';
import { listings } from '../listings/listings';
import type { Sale } from './sale';
import { OFFER_PATH, type SaleStep, saleNotice } from './saleNotice';

/** Adds a notice to the conversation of both. */
export function postNotice(sale: Sale, step: SaleStep, actorId: number, world: World) {
  const { buyerId, sellerId, listingId } = sale;
  const all = discussions(world);
  const discussion = all.between(buyerId, sellerId, listingId) ?? all.prepare(buyerId, sellerId, listingId);
  const { actionPath, ...notice } = saleNotice(sale, step, discussion.id, world);
  all.post(discussion, actorId, { text: '', notice });
  return { actionPath, notice };
}

/**
 * Adds a notice to the conversation of both, and notifies the one who didn't take the step. Of a sale both are notified, as
 * the answer to who has paid can get lost.
 */
export function tellOfSale(sale: Sale, step: SaleStep, actorId: number, world: World) {
  const { buyerId, sellerId, listingId } = sale;
  const { actionPath, notice } = postNotice(sale, step, actorId, world);
  const listing = listings(world).find(listingId);
  for (const ownerId of [buyerId, sellerId]) {
    if (ownerId === actorId && step !== 'agreed') continue;
    notifications(world).tell({
      ownerId,
      type: 'shipping',
      text: `${notice.titleText}: “${listing?.title}”. ${bodyTextFor(notice, ownerId)}`,
      picture: listing?.pictures[0],
      listingId,
      actionPath,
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
