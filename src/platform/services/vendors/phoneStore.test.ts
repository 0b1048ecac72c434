import * as iap from 'expo-iap';
import type { phoneStore } from './phoneStore';

jest.mock('expo-iap', () => ({
  ErrorCode: jest.requireActual('expo-iap/src/types').ErrorCode,
  fetchProducts: jest.fn(),
  finishTransaction: jest.fn(),
  getAvailablePurchases: jest.fn(),
  initConnection: jest.fn(),
  purchaseErrorListener: jest.fn(),
  requestPurchase: jest.fn(),
  restorePurchases: jest.fn(),
}));

const store = jest.mocked(iap);
const ORDER = '0b1c7d2e-0000-4000-8000-000000000001';
const product = { sku: 'ad', orderId: ORDER };

const paid = {
  productId: 'ad',
  purchaseState: 'purchased',
  purchaseToken: 'proof',
  obfuscatedAccountIdAndroid: ORDER,
};
const { obfuscatedAccountIdAndroid: _, ...paidOnPhone } = paid;
const refused = (code: string) => Object.assign(new Error(code), { code });

let opened: typeof phoneStore;
let refuse: (error: Error) => void;
const stopListening = jest.fn();

/** Each test begins with a phone that has only just been started. */
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.isolateModules(() => {
    opened = require('./phoneStore').phoneStore;
  });
  store.initConnection.mockResolvedValue(true);
  store.fetchProducts.mockResolvedValue([{ id: 'ad', type: 'in-app' }] as never);
  store.purchaseErrorListener.mockImplementation((listener) => {
    refuse = listener;
    return { remove: stopListening };
  });
});

afterEach(() => jest.useRealTimers());

test.each([
  ['paid on Android', [paid], { status: 'paid', proof: 'proof' }],
  [
    'paid on an iPhone, which writes the order in capitals',
    { ...paidOnPhone, appAccountToken: ORDER.toUpperCase() },
    { status: 'paid', proof: 'proof' },
  ],
  ['to be paid in a shop', [{ ...paid, purchaseState: 'pending' }], { status: 'pending', proof: 'proof' }],
  ['no answer at all', [], { status: 'pending' }],
])('tells what the store answers: %s', async (_name, answer, outcome) => {
  store.requestPurchase.mockResolvedValue(answer as never);
  const buying = opened.buy(product);
  await jest.runAllTimersAsync();
  expect(await buying).toEqual(outcome);
  expect(stopListening).toHaveBeenCalled();
});

const refusals: [code: string, outcome: object | undefined][] = [
  ['user-cancelled', { status: 'cancelled' }],
  ['deferred-payment', { status: 'pending' }],
  ['pending', { status: 'pending' }],
  ['already-owned', { status: 'owned' }],
  ['item-unavailable', undefined],
  ['network-error', undefined],
];

test.each(refusals)('tells a refusal as either platform does: %s', async (code, outcome) => {
  const expected = (buying: Promise<unknown>) =>
    outcome ? expect(buying).resolves.toEqual(outcome) : expect(buying).rejects.toThrow(code);

  store.requestPurchase.mockRejectedValueOnce(refused(code));
  await expected(opened.buy(product));

  store.requestPurchase.mockImplementationOnce(async () => {
    setTimeout(() => refuse(refused(code)), 100);
    return [];
  });
  const buying = expected(opened.buy(product));
  await jest.runAllTimersAsync();
  await buying;
});

test('never takes the payment for another order as that for this one', async () => {
  store.requestPurchase.mockResolvedValue([{ ...paid, obfuscatedAccountIdAndroid: 'earlier' }] as never);
  expect(await opened.buy(product)).toEqual({ status: 'owned' });
});

test('asks again for a store that could not be reached', async () => {
  store.initConnection.mockRejectedValueOnce(refused('billing-unavailable'));
  await expect(opened.buy(product)).rejects.toThrow('billing-unavailable');
  expect(store.requestPurchase).not.toHaveBeenCalled();

  store.requestPurchase.mockResolvedValue([paid] as never);
  expect(await opened.buy(product)).toEqual({ status: 'paid', proof: 'proof' });
});

test.each([
  ['trial', 'trial token'],
  ['an offer for others', 'usual token'],
  [undefined, 'usual token'],
])('asks for a membership at the price %s, and sends the order along', async (offerId, offerToken) => {
  const subscriptionOffers = [
    { id: 'trial', basePlanIdAndroid: 'monthly', offerTokenAndroid: 'trial token' },
    { id: 'monthly', basePlanIdAndroid: 'monthly', offerTokenAndroid: 'usual token' },
  ];
  store.fetchProducts.mockResolvedValue([{ id: 'ad', type: 'subs', subscriptionOffers }] as never);
  store.requestPurchase.mockResolvedValue([paid] as never);
  await opened.buy({ ...product, offerId });
  expect(store.requestPurchase).toHaveBeenCalledWith({
    type: 'subs',
    request: {
      apple: { sku: 'ad', appAccountToken: ORDER },
      google: { skus: ['ad'], obfuscatedAccountId: ORDER, subscriptionOffers: [{ sku: 'ad', offerToken }] },
    },
  });
});

test('hands out again what belongs to an order and is not settled', async () => {
  store.getAvailablePurchases.mockResolvedValue([
    paid,
    { ...paid, purchaseToken: 'settled', isAcknowledgedAndroid: true },
    { ...paid, purchaseToken: 'awaited', purchaseState: 'pending' },
    { ...paid, purchaseToken: 'begun in the store', obfuscatedAccountIdAndroid: null },
  ] as never);
  expect(await opened.unfinished()).toEqual([
    { orderId: ORDER, proof: 'proof', status: 'paid' },
    { orderId: ORDER, proof: 'awaited', status: 'pending' },
  ]);
});

test('hands out all that is held to those who ask for it, once the store has looked', async () => {
  store.restorePurchases.mockRejectedValueOnce(refused('sync-error'));
  await expect(opened.held()).rejects.toThrow('sync-error');

  store.getAvailablePurchases.mockResolvedValue([
    { ...paid, purchaseToken: 'settled', isAcknowledgedAndroid: true },
    { ...paid, purchaseToken: 'begun in the store', obfuscatedAccountIdAndroid: null },
    { ...paid, purchaseToken: 'awaited', purchaseState: 'pending' },
  ] as never);
  expect(await opened.held()).toEqual(['settled', 'begun in the store']);
});

test.each([
  ['as for a purchase', refused('user-cancelled')],
  ['by Apple’s text only', Object.assign(new Error('Request Canceled'), { code: 'ERR_UNEXPECTED' })],
])('tells that somebody closed the store’s question: %s', async (_name, error) => {
  store.restorePurchases.mockRejectedValueOnce(error);
  expect(await opened.held()).toBeNull();
});

test.each([
  ['in-app', true],
  ['subs', false],
])('finishes what was sold as %s so that it can be bought again: %s', async (type, isConsumable) => {
  store.getAvailablePurchases.mockResolvedValue([paid] as never);
  store.fetchProducts.mockResolvedValue([{ id: 'ad', type }] as never);
  await opened.unfinished();
  await opened.finish('proof');
  expect(store.finishTransaction).toHaveBeenCalledWith({ purchase: paid, isConsumable });
});

test('finishes a membership that the store has stopped selling', async () => {
  const purchase = { ...paid, isAutoRenewing: true };
  store.getAvailablePurchases.mockResolvedValue([purchase] as never);
  store.fetchProducts.mockResolvedValue([]);
  await opened.unfinished();
  await opened.finish('proof');
  expect(store.finishTransaction).toHaveBeenCalledWith({ purchase, isConsumable: false });
});
