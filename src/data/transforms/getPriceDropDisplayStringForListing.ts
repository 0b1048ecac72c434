import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { isMerchantListing, type KnownListing } from './listingRules';
import { isUserSubPrimeDealer } from './sellerRules';

const hasListingPriceDropped = (price: string, originalPrice: string) =>
  Number(price) < Number(originalPrice);

/** What an item cost before its price fell. Stores show no former price, and some dealers show none at all. */
export function getPriceDropDisplayStringForListing(listing: KnownListing): string | undefined {
  const { price, originalPrice, owner } = listing ?? {};
  if (!price || !originalPrice || isMerchantListing(listing) || isUserSubPrimeDealer(owner)) return undefined;
  return hasListingPriceDropped(price, originalPrice)
    ? formatMoney(originalPrice, MoneyTrimType.NoDoubleZeros)
    : undefined;
}
