import type { RequestContext } from '../../context';
import type { Answered } from '../../graphql/resolvers';
import { discussions } from '../chat/discussions';
import { isForSale } from '../listings/listing';
import { plainPrice } from '../listings/price';
import { shipsToViewer, type ViewedListing } from '../listings/viewedListing';
import { paymentMethods } from '../payments/paymentMethods';
import { feesFor } from '../payments/payments';
import { WINDOWS } from './deadlines';
import { isAgreed, isOpen, type Sale } from './sale';
import { sales } from './sales';
import { daysAfter, writeTime } from './times';

/** A sale as one of its sides sees it: neither reads where the other lives or how they pay. */
export function describeSale(sale: Sale, context: RequestContext): Answered<'ShippingTransaction'> {
  const { world } = context;
  const isBuyer = context.requireOneOf(sale.buyerId, sale.sellerId).id === sale.buyerId;
  return {
    transactionId: sale.id,
    transactionState: sale.state,
    buyerAddress: isBuyer ? sale.buyerAddress : null,
    sellerAddress: isBuyer
      ? null
      : (sale.sellerAddress ?? sales(world).lastAddressOf(sale.sellerId, 'seller')),
    buyerOfferPrice: plainPrice(sale.price),
    offerSummary: !isBuyer && (isOpen(sale) || isAgreed(sale)) ? earnings(sale) : costs(sale),
    availableBuyerDiscounts: [],
    buyerPaymentMethod: isBuyer ? paymentMethods(world).find(sale.buyerId, sale.paymentMethodId ?? '') : null,
    chatThreadId: discussions(world).between(sale.buyerId, sale.sellerId, sale.listingId)?.id,
    canSendPhotos: true,
  };
}

const amount = (name: string, dollars: number) => ({ name, value: plainPrice(dollars) });

const costs = ({ price, shipping }: Sale) => ({
  offerPrice: amount('Item', price),
  adjustments: [amount('Shipping', shipping)],
  totalAmount: amount('Total', price + shipping),
});

/** Sellers decide by what is left for them; the parcel is the buyer's to pay. */
function earnings({ price }: Sale) {
  const fees = feesFor(price);
  return {
    offerPrice: amount('Item', price),
    adjustments: [amount('Service fee', -fees)],
    totalAmount: amount('You get', price - fees),
  };
}

/** What a conversation offers its buyer, and until when its seller has to send the parcel. */
export function describeShipping(
  listing: ViewedListing,
  buyerId: number,
  { world }: Pick<RequestContext, 'world'>,
): Answered<'ShippingContext'> | null {
  const { listingId, sellerId, shippingPrice, parcel } = listing;
  if (shippingPrice === undefined) return null;
  const isStore = world.people.get(sellerId).kind === 'business';
  const sale = sales(world).latestOf(buyerId, listingId);
  const isWaiting = sale && isAgreed(sale) && !sale.shipped;
  return {
    canShipToBuyer: isForSale(listing) && shipsToViewer(listing) && !(sale && isOpen(sale)),
    buyNowEnabled: isStore || (parcel?.buyItNow ?? false),
    shippingCost: plainPrice(shippingPrice),
    shippingDeadline: isWaiting ? writeTime(daysAfter(sale.accepted ?? 0, WINDOWS.sending)) : undefined,
  };
}
