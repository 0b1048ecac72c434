import { translate } from '@/config/texts/translate';
import { shippingOfferMessages as messages } from './shippingOffer.messages';

/** How somebody buys a shipped item. */
export enum ShippingOfferType {
  /** Offers a price. */
  Default = 'default',
  /** Pays the price asked for. */
  BuyNow = 'buyNow',
  /** Orders from a merchant. */
  Merchant = 'merchant',
}

export const getShippingOfferScreenTitle = (type?: ShippingOfferType): string =>
  translate(
    type === ShippingOfferType.BuyNow || type === ShippingOfferType.Merchant
      ? messages.buyNow
      : messages.makeOffer,
  );
