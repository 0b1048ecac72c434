import type { World } from '../../world';
import { discussions } from '../chat/discussions';
import { notifications } from '../inbox/notifications';
import { listings } from '../listings/listings';
import type { Sale } from './sale';
import { type SaleStep, saleNotice } from './saleNotice';

/** Stands in the conversation for both, and tells the one who didn't do it. */
export function tellOfSale(sale: Sale, step: SaleStep, actorId: number, world: World) {
  const { buyerId, sellerId, listingId } = sale;
  const all = discussions(world);
  const discussion = all.between(buyerId, sellerId, listingId) ?? all.prepare(buyerId, sellerId, listingId);
  const { actionPath, ...notice } = saleNotice(sale, step, discussion.id, world);
  all.post(discussion, actorId, { text: '', notice });
  const listing = listings(world).find(listingId);
  notifications(world).tell({
    ownerId: actorId === buyerId ? sellerId : buyerId,
    type: 'shipping',
    text: `${notice.titleText}: “${listing?.title}”. ${notice.bodyText}`,
    picture: listing?.pictures[0],
    listingId,
    actionPath,
  });
}
