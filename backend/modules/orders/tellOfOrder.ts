import type { World } from '../../world';
import { notifications } from '../inbox/notifications';
import { listings } from '../listings/listings';
import type { MerchantOrder } from './order';
import { NEWS, type OrderStep } from './saleNews';
import { payoutNews, titleOf } from './saleNotice';

/** Notifies the store and its buyer, each if `NEWS` has words for them. */
export function tellOfOrder(order: MerchantOrder, step: OrderStep, world: World) {
  const { id, buyerId, sellerId, listingId, claims } = order;
  const { buyer, store } = NEWS[step]({
    title: titleOf(order, world),
    buyersEmail: world.people.get(buyerId).email,
    reason: claims.at(-1)?.description ?? '',
    payout: payoutNews(sellerId, world),
  });
  const picture = listings(world).find(listingId)?.pictures[0];
  const tell = (ownerId: number, text: string | null, actionPath: string) => {
    if (text) notifications(world).tell({ ownerId, type: 'order', text, picture, listingId, actionPath });
  };
  tell(sellerId, store, `item/detail/${listingId}`);
  tell(buyerId, buyer, `orders/${id}/receipt`);
}
