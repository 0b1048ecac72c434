import { CLAIM_ELIGIBILITY, CREATE_CLAIM } from '@/graphql/generated/claims';
import { CONFIRM_ORDER, CREATE_ORDER, GET_ORDER_RECEIPT } from '@/graphql/generated/orders';
import { PAYMENT_HISTORY } from '@/graphql/generated/payments';
import { GetRateTransactionDocument } from '@/graphql/generated/ratings';
import { UPDATE_SHIPPING_TRANSACTION_BUYER_ADDRESS } from '@/graphql/generated/shipping-changes';
import {
  CreateShippingTransactionDocument,
  UpdateShippingTransactionBuyerMakeOfferDocument,
} from '@/graphql/generated/shipping-transaction';
import { TestBackend } from '../../testing/testBackend';
import { notifications } from '../inbox/notifications';
import { listings } from '../listings/listings';
import { payments } from '../payments/payments';
import { blocks } from '../relations/relations';
import { merchantOrders } from './merchantOrders';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const as = 'buyer';
const BUYER = 101;

const findListing = (title: string) =>
  listings(backend.world)
    .all()
    .find((one) => one.title === title);

const codeOf = ({ errors }: { errors?: { extensions?: Record<string, unknown> }[] }) =>
  errors?.[0]?.extensions?.code;

const order = (title: string, buyer = as) =>
  backend.ask(
    CREATE_ORDER,
    { buyerId: '1', listingId: findListing(title)?.listingId ?? '', shippingPriority: 'STANDARD' },
    { as: buyer },
  );

it('takes an order once, shows its receipt to its buyer only, and lets them rate the store', async () => {
  const { data } = await order('Alarm clock with two bells');
  const orderId = data?.createOrder?.orderId ?? '';
  expect(data?.createOrder).toMatchObject({
    buyerDetails: { userId: BUYER, address: { zip: '62704' } },
    buyerOrderDetails: { orderTotal: { value: '34' } },
  });
  await backend.ask(CONFIRM_ORDER, { orderId }, { as });
  await backend.ask(CONFIRM_ORDER, { orderId }, { as });
  const paid = payments(backend.world)
    .of(BUYER)
    .filter((payment) => payment.orderId === orderId);
  expect(paid).toHaveLength(1);

  expect(notifications(backend.world).of(BUYER).at(-1)).toMatchObject({
    text: expect.stringContaining('You’ve ordered'),
  });
  const receipt = await backend.ask(GET_ORDER_RECEIPT, { orderId }, { as });
  expect(receipt.data?.orderReceipt).toMatchObject({
    receiptStatus: { canRequestRefund: false, previousStatuses: [{ state: 'PURCHASED' }] },
    sellerProfile: { storeName: 'Prairie Vintage' },
  });
  expect(codeOf(await backend.ask(GET_ORDER_RECEIPT, { orderId }, { as: 'member' }))).toBe(403);
  const rating = await backend.ask(GetRateTransactionDocument, { listingId: orderId }, { as });
  expect(rating.data?.rateTransaction).toMatchObject({ alreadyRated: false, confirmedBuyer: { id: BUYER } });

  // Who comes back, as after a lost answer, finds what they have ordered.
  const again = await order('Alarm clock with two bells');
  expect(again.data?.createOrder).toMatchObject({ orderId, orderState: 'PURCHASED' });
  expect(codeOf(await order('Alarm clock with two bells', 'member'))).toBe('NOT_FOR_SALE');
  expect(codeOf(await order('Wooden chess set, complete'))).toBe('NO_STORE');
});

it('takes no order at a price that has changed since', async () => {
  const { data } = await order('Alarm clock with two bells');
  const orderId = data?.createOrder?.orderId ?? '';
  const clock = findListing('Alarm clock with two bells');
  for (const change of [{ price: 99 }, { shippingPrice: 99 }]) {
    const changed = clock && listings(backend.world).change(clock, change);
    expect(codeOf(await backend.ask(CONFIRM_ORDER, { orderId }, { as }))).toBe('PRICE_CHANGED');
    if (clock && changed) listings(backend.world).change(changed, clock);
  }
  expect((await backend.ask(CONFIRM_ORDER, { orderId }, { as })).data?.confirmOrder).toBe(true);
});

it('takes no money for a store that has closed, and pays back what is never sent', async () => {
  const { data } = await order('Alarm clock with two bells');
  const orderId = data?.createOrder?.orderId ?? '';
  const store = backend.world.people.named('merchant');
  store.state = 'deactivated';
  expect(codeOf(await backend.ask(CONFIRM_ORDER, { orderId }, { as }))).toBe(410);
  store.state = 'active';
  await backend.ask(CONFIRM_ORDER, { orderId }, { as });
  backend.clock.advance({ days: 3 });
  await backend.ask(PAYMENT_HISTORY, {}, { as });
  expect(merchantOrders(backend.world).find(orderId)?.state).toBe('CANCELED');
  const [latest] = payments(backend.world).of(BUYER);
  expect(latest).toMatchObject({ orderId, isRefunded: true });
});

it('has paid back what a store has canceled', async () => {
  const { data } = await backend.ask(PAYMENT_HISTORY, {}, { as });
  const canceled = data?.paymentHistory?.find((entry) => entry?.itemTitle?.startsWith('Brass hand mirror'));
  expect(canceled).toMatchObject({ isPaymentPending: false });
  const receipt = await backend.ask(GET_ORDER_RECEIPT, { orderId: canceled?.orderId ?? '' }, { as });
  expect(receipt.data?.orderReceipt?.order).toMatchObject({
    orderState: 'CANCELED',
    paymentDetail: { paymentMethod: { creditCard: { lastFour: '4242' } } },
  });
});

it('takes no order, and no money, from whom the store has blocked since they opened the checkout', async () => {
  const { data } = await order('Alarm clock with two bells');
  const orderId = data?.createOrder?.orderId ?? '';
  const store = findListing('Alarm clock with two bells')?.sellerId ?? 0;
  blocks(backend.world).add(store, BUYER);
  expect(codeOf(await backend.ask(CONFIRM_ORDER, { orderId }, { as }))).toBe(403);
  expect(findListing('Alarm clock with two bells')?.state).not.toBe('SOLD');

  blocks(backend.world).delete(store, BUYER);
  expect((await backend.ask(CONFIRM_ORDER, { orderId }, { as })).errors).toBeUndefined();
});

it('lets what a wallet has authorised pay once, also between neighbours and stores', async () => {
  const wallet = { as: 'buyer2' };
  const address = { name: 'Sam', street1: '1 Elm St', city: 'Peoria', state: 'IL', zip: '61602' };
  const listingId = findListing('Wooden chess set, complete')?.listingId;
  const item = { buyerId: 1, listingId, offerPrice: '20' };
  const offer = await backend.ask(CreateShippingTransactionDocument, item, wallet);
  const transactionId = offer.data?.createShippingTransaction?.transactionId ?? '';
  await backend.ask(UPDATE_SHIPPING_TRANSACTION_BUYER_ADDRESS, { transactionId, ...address }, wallet);
  const paid = { transactionId, nonce: 'once' };
  const sent = await backend.ask(UpdateShippingTransactionBuyerMakeOfferDocument, paid, wallet);
  expect(sent.errors).toBeUndefined();

  const { data } = await order('Alarm clock with two bells', 'buyer2');
  const orderId = data?.createOrder?.orderId ?? '';
  const confirm = (nonce: string) => backend.ask(CONFIRM_ORDER, { orderId, nonce }, wallet);
  expect(codeOf(await confirm('once'))).toBe('PAYMENT_NOT_AUTHORISED');
  expect((await confirm('another')).errors).toBeUndefined();
});

it('takes one claim, first to the store', async () => {
  const delivered = merchantOrders(backend.world)
    .of(BUYER)
    .find(({ state, claims }) => state === 'DELIVERED' && claims.length === 0);
  const ids = { orderId: delivered?.id ?? '', lineItemId: `${delivered?.id}-1` };
  const ask = async () => {
    const { data } = await backend.ask(CLAIM_ELIGIBILITY, ids, { as });
    return data?.claimEligibility?.claimEligibility;
  };
  const before = await ask();
  expect(before).toMatchObject({ state: 'CAN_SUBMIT_SELF_RES', nextEligibleClaimType: 'SELF_RESOLUTION' });
  const claim = {
    ...ids,
    claimReasonKey: 'DAMAGED',
    claimType: before?.nextEligibleClaimType ?? '',
    description: 'One glass is cracked.',
  };
  expect(codeOf(await backend.ask(CREATE_CLAIM, claim, { as: 'member' }))).toBe(403);
  const endless = { ...claim, description: 'No! '.repeat(1000) };
  expect(codeOf(await backend.ask(CREATE_CLAIM, endless, { as }))).toBe('INVALID_INPUT');
  const first = await backend.ask(CREATE_CLAIM, claim, { as });
  const repeated = await backend.ask(CREATE_CLAIM, claim, { as });
  expect(first.data?.createClaim?.activeClaim?.claimId).toBeTruthy();
  expect(repeated.data).toEqual(first.data);
  const second = { ...claim, description: 'Another one too.' };
  expect(codeOf(await backend.ask(CREATE_CLAIM, second, { as }))).toBe('ALREADY_CLAIMED');
  expect((await ask())?.state).toBe('IN_PROGRESS');
});

it('lets the marketplace decide when the store hasn’t answered in time', async () => {
  const all = merchantOrders(backend.world).of(BUYER);
  const unanswered = all.find(({ listingId }) => listingId.startsWith('glass-wind-chime'));
  const path = `/support/contact-us/shipping?order_id=${unanswered?.id}`;
  const { jwtToken } = backend.sessions.start(BUYER);
  const headers = { cookie: `jwt_token=${jwtToken}`, 'content-type': 'application/x-www-form-urlencoded' };
  expect(await (await backend.send('GET', path, undefined, { headers })).text()).toContain(
    'Glass wind chime',
  );
  const stranger = { cookie: `jwt_token=${backend.sessions.start(103).jwtToken}` };
  const hidden = await backend.send('GET', path, undefined, { headers: stranger });
  expect(await hidden.text()).not.toContain('Glass wind chime');
  await backend.send('POST', path, 'description=Still+broken', { headers });
  await backend.send('POST', path, 'description=Still+broken', { headers });
  const claims = merchantOrders(backend.world).find(unanswered?.id ?? '')?.claims;
  expect(claims?.map(({ type }) => type)).toEqual(['SELF_RESOLUTION', 'BUYER_PROTECTION']);
});
