import { translate } from '@/config/texts/translate';
import type { GetShippingPostingInfoQuery } from '@/graphql/generated/post-flow';
import { offerPriceMessages as messages } from './offerPrice.messages';

type Terms = Partial<NonNullable<GetShippingPostingInfoQuery['fetchShippingPostingInfo']>> | null | undefined;

/** Why an item can't be sent for this price; nothing if it can. Without known bounds every price will do. */
export function errorTextForShippingOfferPrice(
  price: number | undefined,
  terms: Terms,
  checkMaximum: boolean,
): string | undefined {
  const { shippingSellerMinItemPrice: minimum, shippingSellerMaxItemPrice: maximum } = terms ?? {};
  if (!price || (minimum && price < Number(minimum))) {
    return translate(messages.belowMinimum) + (minimum ?? '');
  }
  if (checkMaximum && maximum && price > Number(maximum)) return translate(messages.aboveMaximum) + maximum;
  return undefined;
}

/** Local pickup's price: it may also be nothing. */
export const errorTextForLocalPickupOfferPrice = (price: number | undefined): string | undefined =>
  price === undefined || price < 0 ? translate(messages.empty) : undefined;
