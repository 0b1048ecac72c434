import type { MakeOfferInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { refusal } from '../../errors';
import { isForSale, type Listing } from '../listings/listing';
import { formatPrice, HIGHEST_PRICE } from '../listings/price';
import { shipsToViewer, viewedFrom } from '../listings/viewedListing';
import { findZipcode } from '../location/geocoder';
import { findListing, notForSale, writeFirst } from './conversation';

/** The offer stands in the conversation, so that the seller is told like of any message. */
export function makeOffer({ itemId, offerPrice }: MakeOfferInput, context: RequestContext) {
  const listing = findListing(itemId, context);
  if (!isForSale(listing)) throw notForSale();
  if (offerPrice < 0) throw refusal(TOO_LOW);
  const isInCents = Math.round(offerPrice * 100) / 100 === offerPrice;
  if (offerPrice > HIGHEST_PRICE || !isInCents) throw refusal(NO_PRICE);
  if (!takesOffers(listing, context)) throw refusal(NO_OFFERS);
  // Offers of nothing read "$0": "Free" is what a seller calls it.
  const amount = offerPrice === 0 ? '$0' : formatPrice(offerPrice);
  writeFirst({ listingId: listing.listingId, text: `I’d like to offer ${amount} for this.` }, context);
  return true;
}

/** Offers aren't for dealers, who talk about the price, nor for firm prices that can be paid at once. */
function takesOffers(listing: Listing, context: RequestContext) {
  const { kind } = context.world.people.find(listing.sellerId) ?? {};
  if (kind === 'dealer' || kind === 'buyHerePayHereDealer') return false;
  const buyer = findZipcode(context.requireUser().zipcode);
  const isStore = kind === 'business';
  const isPaidAtOnce = isStore || (listing.parcel?.buyItNow && shipsToViewer(viewedFrom(listing, buyer)));
  const isMetFor = listing.shippingPrice === undefined;
  return !(listing.isFirm && isPaidAtOnce && !isMetFor);
}

const TOO_LOW = {
  code: 'OFFER_TOO_LOW',
  title: 'Check your offer',
  message: 'An offer can’t be below zero.',
};

const NO_PRICE = {
  code: 'OFFER_PRICE',
  title: 'Check your offer',
  message: `Offers are in dollars and cents, up to ${formatPrice(HIGHEST_PRICE)}.`,
};

const NO_OFFERS = {
  code: 'NO_OFFERS',
  title: 'No offers, please',
  message: 'The seller doesn’t take offers for this item.',
};
