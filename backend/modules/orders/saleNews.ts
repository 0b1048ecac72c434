import type { Sale } from './sale';

/** The steps of a sale between neighbours, from the first offer to the last word about a return. */
export type SaleStep =
  | 'offered'
  | 'canceled'
  | 'declined'
  | 'agreed'
  | 'sold'
  | 'unsent'
  | 'shipped'
  | 'delivered'
  | 'liked'
  | 'kept'
  | 'returnAsked'
  | 'returnAccepted'
  | 'returnDeclined'
  | 'returnUnanswered'
  | 'returnSent'
  | 'returnUnsent'
  | 'paidBack'
  | 'claimed'
  | 'unclaimed';

/** The steps of an order from a store. */
export type OrderStep =
  | 'ordered'
  | 'orderUnsent'
  | 'orderShipped'
  | 'orderDelivered'
  | 'refundAsked'
  | 'refundUnsettled'
  | 'orderClaimed'
  | 'claimDenied';

/** What the button in the conversation and a tap on the notification open. */
export type Page = 'offer' | 'inspection' | 'return' | 'receipt';

/** What one side hears of a step. Both read it in their conversation. */
export interface Heard {
  text: string;
  /** Told outside the conversation, too: in the app, by mail and on the phone. */
  isNotified: boolean;
  page: Page;
  /** Something to print. It comes by mail, whatever else does. */
  label?: { subject: string; text: string };
}

export interface SaleNews {
  titleText: string;
  icon: string;
  buyer: Heard;
  seller: Heard;
}

/** Stores and their buyers have no conversation: each is notified, or has just taken the step and hears nothing. */
export interface OrderNews {
  buyer: string | null;
  store: string | null;
}

interface SaleFacts extends Pick<Sale, 'refund'> {
  price: string;
  title: string;
  /** First names. */
  buyer: string;
  seller: string;
  /** What the seller hears of the money that is theirs now. */
  payout: string;
}

interface OrderFacts {
  title: string;
  buyersEmail: string;
  /** What the buyer has written. */
  reason: string;
  /** What the seller hears of the money that is theirs now. */
  payout: string;
}

const icon = (name: string) => `/shipping/chat_icons/${name}/${name}.png`;
const MONEY = icon('Shipment_Offer_Icon');
const YES = icon('Shipment_Accept_Icon');
const NO = icon('Shipment_Declined_Icon');
const LINDORA = icon('Shipment_Info_Icon');

/** For whoever has taken the step, or has nothing to do about it. */
const reads = (text: string, page: Page = 'offer'): Heard => ({ text, page, isNotified: false });
const hears = (text: string, page: Page = 'offer'): Heard => ({ text, page, isNotified: true });

const quoted = (text: string | undefined) => (text ? `: “${text}”` : '.');

type News = Readonly<
  Record<SaleStep, (sale: SaleFacts) => SaleNews> & Record<OrderStep, (order: OrderFacts) => OrderNews>
>;

/** Who hears of which step, and in which words. */
export const NEWS: News = {
  offered: ({ price, buyer }) => ({
    titleText: `Offer of ${price}`,
    icon: MONEY,
    buyer: reads('You would like to have it shipped.'),
    seller: hears(`${buyer} would like to have it shipped.`),
  }),
  canceled: ({ price, buyer }) => ({
    titleText: 'Offer canceled',
    icon: NO,
    buyer: reads(`You no longer offer ${price}.`),
    seller: hears(`${buyer} no longer offers ${price}.`),
  }),
  declined: ({ price, seller }) => ({
    titleText: 'Offer declined',
    icon: NO,
    buyer: hears(`${seller} doesn’t sell for ${price}.`),
    seller: reads(`You don’t sell for ${price}.`),
  }),
  // Both hear of it, as the answer to who has paid can get lost.
  agreed: ({ price, title, buyer, seller }) => ({
    titleText: `Sold for ${price}`,
    icon: YES,
    buyer: hears(`You have paid, and ${seller} sends it within three days.`),
    seller: {
      ...hears(`${buyer} has paid. Please send it within three days.`),
      label: {
        subject: 'Your shipping label',
        text: `Print it, put it on the parcel with ${title}, and bring it to the post office within three days.`,
      },
    },
  }),
  sold: ({ buyer }) => ({
    titleText: 'No longer for sale',
    icon: NO,
    buyer: hears('Your offer is closed, and you haven’t been charged.'),
    seller: reads(`${buyer}’s offer is closed.`),
  }),
  unsent: ({ buyer }) => ({
    titleText: 'Sale canceled',
    icon: NO,
    buyer: hears('It wasn’t sent in time, so you have your money back.'),
    seller: hears(
      `You haven’t sent it in time, so ${buyer} has the money back. Please don’t send it any more. It’s among your archived items now.`,
    ),
  }),
  shipped: ({ buyer }) => ({
    titleText: 'On its way',
    icon: YES,
    buyer: hears('The parcel service has it. You get it in a few days.'),
    seller: reads(`The parcel service has it. ${buyer} gets it in a few days.`),
  }),
  delivered: ({ buyer }) => ({
    titleText: 'Delivered',
    icon: YES,
    buyer: hears('You have two days to look at it.', 'inspection'),
    seller: reads(`${buyer} has two days to look at it.`),
  }),
  liked: ({ buyer, seller, payout }) => ({
    titleText: 'All is well',
    icon: YES,
    buyer: reads(`You like it, and ${seller} gets the money.`),
    seller: hears(`${buyer} likes it. ${payout}`),
  }),
  kept: ({ seller, payout }) => ({
    titleText: 'All is well',
    icon: YES,
    buyer: reads(`The time to return it is over, and ${seller} gets the money.`),
    seller: hears(`It can’t be returned any more. ${payout}`),
  }),
  returnAsked: ({ buyer, seller, refund }) => ({
    titleText: 'Refund requested',
    icon: MONEY,
    buyer: reads(`${seller} has three days to answer.`, 'return'),
    seller: hears(
      `${buyer} would like to return it${quoted(refund?.reason)} Please answer within three days.`,
      'return',
    ),
  }),
  returnAccepted: ({ title, buyer, seller }) => ({
    titleText: 'Refund accepted',
    icon: YES,
    buyer: {
      ...hears(`${seller} takes it back. Send it within five days, the label is in your mail.`, 'return'),
      label: {
        subject: 'Your return label',
        text: `Print it, put it on the parcel with ${title}, and bring it to the post office within five days.`,
      },
    },
    seller: reads(`${buyer} has five days to send it back.`, 'return'),
  }),
  returnDeclined: ({ buyer, seller, refund }) => ({
    titleText: 'Refund declined',
    icon: NO,
    buyer: hears(
      `${seller} doesn’t take it back${quoted(refund?.answerReason)} You can ask Lindora for help within five days.`,
      'return',
    ),
    seller: reads(`${buyer} can ask Lindora for help within five days.`, 'return'),
  }),
  returnUnanswered: ({ buyer, seller }) => ({
    titleText: 'No answer',
    icon: LINDORA,
    buyer: hears(
      `${seller} hasn’t answered your refund request. You can ask Lindora for help within five days.`,
      'return',
    ),
    seller: hears(
      `You haven’t answered the refund request in time. ${buyer} can ask Lindora for help within five days.`,
      'return',
    ),
  }),
  returnSent: ({ seller }) => ({
    titleText: 'On its way back',
    icon: YES,
    buyer: reads(`You get your money once ${seller} has it.`, 'return'),
    seller: hears('You get it in a few days.', 'return'),
  }),
  returnUnsent: ({ buyer, seller, payout }) => ({
    titleText: 'Not sent back',
    icon: NO,
    buyer: hears(`The five days to send it back are over, and ${seller} gets the money.`, 'return'),
    seller: hears(`${buyer} hasn’t sent it back in time. ${payout}`, 'return'),
  }),
  paidBack: ({ buyer, seller }) => ({
    titleText: 'Money paid back',
    icon: MONEY,
    buyer: hears(`It is back with ${seller}, and you have your money back.`, 'receipt'),
    seller: hears(`It is back with you, and ${buyer} has the money back.`, 'receipt'),
  }),
  claimed: ({ buyer }) => ({
    titleText: 'Lindora decides',
    icon: LINDORA,
    buyer: reads('You hear from us within a few days.', 'return'),
    seller: hears(`${buyer} has asked Lindora for help. The money waits until we have decided.`, 'return'),
  }),
  unclaimed: ({ buyer, seller, payout }) => ({
    titleText: 'Refund request closed',
    icon: NO,
    buyer: hears(`You haven’t asked Lindora for help in time, and ${seller} gets the money.`, 'return'),
    seller: hears(`${buyer} hasn’t asked Lindora for help. ${payout}`, 'return'),
  }),

  // Both hear of it, as the answer to who has paid can get lost.
  ordered: ({ title }) => ({
    buyer: `You’ve ordered ${title}, and the store sends it in a few days.`,
    store: `${title} has been ordered. Please send it within three days.`,
  }),
  orderUnsent: ({ title }) => ({
    buyer: `${title} wasn’t sent in time, so you have your money back.`,
    store: `You haven’t sent ${title} in time, so the buyer has the money back. Please don’t send it any more. It’s among your archived items now.`,
  }),
  orderShipped: ({ title }) => ({ buyer: `${title} is on its way to you.`, store: null }),
  orderDelivered: ({ title, payout }) => ({
    buyer: `${title} has arrived.`,
    store: `${title} has arrived. ${payout}`,
  }),
  refundAsked: ({ title, buyersEmail, reason }) => ({
    buyer: null,
    store: `The buyer of ${title} would like a refund: “${reason}” Please answer ${buyersEmail} within three days.`,
  }),
  refundUnsettled: ({ title }) => ({
    buyer: `Have you and the store settled your refund for ${title}? If not, you can ask Lindora for help now.`,
    store: null,
  }),
  orderClaimed: ({ title, reason }) => ({
    buyer: null,
    store: `The buyer of ${title} has asked Lindora for help: “${reason}” We’ll write to you.`,
  }),
  claimDenied: ({ title }) => ({
    buyer: `We couldn’t agree to your claim for ${title}. We’ve written to you why.`,
    store: `We’ve decided about ${title}: you keep the money.`,
  }),
};
