import { isCarsAndTrucks, isCategoryANonShippableCategory } from '@/config/categories/categoryRules';
import { liesIn } from '../categories/categoryTree';

const parcel = (
  id: string,
  imageTitle: string,
  weight: string,
  example: string,
  hazardousAllowed = false,
) => ({
  id,
  imageTitle,
  imageSubTitle: weight,
  imageDescription: example,
  hazardousAllowed,
});

const PARCELS = [
  parcel('small', 'Small', 'Up to 1 lb', 'Fits a paperback, a phone or a T-shirt.'),
  parcel('medium', 'Medium', 'Up to 5 lb', 'Fits a pair of shoes or a small lamp.'),
  parcel('large', 'Large', 'Up to 20 lb', 'Fits a coat, a kettle or a stack of books.'),
  parcel('ground', 'Ground', 'Up to 20 lb, by road only', 'For batteries and whatever may not fly.', true),
];

/** What a buyer pays for the way, in dollars. */
const PRICES: Readonly<Record<string, number>> = { small: 5, medium: 10, large: 18, ground: 20 };
export const priceOfParcel = (id: string | null | undefined) => PRICES[id ?? ''] ?? 10;

export const shippingTerms = (origin: string) => ({
  shippingSellerCommissionRate: 12.9,
  shippingSellerMinItemPrice: '5',
  shippingSellerMaxItemPrice: '500',
  shopNationwideDisabledItemLists: [],
  parcels: PARCELS.map((one) => ({ ...one, imageUrl: `${origin}/parcels/${one.id}.svg` })),
});

/** A parcel, the larger the more it takes. */
export function drawParcel(id: string) {
  const side = 20 + 8 * PARCELS.findIndex((one) => one.id === id);
  const left = (84 - side) / 2;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="84" height="48" viewBox="0 0 84 48"><rect x="${left}" y="${46 - side}" width="${side}" height="${side}" rx="2" fill="#d8b48a"/><path d="M${left} ${46 - side * 0.7}h${side}" stroke="#b58a5a" stroke-width="2"/></svg>`;
}

/** Categories too large for a parcel: furniture, bikes, guitars, keys, drums. */
const TOO_LARGE = ['2', '6.1', '9.1', '9.2', '9.3'];

export function canShip(categoryId: string) {
  const isTooLarge = TOO_LARGE.some((large) => liesIn(categoryId, large));
  const allowShipping = !isTooLarge && !isCategoryANonShippableCategory(categoryId);
  return {
    allowShipping,
    allowBuyNow: allowShipping,
    shippingEnabledByDefault: allowShipping,
    shippingDisabledReason: allowShipping
      ? null
      : {
          title: 'This can’t be shipped',
          body: isCarsAndTrucks(categoryId)
            ? 'Cars and trucks are pickup only.'
            : 'Items in this category are pickup only.',
        },
  };
}
