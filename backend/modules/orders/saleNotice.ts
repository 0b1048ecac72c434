import type { World } from '../../world';
import type { Notice } from '../chat/discussion';
import { formatPrice } from '../listings/price';
import type { Sale } from './sale';

const icon = (name: string) => `/shipping/chat_icons/${name}/${name}.png`;
const OFFER = icon('Shipment_Offer_Icon');
const ACCEPTED = icon('Shipment_Accept_Icon');
const DECLINED = icon('Shipment_Declined_Icon');

export type SaleStep =
  'offered' | 'canceled' | 'declined' | 'agreed' | 'soldToOther' | 'shipped' | 'delivered';

type News = Pick<Notice, 'titleText' | 'bodyText' | 'icon'>;

const describe: Record<SaleStep, (price: string, buyer: string, seller: string) => News> = {
  offered: (price, buyer) => ({
    titleText: `Offer of ${price}`,
    bodyText: `${buyer} would like to have it shipped.`,
    icon: OFFER,
  }),
  canceled: (price, buyer) => ({
    titleText: 'Offer canceled',
    bodyText: `${buyer} no longer offers ${price}.`,
    icon: DECLINED,
  }),
  declined: (price, _, seller) => ({
    titleText: 'Offer declined',
    bodyText: `${seller} doesn’t sell for ${price}.`,
    icon: DECLINED,
  }),
  agreed: (price, buyer, seller) => ({
    titleText: `Sold for ${price}`,
    bodyText: `${buyer} has paid, and ${seller} sends it within three days.`,
    icon: ACCEPTED,
  }),
  soldToOther: () => ({
    titleText: 'Sold to somebody else',
    bodyText: 'The offer is closed, and nothing has been charged.',
    icon: DECLINED,
  }),
  shipped: (_, buyer) => ({
    titleText: 'On its way',
    bodyText: `The parcel service has it. ${buyer} gets it in a few days.`,
    icon: ACCEPTED,
  }),
  delivered: (_, buyer) => ({
    titleText: 'Delivered',
    bodyText: `${buyer} has two days to look at it.`,
    icon: ACCEPTED,
  }),
};

/** Where both sides look at the offer. */
const offerPath = ({ listingId, buyerId }: Sale, discussionId: string) =>
  `shipping/view_offer/listing/${listingId}/discussion/${discussionId}/buyer/${buyerId}`;

/** What the marketplace says of a step in the conversation of buyer and seller. */
export function saleNotice(sale: Sale, step: SaleStep, discussionId: string, { people }: World) {
  const nameOf = (userId: number) => people.get(userId).name.split(' ')[0] ?? '';
  const actionPath = offerPath(sale, discussionId);
  return {
    ...describe[step](formatPrice(sale.price), nameOf(sale.buyerId), nameOf(sale.sellerId)),
    actions: [{ actionText: 'View offer', actionPath }],
    actionPath,
  };
}
