import { act, fireEvent, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { bookedOrders } from '@/domain/purchase/awaitedPurchases';
import { useStorePurchase } from '@/domain/purchase/useStorePurchase';
import { openScreen, server, signIn } from '@/domain/testing/openScreen';
import { CompletePurchaseDocument, StartPurchaseDocument } from '@/graphql/generated/purchases';
import { PurchaseState } from '@/graphql/generated/schema';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { setAppState } from '@/platform/device/appStateSource.web';
import { platformStore } from '@/platform/services/platformStore';
import { logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { useHandInPurchases } from './useHandInPurchases';

const unfinished = jest.spyOn(platformStore, 'unfinished');
const finish = jest.spyOn(platformStore, 'finish').mockResolvedValue();
const sheet = jest.spyOn(platformStore, 'buy').mockResolvedValue({ status: 'pending' });

let wanted = 'ad';

function App() {
  useHandInPurchases();
  const { buy } = useStorePurchase();
  return <Pressable role="button" onPress={() => buy({ sku: wanted })} />;
}

const openApp = () => openScreen(App, { user: {}, leadsTo: [LDNavigableRoute.AffirmRejectDialog] });

const sale = (orderId: string) => ({ orderId, proof: `proof ${orderId}`, status: 'paid' }) as const;
const booked = () => server.sent('CompletePurchase').map(({ variables }) => variables.orderId);
const passTime = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

async function press() {
  fireEvent.press(screen.getByRole('button'));
  await passTime(500);
}

const closeNotice = async () => {
  act(() => LDNavigation.goBack());
  await passTime(500);
};

beforeEach(() => {
  bookedOrders.clear();
  wanted = 'ad';
  server.answer(StartPurchaseDocument, { startPurchase: { orderId: '1', sku: 'ad' } });
  finish.mockClear();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

it('books what was paid for before, and looks again when somebody comes back', async () => {
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Paid });
  unfinished.mockResolvedValueOnce([sale('1'), sale('2')]).mockResolvedValueOnce([sale('3')]);
  await openApp();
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
  await openApp();
  await passTime(0);
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Pending });
  await press();
  await closeNotice();
  await passTime(10_000);
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Paid });
  unfinished.mockResolvedValueOnce([sale('1')]);
  await passTime(20_000);
  expect(booked()).toEqual(['1', '1']);
  unfinished.mockClear();
  await passTime(600_000);
  expect(unfinished).not.toHaveBeenCalled();
});

it('looks after a payment that is pending until it is approved', async () => {
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Pending });
  unfinished.mockResolvedValue([sale('1')]);
  await openApp();
  await passTime(0);
  expect(finish).not.toHaveBeenCalled();

  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Paid });
  await passTime(10_000);
  expect(finish).toHaveBeenCalledTimes(1);
  await passTime(60_000);
  expect(booked()).toEqual(['1', '1']);
});

describe('a payment of which somebody has read that it’s pending', () => {
  const confirmed = /Your payment is confirmed/;

  beforeEach(async () => {
    server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Pending });
    unfinished.mockResolvedValue([]);
    await openApp();
    await press();
    expect(screen.getByText(/Your payment is pending/)).toBeVisible();
    server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Paid });
    unfinished.mockResolvedValueOnce([sale('1')]);
  });

  it('is told to be confirmed, once and when they have read that', async () => {
    await passTime(10_000);
    expect(booked()).toEqual(['1', '1']);
    expect(screen.queryByText(confirmed)).not.toBeOnTheScreen();
    await closeNotice();
    await passTime(10_000);
    expect(screen.getByText(confirmed)).toBeVisible();
    await closeNotice();
    await passTime(600_000);
    expect(screen.queryByText(confirmed)).not.toBeOnTheScreen();
  });

  it('is told to be confirmed after another payment, not in the middle of it', async () => {
    await closeNotice();
    wanted = 'membership';
    server.answer(StartPurchaseDocument, { startPurchase: { orderId: '2', sku: wanted } });
    let cancel = () => {};
    sheet.mockReturnValueOnce(new Promise((resolve) => (cancel = () => resolve({ status: 'cancelled' }))));
    await press();
    await passTime(30_000);
    expect(booked()).toEqual(['1', '1']);
    expect(screen.queryByText(confirmed)).not.toBeOnTheScreen();
    cancel();
    await passTime(0);
    await passTime(60_000);
    expect(screen.getByText(confirmed)).toBeVisible();
  });

  it('isn’t told of again to who has pressed once more and has it', async () => {
    await closeNotice();
    // The server may open another order, and say that this is paid for.
    server.answer(StartPurchaseDocument, { startPurchase: { orderId: '2', state: PurchaseState.Paid } });
    await press();
    expect(booked()).toEqual(['1', '1']);
    await passTime(600_000);
    expect(screen.queryByText(confirmed)).not.toBeOnTheScreen();
  });

  it('isn’t paid for again by who has read for minutes that it’s pending', async () => {
    await passTime(200_000);
    await closeNotice();
    server.answer(StartPurchaseDocument, { startPurchase: { orderId: '2', sku: 'ad' } });
    sheet.mockClear();
    await press();
    expect(sheet).not.toHaveBeenCalled();
    await passTime(600_000);
    expect(screen.queryByText(confirmed)).not.toBeOnTheScreen();
  });

  it('is nothing to whoever signs in next', async () => {
    await closeNotice();
    act(() => void store.dispatch(logout()));
    act(() => signIn({ id: 8 }));
    await passTime(600_000);
    expect(booked()).toEqual(['1', '1']);
    expect(screen.queryByText(confirmed)).not.toBeOnTheScreen();
  });
});

it('says nothing of a pending payment if only the look at the closing of the store’s sheet was answered', async () => {
  unfinished.mockResolvedValue([]);
  await openApp();
  await passTime(0);
  let answers = 0;
  server.answer(CompletePurchaseDocument, async () => {
    answers += 1;
    if (answers === 2) return { completePurchase: PurchaseState.Paid };
    await new Promise((resolve) => setTimeout(resolve, 1000));
    throw new Error('The answer got lost');
  });
  sheet.mockImplementationOnce(async () => {
    unfinished.mockResolvedValueOnce([sale('1')]);
    setTimeout(() => setAppState('active'), 10);
    return sale('1');
  });
  setAppState('background');
  await press();
  await passTime(5000);
  expect(answers).toBe(3);
  expect(screen.queryByText(/Your payment is pending/)).not.toBeOnTheScreen();
});
