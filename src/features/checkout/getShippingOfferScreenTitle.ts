import { translate } from '@/config/texts/translate';
import { ShippingOfferType } from '@/navigation/routes/shipping';
import { shippingOfferMessages as messages } from './shippingOffer.messages';

export const getShippingOfferScreenTitle = (type?: ShippingOfferType): string =>
  translate(
    type === ShippingOfferType.BuyNow || type === ShippingOfferType.Merchant
      ? messages.buyNow
      : messages.makeOffer,
  );
