import { randomUUID } from 'node:crypto';
import type { RequestContext } from '../../context';
import { notFound } from '../../errors';
import type { Answered } from '../../graphql/resolvers';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import { type World, worldState } from '../../world';
import type { Listing, Vehicle } from './listing';
import { listings } from './listings';
import { formatPrice } from './price';

/** What a car dealer takes at once, at a part of the price that its owner asks. */
const wants = ({ year, miles }: Vehicle) => year >= 2010 && miles < 150_000;
const SHARE = 0.75;

const amountFor = ({ price, vehicle }: Listing) =>
  vehicle && wants(vehicle) ? Math.round(price * SHARE) : undefined;

/** Ids of cars by the secret names of their offers: buyers who knew the amount would pay no more. */
const offers = worldState(() => new Map<string, number>(), 'instantOffers');

function nameOffer({ id }: Listing, world: World): string {
  const known = [...offers(world)].find(([, carId]) => carId === id)?.[0];
  const name = known ?? randomUUID();
  offers(world).set(name, id);
  return name;
}

export const describeInstantOffer = (
  listing: Listing,
  { world, origin }: RequestContext,
): Answered<'AutosInstantOffer'> =>
  amountFor(listing)
    ? {
        showModal: true,
        modalData: {
          buttons: [
            { type: 'Actionable', actionUrl: `${origin}/instant-offers/${nameOffer(listing, world)}` },
          ],
        },
      }
    : { showModal: false };

/** The page of the dealer who makes the offer. */
export function instantOfferPage(name: string, world: World): Response {
  const listing = listings(world).find(offers(world).get(name) ?? '');
  const amount = listing && amountFor(listing);
  if (!amount) throw notFound('There is no offer for this vehicle.');
  return page(
    `${formatPrice(amount)} for your car`,
    html`<p>${listing.title}</p>
      <p>Bring it within seven days, and take the money home.</p>`,
  );
}
