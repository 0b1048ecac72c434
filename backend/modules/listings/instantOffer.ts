import { notFound } from '../../errors';
import type { Answered } from '../../graphql/resolvers';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import type { Listing, Vehicle } from './listing';
import { formatPrice } from './price';

/** What a car dealer takes at once, at a part of the price that its owner asks. */
const wants = ({ year, miles }: Vehicle) => year >= 2010 && miles < 150_000;
const SHARE = 0.75;

const amountFor = ({ price, vehicle }: Listing) =>
  vehicle && wants(vehicle) ? Math.round(price * SHARE) : undefined;

export const describeInstantOffer = (listing: Listing, origin: string): Answered<'AutosInstantOffer'> =>
  amountFor(listing)
    ? {
        showModal: true,
        modalData: {
          buttons: [{ type: 'Actionable', actionUrl: `${origin}/instant-offers/${listing.listingId}` }],
        },
      }
    : { showModal: false };

/** The page of the dealer who makes the offer. */
export function instantOfferPage(listing: Listing | undefined): Response {
  const amount = listing && amountFor(listing);
  if (!amount) throw notFound('There is no offer for this vehicle.');
  return page(
    `${formatPrice(amount)} for your car`,
    html`<p>${listing.title}</p>
      <p>Bring it within seven days, and take the money home.</p>`,
  );
}
