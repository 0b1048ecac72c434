import { CompletePurchaseDocument, StartPurchaseDocument } from '@/graphql/generated/purchases';
import { TestBackend } from '../../testing/testBackend';
import { orders } from './orders';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const store = async (action: string, body: object) =>
  (await backend.send('POST', `/platform-store/${action}`, { device: 'phone', ...body })).json();

const start = async (as = 'buyer') => {
  const input = { promoType: 'premium' };
  const { data } = await backend.ask(StartPurchaseDocument, { input }, { as });
  return data?.startPurchase ?? { orderId: '', sku: '' };
};

const complete = async (orderId: string, proof: string, as = 'buyer') =>
  (await backend.ask(CompletePurchaseDocument, { orderId, proof }, { as })).data?.completePurchase;

it('books an order once, for its buyer and the store’s own proof', async () => {
  const order = await start();
  expect(await start()).toEqual(order);
  const other = await start('seller');
  const { proof } = await store('sell', order);
  expect(await complete(order.orderId, 'guess')).toBeFalsy();
  expect(await complete(other.orderId, proof, 'seller')).toBeFalsy();
  expect(await complete(order.orderId, proof, 'seller')).toBeFalsy();
  expect(await complete(order.orderId, proof)).toBe(true);
  expect(await complete(order.orderId, proof)).toBe(true);
  const { id } = backend.world.people.named('buyer');
  expect(orders(backend.world).bookedBy(id)).toHaveLength(1);
  expect(backend.world.people.get(id)).toMatchObject({ premium: 'member' });
  expect((await start()).orderId).not.toBe(order.orderId);
});

it('hands a proof out until it is finished', async () => {
  const order = await start();
  const { proof } = await store('sell', order);
  expect(await store('unfinished', {})).toEqual([{ orderId: order.orderId, proof }]);
  expect(await store('unfinished', { device: 'another' })).toEqual([]);
  await store('finish', { proof });
  expect(await store('unfinished', {})).toEqual([]);
});
