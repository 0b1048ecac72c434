import { act, screen, userEvent } from '@testing-library/react-native';
import { apolloCache } from '@/data/cache/apolloCache';
import { ABLY_SUBSCRIPTION_MSG_NEW_NOTIFICATION } from '@/data/realtime/messageNames';
import { realtimeStream } from '@/data/realtime/realtimeStream';
import { refusal } from '@/data/testing/fakeServer';
import { createListing } from '@/domain/testing/createListing';
import { openScreen, server } from '@/domain/testing/openScreen';
import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import { GetListingDetailByListingIdDocument } from '@/graphql/generated/listing-detail';
import { GetProfileDocument } from '@/graphql/generated/profile-view';
import { ListingState, TransactionState } from '@/graphql/generated/schema';
import {
  SELLER_ACCEPT_SHIPPING_OFFER,
  SELLER_DECLINE_SHIPPING_OFFER,
} from '@/graphql/generated/shipping-changes';
import {
  ShippingTransactionDocument,
  UpdateShippingTransactionBuyerCancelOfferDocument,
} from '@/graphql/generated/shipping-transaction';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { AcceptDeclineOfferScreen } from './AcceptDeclineOfferScreen';
import { ShippingSellerConfirmScreen } from './ShippingSellerConfirmScreen';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const button = (name: string) => screen.getByRole('button', { name });

const offer = {
  transactionId: 't-1',
  transactionState: TransactionState.BuyerMadeOffer,
  buyerOfferPrice: '60',
  sellerAddress: { city: 'Springfield' },
};

async function open(userId: number) {
  server.answer(ShippingTransactionDocument, { getShippingTransaction: offer });
  server.answer(GetListingDetailByListingIdDocument, { listing: createListing() });
  server.answer(GetProfileDocument, { profile: { userId: 7, name: 'Maya Torres' } });
  await openScreen(AcceptDeclineOfferScreen, {
    route: LDNavigableRoute.AcceptDeclineOffer,
    params: { listingId: 'mantel-clock-1001', buyerId: '7' },
    user: { id: userId },
    screens: {
      [LDNavigableRoute.ShippingSellerConfirm]: ShippingSellerConfirmScreen,
      [LDNavigableRoute.AffirmRejectDialog]: AffirmRejectDialogScreen,
    },
    leadsTo: [LDNavigableRoute.ShippingTimeToShip],
  });
  await wait(500);
}

test('a seller accepts with a whole phone number, and reads how to ship', async () => {
  server.answer(SELLER_ACCEPT_SHIPPING_OFFER, { sellerAcceptShippingOffer: true });
  await open(105);
  expect(screen.getByText('Maya Torres')).toBeOnTheScreen();
  await user.press(button('Accept'));
  await wait(500);
  await user.type(screen.getByLabelText('Phone number'), '217555010');
  await user.press(button('Sell for this price'));
  await wait(100);
  expect(screen.getByText(/Phone number is required/)).toBeOnTheScreen();
  expect(server.sent('SellerAcceptShippingOffer')).toHaveLength(0);

  await user.type(screen.getByLabelText('Phone number'), '5');
  await user.press(button('Sell for this price'));
  await wait(1000);
  expect(server.sent('SellerAcceptShippingOffer')[0]?.variables).toEqual({
    transactionId: 't-1',
    sellerPhoneNumber: '2175550105',
  });
  expect(screen.getByText(/^\/answer-offer\/time-to-ship {"sellerId":"105"/)).toBeOnTheScreen();
});

test('a sale whose answer got lost stands, and its item is sold', async () => {
  await open(105);
  await user.press(button('Accept'));
  await wait(500);
  server.answer(SELLER_ACCEPT_SHIPPING_OFFER, () => {
    const accepted = { ...offer, transactionState: TransactionState.SellerAcceptedOffer };
    server.answer(ShippingTransactionDocument, { getShippingTransaction: accepted });
    return refusal(500);
  });
  await user.type(screen.getByLabelText('Phone number'), '2175550105');
  await user.press(button('Sell for this price'));
  await wait(1000);
  expect(screen.getByText(/^\/answer-offer\/time-to-ship/)).toBeOnTheScreen();
  expect(Object.values(apolloCache.extract())).toContainEqual(
    expect.objectContaining({ listingId: 'mantel-clock-1001', state: ListingState.Sold }),
  );
});

test('a seller declines, once they are sure', async () => {
  server.answer(SELLER_DECLINE_SHIPPING_OFFER, { sellerDeclineShippingOffer: true });
  await open(105);
  await user.press(button('Decline'));
  await wait(500);
  expect(server.sent('SellerDeclineShippingOffer')).toHaveLength(0);
  await user.press(screen.getByTestId('ucl.affirm-reject-dialog.affirm'));
  await wait(3000);
  expect(server.sent('SellerDeclineShippingOffer').map(({ variables }) => variables)).toEqual([
    { transactionId: 't-1' },
  ]);
  expect(screen.queryByRole('button', { name: 'Decline' })).not.toBeOnTheScreen();
});

test('a buyer takes the offer back, once they are sure', async () => {
  server.answer(UpdateShippingTransactionBuyerCancelOfferDocument, {
    updateShippingTransactionBuyerCancelOffer: offer,
  });
  await open(7);
  expect(screen.queryByRole('button', { name: 'Accept' })).not.toBeOnTheScreen();
  await user.press(button('Cancel offer'));
  await wait(500);
  await user.press(button('No'));
  await wait(500);
  expect(server.sent('UpdateShippingTransactionBuyerCancelOffer')).toHaveLength(0);
  await user.press(button('Cancel offer'));
  await wait(500);
  await user.press(screen.getByTestId('ucl.affirm-reject-dialog.affirm'));
  await wait(3000);
  expect(server.sent('UpdateShippingTransactionBuyerCancelOffer')).toHaveLength(1);
  expect(screen.queryByRole('button', { name: 'Cancel offer' })).not.toBeOnTheScreen();
});

test('a buyer who takes the offer back too late sees the seller’s answer', async () => {
  const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();
  await open(7);
  await user.press(button('Cancel offer'));
  await wait(500);
  server.answer(UpdateShippingTransactionBuyerCancelOfferDocument, async () => {
    // The seller is faster by a moment: only the refusal tells that there is news.
    await new Promise((resolve) => setTimeout(resolve, 500));
    const accepted = { ...offer, transactionState: TransactionState.SellerAcceptedOffer };
    server.answer(ShippingTransactionDocument, { getShippingTransaction: accepted });
    return refusal('OFFER_ANSWERED');
  });
  await user.press(screen.getByTestId('ucl.affirm-reject-dialog.affirm'));
  await wait(1000);
  expect(presentError).toHaveBeenCalledTimes(1);
  expect(button('View receipt')).toBeOnTheScreen();
});

test('an offer that the seller answers meanwhile can no longer be taken back', async () => {
  await open(7);
  expect(button('Cancel offer')).toBeOnTheScreen();
  const accepted = { ...offer, transactionState: TransactionState.SellerAcceptedOffer };
  server.answer(ShippingTransactionDocument, { getShippingTransaction: accepted });
  act(() => realtimeStream.publish({ name: ABLY_SUBSCRIPTION_MSG_NEW_NOTIFICATION }));
  await wait(500);
  expect(button('View receipt')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Cancel offer' })).not.toBeOnTheScreen();
});
