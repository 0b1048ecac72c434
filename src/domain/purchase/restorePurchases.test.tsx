import { act, fireEvent, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { CompletePurchaseDocument, RestorePurchasesDocument } from '@/graphql/generated/purchases';
import { PurchaseState } from '@/graphql/generated/schema';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { platformStore } from '@/platform/services/platformStore';
import { useRestorePurchases } from './useRestorePurchases';

const held = jest.spyOn(platformStore, 'held');
const unfinished = jest.spyOn(platformStore, 'unfinished');

function Paywall() {
  return <Pressable role="button" onPress={useRestorePurchases()} />;
}

const answer = (found: { titles?: string[]; isForOtherAccount?: boolean }) =>
  server.answer(RestorePurchasesDocument, {
    restorePurchases: { titles: [], isForOtherAccount: false, ...found },
  });

async function pressTwice() {
  await openScreen(Paywall, {
    user: {},
    leadsTo: [LDNavigableRoute.AffirmRejectDialog, LDNavigableRoute.ErrorDialog],
  });
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByRole('button'));
  await act(async () => {});
}

beforeEach(() => {
  held.mockResolvedValue(['proof']);
  unfinished.mockResolvedValue([]);
});

it.each([
  ['all that is there', { titles: ['Lindora Premium', 'Vantaro'] }, /You have: Lindora Premium · Vantaro/],
  ['that there is nothing', {}, /Nothing to restore.*Neither/],
  ['that another account has it', { isForOtherAccount: true }, /Nothing to restore.*another Lindora account/],
])('names what was bought before: %s', async (_name, found, text) => {
  answer(found);
  await pressTwice();
  expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(server.sent('RestorePurchases').map(({ variables }) => variables)).toEqual([{ proofs: ['proof'] }]);
});

it.each([
  ['store', () => held.mockRejectedValueOnce(new Error('No connection')), /We couldn’t ask the store/],
  ['server', () => server.answer(RestorePurchasesDocument, () => refusal(500)), /^\/error-dialog/],
])('claims nothing about purchases while the %s gives no answer', async (_name, fail, text) => {
  fail();
  await pressTwice();
  expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(screen.queryByText(/Nothing to restore/)).not.toBeOnTheScreen();
  expect(screen.queryByText('Loading')).not.toBeOnTheScreen();
});

it('says nothing to those who close the store’s question', async () => {
  held.mockResolvedValue(null);
  const presentError = jest.spyOn(LDCommonNavs, 'presentError');
  await pressTwice();
  expect(screen.queryByText('Loading')).not.toBeOnTheScreen();
  expect(presentError).not.toHaveBeenCalled();
  expect(server.sent('RestorePurchases')).toEqual([]);
});

it('says that a payment waits for its approval', async () => {
  answer({});
  unfinished.mockResolvedValue([{ orderId: '1', proof: 'proof', status: 'pending' }]);
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Pending });
  await pressTwice();
  expect(await screen.findByText(/Your payment is pending/)).toBeOnTheScreen();
});
