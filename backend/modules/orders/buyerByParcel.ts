import type { World } from '../../world';
import { merchantOrders } from './merchantOrders';
import { sales } from './sales';

/** Who bought it, where that needn't be asked: the item was sent, and paid for here. */
export const buyerByParcel = (listingId: string, world: World): number | undefined =>
  sales(world).agreed(listingId)?.buyerId ?? merchantOrders(world).placed(listingId)?.buyerId;
