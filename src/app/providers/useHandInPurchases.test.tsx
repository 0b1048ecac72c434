import { act } from '@testing-library/react-native';
import { awaitedPurchases } from '@/domain/purchase/awaitedPurchases';
import { openScreen, server } from '@/domain/testing/openScreen';
import { CompletePurchaseDocument } from '@/graphql/generated/purchases';
import { PurchaseState } from '@/graphql/generated/schema';
import { setAppState } from '@/platform/device/appStateSource.web';
import { platformStore } from '@/platform/services/platformStore';
import { useHandInPurchases } from './useHandInPurchases';

const unfinished = jest.spyOn(platformStore, 'unfinished');
const finish = jest.spyOn(platformStore, 'finish').mockResolvedValue();

function App() {
  useHandInPurchases();
  return null;
}

const sale = (orderId: string) => ({ orderId, proof: `proof ${orderId}`, status: 'paid' }) as const;
const booked = () => server.sent('CompletePurchase').map(({ variables }) => variables.orderId);
const passTime = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => {
  finish.mockClear();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

it('books what was paid for before, and looks again when somebody comes back', async () => {
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Paid });
  unfinished.mockResolvedValueOnce([sale('1'), sale('2')]).mockResolvedValueOnce([sale('3')]);
  await openScreen(App, { user: {} });
  await passTime(0);
  expect(booked()).toEqual(['1', '2']);
  expect(finish.mock.calls).toEqual([['proof 1'], ['proof 2']]);

  act(() => setAppState('background'));
  act(() => setAppState('active'));
  await passTime(0);
  expect(booked()).toEqual(['1', '2', '3']);
});

it('looks after a payment of which the store knows nothing yet', async () => {
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Paid });
  unfinished.mockResolvedValue([]);
  await openScreen(App, { user: {} });
  await passTime(0);
  awaitedPurchases.tell();
  await passTime(10_000);
  unfinished.mockResolvedValueOnce([sale('1')]);
  await passTime(20_000);
  expect(booked()).toEqual(['1']);
  unfinished.mockClear();
  await passTime(600_000);
  expect(unfinished).not.toHaveBeenCalled();
});

it('looks after a payment that is pending until it is approved', async () => {
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Pending });
  unfinished.mockResolvedValue([sale('1')]);
  await openScreen(App, { user: {} });
  await passTime(0);
  expect(finish).not.toHaveBeenCalled();

  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Paid });
  await passTime(10_000);
  expect(finish).toHaveBeenCalledTimes(1);
  await passTime(60_000);
  expect(booked()).toEqual(['1', '1']);
});
