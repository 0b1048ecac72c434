import type { Person } from '../../people/person';

export const HIGHEST_PRICE = 10_000_000;

/** "$1,250", "$19.50", "Free". */
export function formatPrice(dollars: number) {
  if (dollars === 0) return 'Free';
  return dollars.toLocaleString('en-US', {
    style: 'currency',
    currency: 'USD',
    minimumFractionDigits: Number.isInteger(dollars) ? 0 : 2,
  });
}

/** Prices are hidden by dealers who lend the money themselves: they name them on the phone. */
export const hidesPrice = (seller: Person | undefined) => seller?.kind === 'buyHerePayHereDealer';

export const askingPrice = (dollars: number, seller: Person | undefined) =>
  hidesPrice(seller) ? 'Call for price' : formatPrice(dollars);

/** The wire form: a plain decimal number as text. */
export const plainPrice = (dollars: number) =>
  Number.isInteger(dollars) ? String(dollars) : dollars.toFixed(2);
