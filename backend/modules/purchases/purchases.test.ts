import {
  CompletePurchaseDocument,
  RestorePurchasesDocument,
  StartPurchaseDocument,
} from '@/graphql/generated/purchases';
import type { StartPurchaseInput } from '@/graphql/generated/schema';
import { TestBackend } from '../../testing/testBackend';
import { listings } from '../listings/listings';
import { orders } from './orders';
import { approval, platformStore } from './platformStore';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const store = async (action: string, body: object) =>
  (await backend.send('POST', `/platform-store/${action}`, { device: 'phone', ...body })).json();

const ask = (input: StartPurchaseInput, as: string) => backend.ask(StartPurchaseDocument, { input }, { as });

const start = async (as = 'buyer') => {
  const { data } = await ask({ promoType: 'premium' }, as);
  return data?.startPurchase ?? { orderId: '', sku: '', offerId: null, state: undefined };
};

const findListing = (title: string) => {
  const listing = listings(backend.world)
    .all()
    .find((one) => one.title === title);
  if (!listing) throw new Error(`Nobody sells "${title}".`);
  return listing;
};

const findSold = (account: string) => {
  const { id } = backend.world.people.named(account);
  const listing = listings(backend.world)
    .of(id)
    .find(({ state }) => state === 'SOLD');
  if (!listing) throw new Error(`${account} has sold nothing.`);
  return listing;
};

const complete = async (orderId: string, proof?: string, as = 'buyer') =>
  (await backend.ask(CompletePurchaseDocument, { orderId, proof }, { as })).data?.completePurchase;

it('books an order once, for its buyer and the store’s own proof', async () => {
  const order = await start();
  expect(await start()).toEqual(order);
  const other = await start('seller');
  const cheap = await store('sell', { ...order, sku: 'seller_ad_1d' });
  expect(await complete(order.orderId, cheap.proof)).toBeFalsy();
  const { proof } = await store('sell', order);
  expect(await complete(order.orderId, 'guess')).toBeFalsy();
  expect(await complete(other.orderId, proof, 'seller')).toBeFalsy();
  // Whoever has signed in on the phone since hands it in for them.
  expect(await complete(order.orderId, proof, 'seller')).toBe('PAID');
  expect(await complete(order.orderId, proof)).toBe('PAID');
  const { id } = backend.world.people.named('buyer');
  expect(orders(backend.world).bookedBy(id)).toHaveLength(1);
  expect(backend.world.people.get(id)).toMatchObject({ premium: 'member' });
  expect([(await start()).state, (await start('seller')).state]).toEqual(['PAID', 'OPEN']);
});

it('hands a proof out until it is finished', async () => {
  const order = await start();
  const { proof } = await store('sell', order);
  expect(await store('unfinished', {})).toEqual([{ orderId: order.orderId, proof, status: 'paid' }]);
  expect(await store('unfinished', { device: 'another' })).toEqual([]);
  await store('finish', { proof });
  expect(await store('unfinished', {})).toEqual([]);
});

it('says on every phone what somebody has, and gives it to nobody else', async () => {
  const restore = async (as: string) => {
    const proofs = await store('held', {});
    return (await backend.ask(RestorePurchasesDocument, { proofs }, { as })).data?.restorePurchases;
  };
  expect(await restore('buyer')).toMatchObject({ titles: [], isForOtherAccount: false });
  const { proof } = await store('sell', await start());
  await store('finish', { proof });
  expect(await restore('stranger')).toMatchObject({ titles: [], isForOtherAccount: true });
  expect(backend.world.people.named('stranger').premium).toBeUndefined();
  const found = { titles: ['Lindora Premium, monthly'], isForOtherAccount: false };
  expect(await restore('buyer')).toMatchObject(found);
  const { data } = await backend.ask(RestorePurchasesDocument, { proofs: [] }, { as: 'buyer' });
  expect(data?.restorePurchases).toMatchObject(found);
});

it('gives what was paid for to people whose phone is gone', async () => {
  await store('sell', await start());
  const buyer = backend.world.people.named('buyer');
  for (let turn = 0; turn < 1000 && buyer.premium !== 'member'; turn += 1) {
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  expect(buyer.premium).toBe('member');
});

it('takes no payment while somebody else has to approve the first one', async () => {
  const { orderId } = await start();
  expect(await complete(orderId)).toBe('PENDING');
  expect(await start()).toMatchObject({ orderId, state: 'PENDING' });
  backend.clock.advance({ hours: 2 });
  expect(await start()).toMatchObject({ orderId, state: 'OPEN' });
});

it('gives the money back for what is gone when the payment is approved', async () => {
  const lamp = findListing('Table lamp with linen shade');
  const { data } = await ask({ promoType: 'seller_ad_1d', listingId: lamp.listingId }, 'buyer');
  const { orderId = '', sku } = data?.startPurchase ?? {};
  backend.world.choose(approval, approval.options[1] ?? '');
  const { proof } = await store('sell', { orderId, sku });
  expect(await complete(orderId, proof)).toBe('PENDING');
  listings(backend.world).change(lamp, { state: 'SOLD' });
  backend.clock.advance({ minutes: 2 });
  expect(await complete(orderId, proof)).toBe('REFUNDED');
  expect(platformStore(backend.world).paymentsFor({ id: orderId, sku: 'seller_ad_1d' })).toEqual([]);
});

it.each([
  ['keeps no money of', 'deleted', 'REFUNDED', undefined],
  ['gives what they have paid for to', 'deactivated', 'PAID', 'member'],
] as const)(
  '%s somebody whose account is %s when the payment is approved',
  async (_, state, end, premium) => {
    const order = await start();
    backend.world.choose(approval, approval.options[1] ?? '');
    const { proof } = await store('sell', order);
    const buyer = backend.world.people.named('buyer');
    buyer.state = state;
    backend.clock.advance({ minutes: 2 });
    // Handed in by whoever has signed in on the phone since.
    expect(await complete(order.orderId, proof, 'seller')).toBe(end);
    expect(buyer.premium).toBe(premium);
  },
);

it.each<[string, string, () => StartPurchaseInput]>([
  ['the membership where it isn’t offered', 'shop', () => ({ promoType: 'premium' })],
  [
    'days for a sold item',
    'seller',
    () => ({ promoType: 'seller_ad_1d', listingId: findSold('seller').listingId }),
  ],
  ['days for no item', 'buyer', () => ({ promoType: 'seller_ad_1d' })],
  [
    'a subscription for a shop',
    'shop',
    () => ({ promoType: 'subscription_vantaro', subscriptionTerm: 'yearly' }),
  ],
  ['a fee where posting is free', 'buyer', () => ({ sku: 'listing_post_single', categoryId: '3.2' })],
  ['a job that nobody has written', 'buyer', () => ({ sku: 'job_post', postId: 'none' })],
])('opens no order for what is worth nothing: %s', async (_, as, input) => {
  expect((await ask(input(), as)).errors?.[0]?.extensions?.code).toBe('NOT_FOR_SALE');
});

it('has the store ask the price that was offered', async () => {
  const { sku, offerId } = await start('seller');
  const product = await backend.send('GET', `/platform-store/products/${sku}?offer=${offerId}`);
  expect(await product.json()).toMatchObject({ terms: expect.stringMatching(/^\$3\.99 a month/) });
});
