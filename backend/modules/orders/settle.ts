import type { World } from '../../world';
import { listings } from '../listings/listings';
import { payments } from '../payments/payments';
import { isOpen, type Sale } from './sale';
import { sales } from './sales';
import { tellOfSale } from './tellOfSale';

/** Closes what others have offered for something that is sold, and tells them. */
export function closeOffers({ listingId }: Pick<Sale, 'listingId'>, world: World) {
  const all = sales(world);
  for (const offer of all.openOffers(listingId)) {
    tellOfSale(all.change(offer, { state: 'SELLER_REJECTED_OFFER' }), 'sold', world);
  }
}

/** Ends all offers from and to somebody who leaves: nobody is left waiting for an answer, or with a card that is promised. */
export function endOffersOf(userId: number, world: World) {
  const all = sales(world);
  for (const offer of all.of(userId).filter(isOpen)) {
    if (offer.sellerId === userId) closeOffers(offer, world);
    else tellOfSale(all.change(offer, { state: 'BUYER_CANCELED_OFFER' }), 'canceled', world);
  }
}

/** Buyer and seller agree: the item is sold and paid for, and whoever else has offered for it hears so. */
export function agree(offer: Sale, world: World): Sale {
  const { listingId, buyerId, sellerId, price, shipping } = offer;
  const all = sales(world);
  const listing = listings(world).find(listingId);
  if (listing) listings(world).change(listing, { state: 'SOLD', edited: listing.edited });
  const payment = payments(world).record({
    buyerId,
    sellerId,
    itemId: listing?.id ?? 0,
    price,
    shipping,
    isPending: true,
  });
  const sale = all.change(offer, {
    state: 'SELLER_ACCEPTED_OFFER',
    accepted: world.clock.now(),
    paymentId: payment.uuid,
  });
  tellOfSale(sale, 'agreed', world);
  closeOffers(offer, world);
  return sale;
}
