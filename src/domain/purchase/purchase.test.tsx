import { act, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable, Text } from 'react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { CompletePurchaseDocument, StartPurchaseDocument } from '@/graphql/generated/purchases';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { platformStore } from '@/platform/services/platformStore';
import { usePurchase } from './usePurchase';

const buy = jest.spyOn(platformStore, 'buy');
const unfinished = jest.spyOn(platformStore, 'unfinished');
const finish = jest.spyOn(platformStore, 'finish');

function Shop() {
  const { buy: buyIt } = usePurchase();
  const [outcome, setOutcome] = useState('open');
  return (
    <Pressable role="button" onPress={async () => setOutcome(String(await buyIt({ sku: 'ad' })))}>
      <Text>{outcome}</Text>
    </Pressable>
  );
}

async function press() {
  await openScreen(Shop, { user: {}, leadsTo: [LDNavigableRoute.ErrorDialog] });
  await userEvent.setup().press(screen.getByRole('button'));
  await act(async () => {});
}

beforeEach(() => {
  jest.clearAllMocks();
  server.answer(StartPurchaseDocument, { startPurchase: { orderId: '1', sku: 'ad' } });
  server.answer(CompletePurchaseDocument, { completePurchase: true });
  buy.mockResolvedValue({ status: 'paid', proof: 'proof' });
  unfinished.mockResolvedValue([]);
  finish.mockResolvedValue();
});

it('books what the store was paid for', async () => {
  await press();
  expect(await screen.findByText('true')).toBeOnTheScreen();
  expect(server.sent('CompletePurchase')[0]?.variables).toEqual({ orderId: '1', proof: 'proof' });
  expect(finish).toHaveBeenCalledWith('proof');
});

it('takes no second payment for an order whose proof was never confirmed', async () => {
  unfinished.mockResolvedValue([{ orderId: '1', proof: 'earlier' }]);
  await press();
  expect(await screen.findByText('true')).toBeOnTheScreen();
  expect(buy).not.toHaveBeenCalled();
  expect(finish).toHaveBeenCalledWith('earlier');
});

it('never calls a payment failed that was taken, and keeps its proof', async () => {
  server.answer(CompletePurchaseDocument, () => refusal(500));
  await press();
  expect(await screen.findByText(/Your payment is pending/)).toBeOnTheScreen();
  expect(finish).not.toHaveBeenCalled();
  expect(screen.queryByText(/^\/error-dialog/)).not.toBeOnTheScreen();
});

it('says nothing to who changes their mind, and why the store refused to others', async () => {
  buy.mockResolvedValueOnce({ status: 'cancelled' });
  await press();
  expect(await screen.findByText('false')).toBeOnTheScreen();
  expect(screen.queryByText('Loading')).not.toBeOnTheScreen();

  buy.mockRejectedValueOnce(new Error('Card declined'));
  await userEvent.setup().press(screen.getByRole('button'));
  expect(await screen.findByText(/^\/error-dialog/)).toBeOnTheScreen();
});
