import { SelfDeactivateDocument } from '@/graphql/generated/account-closing';
import { GetChatDiscussionDocument, PostFirstMessageDocument } from '@/graphql/generated/chat';
import { GetListingDetailByListingIdDocument } from '@/graphql/generated/listing-detail';
import { ArchiveListingDocument, MarkListingSoldDocument } from '@/graphql/generated/my-listings';
import { PAYMENT_HISTORY } from '@/graphql/generated/payments';
import { MAKE_PICKUP_OFFER } from '@/graphql/generated/pickup';
import {
  BUYER_CLOSE_REFUND,
  BUYER_REQUEST_REFUND,
  GET_BUYER_RETURN_VIEW,
  GET_SELLER_RETURN_VIEW,
  SELLER_ACCEPT_REFUND,
  SELLER_DECLINE_REFUND,
} from '@/graphql/generated/refunds';
import {
  SELLER_ACCEPT_SHIPPING_OFFER,
  SELLER_DECLINE_SHIPPING_OFFER,
  UPDATE_SHIPPING_OFFER_PRICE,
  UPDATE_SHIPPING_TRANSACTION_BUYER_ADDRESS,
  UPDATE_SHIPPING_TRANSACTION_PAYMENT_METHOD,
} from '@/graphql/generated/shipping-changes';
import {
  CreateShippingTransactionDocument,
  ShippingTransactionDocument,
  UpdateShippingTransactionBuyerCancelOfferDocument,
  UpdateShippingTransactionBuyerMakeOfferDocument,
} from '@/graphql/generated/shipping-transaction';
import { TestBackend } from '../../testing/testBackend';
import { notifications } from '../inbox/notifications';
import { listings } from '../listings/listings';
import { paymentMethods } from '../payments/paymentMethods';
import { payments } from '../payments/payments';
import { blocks } from '../relations/relations';
import { sales } from './sales';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const CHESS = 'Wooden chess set, complete';
const TEAPOT = 'Red enamel teapot';
const BUYER = 101;
const SELLER = 105;

function find(title: string) {
  const listing = listings(backend.world)
    .all()
    .find((one) => one.title === title);
  if (!listing) throw new Error(`Nobody sells "${title}"`);
  return listing;
}

const codeOf = ({ errors }: { errors?: { extensions?: Record<string, unknown> }[] }) =>
  errors?.[0]?.extensions?.code;

async function open(title: string, offerPrice?: string, as = 'buyer') {
  const variables = { buyerId: 1, listingId: find(title).listingId, offerPrice };
  const answer = await backend.ask(CreateShippingTransactionDocument, variables, { as });
  const sale = answer.data?.createShippingTransaction;
  if (!sale) throw new Error(JSON.stringify(answer.errors));
  return sale;
}

const send = (transactionId: string, as = 'buyer') =>
  backend.ask(UpdateShippingTransactionBuyerMakeOfferDocument, { transactionId }, { as });

const accept = (transactionId: string, as = 'seller') =>
  backend.ask(SELLER_ACCEPT_SHIPPING_OFFER, { transactionId, sellerPhoneNumber: '2175550105' }, { as });

const movePost = () => backend.send('POST', '/dev/api/act', { id: 'move-parcel' });

const stateOf = (id: string) => sales(backend.world).find(id)?.state;
const paidFor = (title: string) =>
  payments(backend.world)
    .of(BUYER)
    .filter(({ itemId }) => itemId === find(title).id);

it('keeps what a buyer has chosen, and shows each side its own address only', async () => {
  const first = await open(CHESS, '20');
  expect(first).toMatchObject({
    transactionState: null,
    offerSummary: { totalAmount: { value: '28' } },
    buyerAddress: { zip: '62704' },
    buyerPaymentMethod: { type: 'card' },
  });
  const address = { name: 'Maya', street1: '1 Elm St', city: 'Peoria', state: 'il', zip: '61602' };
  const { transactionId } = first;
  await backend.ask(
    UPDATE_SHIPPING_TRANSACTION_BUYER_ADDRESS,
    { transactionId, ...address },
    { as: 'buyer' },
  );
  const again = await open(CHESS, '25');
  expect(again).toMatchObject({ buyerOfferPrice: '25', buyerAddress: { state: 'IL', zip: '61602' } });
  expect((await open(CHESS, '20')).transactionId).toBe(transactionId);

  const question = { buyerId: BUYER, listingId: find(CHESS).listingId };
  const early = await backend.ask(ShippingTransactionDocument, question, { as: 'seller' });
  expect(early.data).toEqual({ getShippingTransaction: null });
  await send(again.transactionId);
  const { data } = await backend.ask(ShippingTransactionDocument, question, { as: 'seller' });
  expect(data?.getShippingTransaction).toMatchObject({
    transactionState: 'BUYER_MADE_OFFER',
    buyerAddress: null,
    buyerPaymentMethod: null,
    sellerAddress: { name: 'Olivia Reed' },
    offerSummary: { adjustments: [{ name: 'Service fee', value: '-3.23' }], totalAmount: { value: '21.77' } },
  });
  const own = await backend.ask(ShippingTransactionDocument, question, { as: 'buyer' });
  expect(own.data?.getShippingTransaction).toMatchObject({
    buyerAddress: { zip: '61602' },
    sellerAddress: null,
  });
  const price = { transactionId: again.transactionId, offerPrice: 6 };
  expect(codeOf(await backend.ask(UPDATE_SHIPPING_OFFER_PRICE, price, { as: 'buyer' }))).toBe('OFFER_SENT');
  expect(codeOf(await backend.ask(UPDATE_SHIPPING_OFFER_PRICE, price, { as: 'member' }))).toBe(403);

  // The offer that was begun first, but sent last.
  await send(transactionId);
  const latest = await backend.ask(ShippingTransactionDocument, question, { as: 'seller' });
  expect(latest.data?.getShippingTransaction?.transactionId).toBe(transactionId);
});

it('pays with what the buyer has chosen, also when they come back', async () => {
  const { transactionId, buyerPaymentMethod } = await open(CHESS, '20');
  const other = paymentMethods(backend.world)
    .of(BUYER)
    .find(({ uuid }) => uuid !== buyerPaymentMethod?.uuid);
  const choice = { transactionId, paymentMethodUUID: other?.uuid ?? '' };
  await backend.ask(UPDATE_SHIPPING_TRANSACTION_PAYMENT_METHOD, choice, { as: 'buyer' });
  expect((await open(CHESS, '20')).buyerPaymentMethod).toMatchObject({ uuid: other?.uuid });
});

it('leaves every offer to the seller, also one of the price asked for', async () => {
  const { transactionId } = await open(TEAPOT, '18');
  const { data } = await send(transactionId);
  expect(data?.updateShippingTransactionBuyerMakeOffer?.transactionState).toBe('BUYER_MADE_OFFER');
  expect(find(TEAPOT).state).toBe('LISTED');
  expect(paidFor(TEAPOT)).toHaveLength(0);
});

it('sells at once only what its seller sells so, and nothing of a store', async () => {
  const refused = async (title: string, offerPrice?: string) => {
    const { listingId } = find(title);
    const variables = { buyerId: 1, listingId, offerPrice };
    return codeOf(await backend.ask(CreateShippingTransactionDocument, variables, { as: 'buyer' }));
  };
  expect(await refused(CHESS)).toBe('NOT_SOLD_AT_ONCE');
  expect(await refused('Alarm clock with two bells', '20')).toBe('STORE');
  expect(await refused(TEAPOT, '')).toBe('OFFER_PRICE');

  const { transactionId } = await open(TEAPOT);
  listings(backend.world).change(find(TEAPOT), { parcel: undefined });
  expect(codeOf(await send(transactionId))).toBe('NOT_SOLD_AT_ONCE');
  expect(paidFor(TEAPOT)).toHaveLength(0);
});

async function noticesOf(title: string, as: string) {
  const input = { listingId: find(title).listingId };
  const { data } = await backend.ask(GetChatDiscussionDocument, { input }, { as });
  return data?.chatDiscussion?.discussion?.messages?.flatMap(
    ({ metadata }) => metadata?.systemMessageContext ?? [],
  );
}

it('tells each side in its own words, and opens only the latest offer', async () => {
  const notices = (as: string) => noticesOf(CHESS, as);
  const first = await open(CHESS, '20');
  await send(first.transactionId);
  // The same offer again is no second one.
  expect((await open(CHESS, '20')).transactionState).toBe('BUYER_MADE_OFFER');
  await send((await open(CHESS, '25')).transactionId);
  expect(stateOf(first.transactionId)).toBe('BUYER_CANCELED_OFFER');
  const [latest, earlier, ...others] = (await notices('buyer')) ?? [];
  expect(latest).toMatchObject({ titleText: 'Offer of $25', bodyText: 'You would like to have it shipped.' });
  expect([latest?.actions?.length, earlier?.actions?.length, others.length]).toEqual([1, 0, 0]);
  expect((await notices('seller'))?.[0]?.bodyText).toBe('Maya would like to have it shipped.');
});

it('sends no offer to a seller who has blocked the buyer', async () => {
  const { transactionId } = await open(CHESS, '20');
  blocks(backend.world).add(SELLER, BUYER);
  expect(codeOf(await send(transactionId))).toBe(403);
  expect(stateOf(transactionId)).toBeUndefined();
});

it.each([
  ['to a seller who has left', 'seller', 'pay', 410],
  ['from a buyer who has left', 'buyer', 'accept', 410],
  ['to a seller whom the buyer has blocked since', undefined, 'accept', 403],
])('takes no money %s', async (_, leaving, step, code) => {
  const title = step === 'pay' ? TEAPOT : CHESS;
  const { transactionId } = await open(title, step === 'pay' ? undefined : '20');
  if (step === 'accept') await send(transactionId);
  if (leaving) backend.world.people.named(leaving).state = 'deleted';
  else blocks(backend.world).add(BUYER, SELLER);
  expect(codeOf(await (step === 'pay' ? send(transactionId) : accept(transactionId)))).toBe(code);
  expect(paidFor(title)).toHaveLength(0);
});

it.each([
  ['buyer', 'BUYER_CANCELED_OFFER'],
  ['seller', 'SELLER_REJECTED_OFFER'],
])('ends an offer with the account of its %s', async (as, state) => {
  const { transactionId } = await open(CHESS, '20');
  await send(transactionId);
  await backend.ask(SelfDeactivateDocument, { data: {} }, { as });
  expect(stateOf(transactionId)).toBe(state);
});

it('lets whom the seller has blocked since they made an offer open and cancel it', async () => {
  const { transactionId } = await open(CHESS, '20');
  await send(transactionId);
  blocks(backend.world).add(SELLER, BUYER);
  const item = { listingId: find(CHESS).listingId, isLoggedIn: true };
  const see = (variables = item) =>
    backend.ask(GetListingDetailByListingIdDocument, variables, { as: 'buyer' });
  expect((await see()).data?.listing?.title).toBe(CHESS);
  expect(codeOf(await see({ ...item, listingId: find(TEAPOT).listingId }))).toBe(404);
  await backend.ask(UpdateShippingTransactionBuyerCancelOfferDocument, { transactionId }, { as: 'buyer' });
  expect(stateOf(transactionId)).toBe('BUYER_CANCELED_OFFER');
});

interface Item {
  listingId: string;
}

it.each([
  ['sold elsewhere', (item: Item) => backend.ask(MarkListingSoldDocument, item, { as: 'seller' })],
  ['archived', (item: Item) => backend.ask(ArchiveListingDocument, item, { as: 'seller' })],
])('closes an offer for what has been %s', async (_, change) => {
  const { transactionId } = await open(CHESS, '20');
  await send(transactionId);
  await change({ listingId: find(CHESS).listingId });
  expect(stateOf(transactionId)).toBe('SELLER_REJECTED_OFFER');
  expect(notifications(backend.world).of(BUYER).at(-1)?.text).toMatch(/^No longer for sale: .*charged\.$/);
});

it('tells a seller who marks something sold that it was bought, and has to be sent', async () => {
  const mark = () =>
    backend.ask(MarkListingSoldDocument, { listingId: find(TEAPOT).listingId }, { as: 'seller' });
  const { transactionId } = await open(TEAPOT);
  await send(transactionId);
  expect(codeOf(await mark())).toBe('JUST_SOLD');
  // Never sent, it can be sold elsewhere.
  backend.clock.advance({ days: 3.1 });
  await payoutOf(TEAPOT);
  listings(backend.world).change(find(TEAPOT), { state: 'LISTED' });
  await mark();
  expect((await mark()).data).toEqual({ markListingSold: true });
});

it('pays back what is never sent, and no longer shows it as sold', async () => {
  const { transactionId } = await open(TEAPOT);
  await send(transactionId);
  backend.clock.advance({ days: 2.9 });
  await payoutOf(TEAPOT);
  expect(stateOf(transactionId)).toBe('SELLER_ACCEPTED_OFFER');
  backend.clock.advance({ days: 0.2 });
  expect(await payoutOf(TEAPOT)).toEqual([false, '0']);
  expect(stateOf(transactionId)).toBe('SELLER_CANCELED_SALE');
  expect(find(TEAPOT).state).toBe('UNLISTED');
});

it('sells to one buyer, who pays once however often the requests come', async () => {
  const offer = await open(CHESS, '20');
  const other = await open(CHESS, '30', 'member');
  await backend.ask(
    UPDATE_SHIPPING_TRANSACTION_BUYER_ADDRESS,
    {
      transactionId: other.transactionId,
      name: 'Priya',
      street1: '2 Oak St',
      city: 'Peoria',
      state: 'IL',
      zip: '61602',
    },
    { as: 'member' },
  );
  await send(other.transactionId, 'member');
  await send(offer.transactionId);
  await send(offer.transactionId);
  expect(paidFor(CHESS)).toHaveLength(0);
  expect(codeOf(await accept(offer.transactionId, 'buyer'))).toBe(403);
  const listing = find(CHESS);
  listings(backend.world).change(listing, { state: 'SOLD' });
  expect(codeOf(await accept(offer.transactionId))).toBe('NOT_FOR_SALE');
  expect(paidFor(CHESS)).toHaveLength(0);
  listings(backend.world).change(find(CHESS), { state: 'LISTED' });
  await accept(offer.transactionId);
  await accept(offer.transactionId);
  expect(paidFor(CHESS)).toMatchObject([{ price: 20, shipping: 8, isPending: true }]);
  expect(find(CHESS).state).toBe('SOLD');
  expect([stateOf(offer.transactionId), stateOf(other.transactionId)]).toEqual([
    'SELLER_ACCEPTED_OFFER',
    'SELLER_REJECTED_OFFER',
  ]);
  const late = { transactionId: offer.transactionId };
  const cancel = await backend.ask(UpdateShippingTransactionBuyerCancelOfferDocument, late, { as: 'buyer' });
  expect(codeOf(cancel)).toBe('OFFER_ANSWERED');
  expect(codeOf(await backend.ask(SELLER_DECLINE_SHIPPING_OFFER, late, { as: 'seller' }))).toBe(
    'OFFER_NOT_OPEN',
  );
});

it('sells at once for the price asked for, but never for an old one', async () => {
  const { transactionId, buyerOfferPrice } = await open(TEAPOT);
  expect(buyerOfferPrice).toBe('18');
  for (const change of [{ price: 24 }, { shippingPrice: 30 }]) {
    listings(backend.world).change(find(TEAPOT), change);
    expect(codeOf(await send(transactionId))).toBe('PRICE_CHANGED');
    // A page that shows the new price elsewhere changes nothing about the old one here.
    expect(await open(TEAPOT)).toMatchObject({ buyerOfferPrice: '24' });
    expect(codeOf(await send(transactionId))).toBe('PRICE_CHANGED');
  }
  const { data } = await send((await open(TEAPOT)).transactionId);
  expect(data?.updateShippingTransactionBuyerMakeOffer?.transactionState).toBe('SELLER_ACCEPTED_OFFER');
  // Whoever hasn't got the answer hears in another way that they have paid.
  expect(notifications(backend.world).of(BUYER).at(-1)?.text).toContain('You have paid');
  const itemId = String(find(TEAPOT).id);
  expect(codeOf(await backend.ask(MAKE_PICKUP_OFFER, { itemId, offerPrice: 9 }, { as: 'member' }))).toBe(
    'NOT_FOR_SALE',
  );
});

it('leads from the parcel to the refund, and asks each side only for its own answer', async () => {
  const { transactionId: returnId } = await open(TEAPOT);
  await send(returnId);
  const view = async (as: 'buyer' | 'seller') => {
    const buyers = as === 'buyer' && (await backend.ask(GET_BUYER_RETURN_VIEW, { returnId }, { as }));
    if (buyers) return buyers.data?.getReturnBuyerView?.returnView ?? codeOf(buyers);
    const { data } = await backend.ask(GET_SELLER_RETURN_VIEW, { returnId }, { as });
    return data?.getReturnSellerView?.returnView;
  };
  await movePost();
  expect(await view('buyer')).toBe(404);
  await movePost();
  expect(await view('buyer')).toBe('BUYER_VIEW_WAITING_FOR_INSPECTION');
  const arrived = notifications(backend.world)
    .of(BUYER)
    .find(({ actionPath }) => actionPath === `shipping/returns/${returnId}/buyer`);
  expect(arrived?.isRead).toBe(false);

  const request = { returnId, reasonDescription: 'The spout is broken.' };
  expect(codeOf(await backend.ask(BUYER_REQUEST_REFUND, request, { as: 'seller' }))).toBe(403);
  await backend.ask(BUYER_REQUEST_REFUND, request, { as: 'buyer' });
  expect(codeOf(await backend.ask(BUYER_CLOSE_REFUND, { returnId }, { as: 'buyer' }))).toBe('RETURN_CLOSED');
  expect(await view('seller')).toBe('SELLER_VIEW_BUYER_REQUESTED_RETURN');

  const { data } = await backend.ask(SELLER_ACCEPT_REFUND, { returnId }, { as: 'seller' });
  expect(data?.returnSellerAccept?.returnData?.sellerAcceptReturnExpirationTime).toBeTruthy();
  expect(codeOf(await backend.ask(SELLER_DECLINE_REFUND, { returnId }, { as: 'seller' }))).toBe(
    'RETURN_CLOSED',
  );
  await movePost();
  await movePost();
  const [payment] = paidFor(TEAPOT);
  expect(payment).toMatchObject({ sellerId: SELLER, isRefunded: true });
  // The page of the return still says that the money is to come.
  const receipt = `payments/${payment?.uuid}/receipt/?flavour=app`;
  expect(notifications(backend.world).of(BUYER).at(-1)?.actionPath).toBe(receipt);
});

/** Bought, sent and arrived. */
async function receive(title: string) {
  const { transactionId } = await open(title);
  await send(transactionId);
  await movePost();
  await movePost();
  return transactionId;
}

it('leads each side from the conversation to what it can do once the parcel is there', async () => {
  const returnId = await receive(TEAPOT);
  const buttonsOf = async (as: string) =>
    (await noticesOf(TEAPOT, as))?.find(({ titleText }) => titleText === 'Delivered')?.actions;
  const inspect = { actionText: 'Check your item', actionPath: `shipping/returns/${returnId}/buyer` };
  expect(await buttonsOf('buyer')).toMatchObject([inspect]);
  expect(await buttonsOf('seller')).toMatchObject([{ actionText: 'View offer' }]);
});

it('lets the buyer of a sold item write to its seller, and nobody else', async () => {
  const input = { listingId: find('Championship yo-yo, ball bearing').listingId, text: 'It unwinds.' };
  const write = (as: string) => backend.ask(PostFirstMessageDocument, { input }, { as });
  expect(codeOf(await write('buyer'))).toBeUndefined();
  expect(codeOf(await write('member'))).toBe('NOT_FOR_SALE');
});

const payoutOf = async (title: string) => {
  // Sessions don't last as long as returns do.
  const { jwtToken } = backend.sessions.start(SELLER);
  const { data } = await backend.ask(PAYMENT_HISTORY, {}, { jwtToken });
  const entry = data?.paymentHistory?.find(({ itemTitle }) => itemTitle?.startsWith(title));
  return [entry?.isPaymentPending, entry?.payoutAmount];
};

const toSeller = '15.68';

it.each([
  ['the buyer is content', 'closed', 0, [false, toSeller]],
  ['the buyer looks at it', 'arrived', 1.9, [true, toSeller]],
  ['the buyer has said nothing in time', 'arrived', 2.1, [false, toSeller]],
  ['the buyer can still ask the marketplace', 'asked', 7.9, [true, toSeller]],
  ['nobody has asked the marketplace', 'asked', 8.1, [false, toSeller]],
  ['the marketplace can still be asked about a no', 'declined', 4.9, [true, toSeller]],
  ['the no stands', 'declined', 5.1, [false, toSeller]],
  ['it can still be sent back', 'accepted', 4.9, [true, toSeller]],
  ['it wasn’t sent back', 'accepted', 5.1, [false, toSeller]],
  ['it is back with its seller', 'sentBack', 0, [false, '0']],
])('holds the money or pays it out: %s', async (_, step, days, paid) => {
  const returnId = await receive(TEAPOT);
  if (step === 'closed') await backend.ask(BUYER_CLOSE_REFUND, { returnId }, { as: 'buyer' });
  else if (step !== 'arrived') {
    const request = { returnId, reasonDescription: 'The spout is broken.' };
    await backend.ask(BUYER_REQUEST_REFUND, request, { as: 'buyer' });
    const bySeller = { as: 'seller' };
    if (step === 'declined') await backend.ask(SELLER_DECLINE_REFUND, { returnId }, bySeller);
    else if (step !== 'asked') await backend.ask(SELLER_ACCEPT_REFUND, { returnId }, bySeller);
  }
  if (step === 'sentBack') {
    await movePost();
    await movePost();
  }
  backend.clock.advance({ days });
  expect(await payoutOf(TEAPOT)).toEqual(paid);
});

it('tells the buyer why a seller doesn’t take it back, and where to ask for help', async () => {
  const returnId = await receive(TEAPOT);
  const request = { returnId, reasonDescription: 'The spout is broken.' };
  await backend.ask(BUYER_REQUEST_REFUND, request, { as: 'buyer' });
  const reason = { returnId, declineReturnReason: 'It was whole when I sent it.' };
  await backend.ask(SELLER_DECLINE_REFUND, reason, { as: 'seller' });
  const told = notifications(backend.world).of(BUYER).at(-1);
  expect(told).toMatchObject({ text: expect.stringContaining('It was whole when I sent it.') });
  const { data } = await backend.ask(GET_BUYER_RETURN_VIEW, { returnId }, { as: 'buyer' });
  expect(data?.getReturnBuyerView?.returnView).toBe('SELLER_VIEW_SELLER_DECLINED_RETURN');
});

it('lets the time for an inspection and for an answer run out', async () => {
  const returnId = await receive(TEAPOT);
  const sale = sales(backend.world).find(returnId);
  if (!sale) throw new Error('Not sold');
  sales(backend.world).change(sale, { delivered: backend.clock.ago({ days: 3 }) });
  const request = { returnId, reasonDescription: 'Too late.' };
  expect(codeOf(await backend.ask(BUYER_REQUEST_REFUND, request, { as: 'buyer' }))).toBe('RETURN_CLOSED');
  const { data } = await backend.ask(GET_BUYER_RETURN_VIEW, { returnId }, { as: 'buyer' });
  expect(data?.getReturnBuyerView?.returnView).toBe('BUYER_VIEW_INSPECTION_EXPIRED');
});
