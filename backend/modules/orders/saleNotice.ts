import type { World } from '../../world';
import type { Notice } from '../chat/discussion';
import { formatPrice } from '../listings/price';
import type { Sale } from './sale';

const icon = (name: string) => `/shipping/chat_icons/${name}/${name}.png`;
const OFFER = icon('Shipment_Offer_Icon');
const ACCEPTED = icon('Shipment_Accept_Icon');
const DECLINED = icon('Shipment_Declined_Icon');

export type SaleStep =
  'offered' | 'canceled' | 'declined' | 'agreed' | 'sold' | 'unsent' | 'shipped' | 'delivered';

interface News extends Pick<Notice, 'titleText' | 'icon'> {
  toBuyer: string;
  toSeller: string;
}

const describe: Record<SaleStep, (price: string, buyer: string, seller: string) => News> = {
  offered: (price, buyer) => ({
    titleText: `Offer of ${price}`,
    toBuyer: 'You would like to have it shipped.',
    toSeller: `${buyer} would like to have it shipped.`,
    icon: OFFER,
  }),
  canceled: (price, buyer) => ({
    titleText: 'Offer canceled',
    toBuyer: `You no longer offer ${price}.`,
    toSeller: `${buyer} no longer offers ${price}.`,
    icon: DECLINED,
  }),
  declined: (price, _, seller) => ({
    titleText: 'Offer declined',
    toBuyer: `${seller} doesn’t sell for ${price}.`,
    toSeller: `You don’t sell for ${price}.`,
    icon: DECLINED,
  }),
  agreed: (price, buyer, seller) => ({
    titleText: `Sold for ${price}`,
    toBuyer: `You have paid, and ${seller} sends it within three days.`,
    toSeller: `${buyer} has paid. Please send it within three days.`,
    icon: ACCEPTED,
  }),
  sold: (_, buyer) => ({
    titleText: 'No longer for sale',
    toBuyer: 'Your offer is closed, and you haven’t been charged.',
    toSeller: `${buyer}’s offer is closed.`,
    icon: DECLINED,
  }),
  unsent: (_, buyer) => ({
    titleText: 'Sale canceled',
    toBuyer: 'It wasn’t sent in time, so you have your money back.',
    toSeller: `You haven’t sent it in time, so ${buyer} has the money back.`,
    icon: DECLINED,
  }),
  shipped: (_, buyer) => ({
    titleText: 'On its way',
    toBuyer: 'The parcel service has it. You get it in a few days.',
    toSeller: `The parcel service has it. ${buyer} gets it in a few days.`,
    icon: ACCEPTED,
  }),
  delivered: (_, buyer) => ({
    titleText: 'Delivered',
    toBuyer: 'You have two days to look at it.',
    toSeller: `${buyer} has two days to look at it.`,
    icon: ACCEPTED,
  }),
};

export const OFFER_PATH = 'shipping/view_offer/';

/** Where both sides look at the latest offer. */
const offerPath = ({ listingId, buyerId }: Sale, discussionId: string) =>
  `${OFFER_PATH}listing/${listingId}/discussion/${discussionId}/buyer/${buyerId}`;

/** Where one side reads what it can do about the parcel. */
export const returnPath = ({ id }: Sale, side: 'buyer' | 'seller') => `shipping/returns/${id}/${side}`;

/** What the marketplace says of a step in the conversation of buyer and seller. */
export function saleNotice(sale: Sale, step: SaleStep, discussionId: string, { people }: World) {
  const nameOf = (userId: number) => people.get(userId).name.split(' ')[0] ?? '';
  const actionPath = offerPath(sale, discussionId);
  const { toBuyer, toSeller, ...news } = describe[step](
    formatPrice(sale.price),
    nameOf(sale.buyerId),
    nameOf(sale.sellerId),
  );
  return {
    ...news,
    bodyText: { [sale.buyerId]: toBuyer, [sale.sellerId]: toSeller },
    actions:
      step === 'delivered'
        ? [
            { actionText: 'Check your item', actionPath: returnPath(sale, 'buyer'), readerId: sale.buyerId },
            { actionText: 'View offer', actionPath, readerId: sale.sellerId },
          ]
        : [{ actionText: 'View offer', actionPath }],
    actionPath,
  };
}
