import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable, Text } from 'react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { CompletePurchaseDocument, StartPurchaseDocument } from '@/graphql/generated/purchases';
import { PurchaseState } from '@/graphql/generated/schema';
import { navigationRef } from '@/navigation/navigationRef';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { platformStore } from '@/platform/services/platformStore';
import { awaitedPurchases, bookedOrders } from './awaitedPurchases';
import { useStorePurchase } from './useStorePurchase';

const buy = jest.spyOn(platformStore, 'buy');
const unfinished = jest.spyOn(platformStore, 'unfinished');
const finish = jest.spyOn(platformStore, 'finish');

function Shop() {
  const { buy: buyIt } = useStorePurchase();
  const [outcome, setOutcome] = useState('open');
  return (
    <Pressable role="button" onPress={async () => setOutcome(String(await buyIt({ sku: 'ad' })))}>
      <Text>{outcome}</Text>
    </Pressable>
  );
}

const openShop = () =>
  openScreen(Shop, {
    user: {},
    leadsTo: [LDNavigableRoute.AffirmRejectDialog, LDNavigableRoute.ErrorDialog],
  });

async function press() {
  await openShop();
  await userEvent.setup().press(screen.getByRole('button'));
  await act(async () => {});
}

beforeEach(() => {
  bookedOrders.clear();
  awaitedPurchases.clear();
  jest.clearAllMocks();
  server.answer(StartPurchaseDocument, { startPurchase: { orderId: '1', sku: 'ad' } });
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Paid });
  buy.mockResolvedValue({ status: 'paid', proof: 'proof' });
  unfinished.mockResolvedValue([]);
  finish.mockResolvedValue();
});

const booked = () => server.sent('CompletePurchase').map(({ variables }) => variables);

it('books what the store was paid for, once for two quick presses', async () => {
  await openShop();
  const button = screen.getByRole('button');
  fireEvent.press(button);
  fireEvent.press(button);
  await act(async () => {});
  expect(buy).toHaveBeenCalledTimes(1);
  expect(booked()).toEqual([{ orderId: '1', proof: 'proof' }]);
  expect(finish).toHaveBeenCalledWith('proof');
});

it('keeps people on the screen until they know how a payment has ended', async () => {
  let pay = (_: { status: 'paid'; proof: string }) => {};
  buy.mockReturnValueOnce(new Promise((resolve) => (pay = resolve)));
  await press();
  const goBack = () => act(async () => navigationRef.goBack());
  await goBack();
  await act(async () => pay({ status: 'paid', proof: 'proof' }));
  expect(await screen.findByText('true')).toBeOnTheScreen();
  await goBack();
  expect(screen.queryByText('true')).not.toBeOnTheScreen();
});

it('tells the payment for another order from this one', async () => {
  unfinished.mockResolvedValue([{ orderId: 'other', proof: 'earlier', status: 'paid' }]);
  await press();
  expect(await screen.findByText('true')).toBeOnTheScreen();
  expect(buy).toHaveBeenCalledTimes(1);
  expect(booked()).toEqual([
    { orderId: 'other', proof: 'earlier' },
    { orderId: '1', proof: 'proof' },
  ]);
});

it.each([
  [PurchaseState.Paid, 'true'],
  [PurchaseState.Pending, /Your payment is pending/],
])('opens no sheet for an order that is %s', async (state, outcome) => {
  server.answer(StartPurchaseDocument, { startPurchase: { orderId: '1', state } });
  await press();
  expect(await screen.findByText(outcome)).toBeOnTheScreen();
  expect(buy).not.toHaveBeenCalled();
});

it('says that the money comes back for what was gone when the payment came', async () => {
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Refunded });
  await press();
  expect(await screen.findByText(/You get your money back/)).toBeOnTheScreen();
  expect(finish).toHaveBeenCalledWith('proof');
});

it('finds out what became of a payment whose answer the store has lost', async () => {
  buy.mockRejectedValueOnce(new Error('No connection'));
  unfinished
    .mockResolvedValueOnce([])
    .mockResolvedValueOnce([{ orderId: '1', proof: 'taken', status: 'paid' }]);
  await press();
  expect(await screen.findByText('true')).toBeOnTheScreen();
  expect(booked()).toEqual([{ orderId: '1', proof: 'taken' }]);
});

it('claims nothing about a payment of which it can’t find out what became', async () => {
  buy.mockRejectedValueOnce(new Error('No connection'));
  unfinished.mockResolvedValueOnce([]).mockRejectedValueOnce(new Error('No connection'));
  await press();
  expect(await screen.findByText(/Your payment isn’t confirmed yet/)).toBeOnTheScreen();
});

it.each([
  ['fails', () => refusal(500)],
  ['waits for the store', { completePurchase: PurchaseState.Pending }],
])(
  'never calls a payment failed that was taken, and keeps its proof while the server %s',
  async (_, answer) => {
    server.answer(CompletePurchaseDocument, answer);
    await press();
    expect(await screen.findByText(/Your payment is pending/)).toBeOnTheScreen();
    expect(finish).not.toHaveBeenCalled();
    expect(screen.queryByText(/^\/error-dialog/)).not.toBeOnTheScreen();
  },
);

it('says nothing to who changes their mind, and that nothing was taken if the store can’t', async () => {
  buy.mockResolvedValueOnce({ status: 'cancelled' });
  await press();
  expect(await screen.findByText('false')).toBeOnTheScreen();
  expect(screen.queryByText('Loading')).not.toBeOnTheScreen();

  buy.mockRejectedValueOnce(new Error('Card declined'));
  await userEvent.setup().press(screen.getByRole('button'));
  expect(await screen.findByText(/You haven’t been charged/)).toBeOnTheScreen();
});

it('says who has it where the store sells nothing twice', async () => {
  buy.mockResolvedValueOnce({ status: 'owned' });
  await press();
  expect(await screen.findByText(/^\/error-dialog.*You have this already/)).toBeOnTheScreen();
});

it('tells the server of a payment that has no proof before somebody approves it', async () => {
  buy.mockResolvedValue({ status: 'pending' });
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Pending });
  await press();
  expect(await screen.findByText(/Your payment is pending/)).toBeOnTheScreen();
  expect(booked()).toEqual([{ orderId: '1' }]);
  expect(finish).not.toHaveBeenCalled();
});

it('opens no second sheet for an order that this phone has paid, though the server doesn’t know of it yet', async () => {
  unfinished.mockResolvedValue([{ orderId: '1', proof: 'taken', status: 'paid' }]);
  server.answer(CompletePurchaseDocument, () => refusal(500));
  await press();
  expect(await screen.findByText(/Your payment is pending/)).toBeOnTheScreen();
  expect(buy).not.toHaveBeenCalled();
});

it('says so where the app is connected to no store', async () => {
  const isAvailable = jest.replaceProperty(platformStore, 'isAvailable', false);
  await press();
  expect(await screen.findByText(/takes no payments/)).toBeOnTheScreen();
  expect(server.sent('StartPurchase')).toEqual([]);
  isAvailable.restore();
});
