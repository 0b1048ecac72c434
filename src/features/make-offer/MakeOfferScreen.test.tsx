import { act, screen, userEvent } from '@testing-library/react-native';
import * as events from '@/analytics/logEvent';
import { refusal } from '@/data/testing/fakeServer';
import { transformListingDetail } from '@/data/transforms/transformListingDetail';
import { createListing, shipped } from '@/domain/testing/createListing';
import { openScreen, server } from '@/domain/testing/openScreen';
import { MAKE_PICKUP_OFFER } from '@/graphql/generated/pickup';
import { GetShippingPostingInfoDocument } from '@/graphql/generated/post-flow';
import { TransactionState } from '@/graphql/generated/schema';
import { ShippingTransactionDocument } from '@/graphql/generated/shipping-transaction';
import { GET_SUGGESTED_MESSAGES } from '@/graphql/generated/suggested-messages';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { MakeOfferScreen } from './MakeOfferScreen';

const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();
const logEvent = jest.spyOn(events, 'logEvent');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

async function open(userId = 7, changes = {}) {
  const listing = transformListingDetail(createListing(changes));
  if (!listing) throw new Error('No listing');
  const route = LDNavigableRoute.MakeOffer;
  const leadsTo = [LDNavigableRoute.ShippingOffer];
  await openScreen(MakeOfferScreen, { route, params: { listing }, user: { id: userId }, leadsTo });
  await wait(500);
}

const field = () => screen.getByLabelText('Your offer');
const send = () => screen.getByRole('button', { name: 'Make offer' });
const isOpen = () => screen.queryByRole('button', { name: 'Make offer' }) !== null;

test('a refused offer stays in its field, and is sent once the server takes it', async () => {
  server.answer(GET_SUGGESTED_MESSAGES, {});
  server.answer(MAKE_PICKUP_OFFER, () => refusal(403));
  await open();
  expect(send()).toBeDisabled();
  await user.type(field(), '42');
  expect(screen.getByText('This is less than half of the asking price.')).toBeOnTheScreen();
  await user.clear(field());
  await user.type(field(), '70');
  expect(screen.queryByTestId('LowOfferWarning')).not.toBeOnTheScreen();

  await user.press(send());
  await wait(100);
  expect(presentError).toHaveBeenCalledTimes(1);
  expect(field()).toHaveProp('value', '$70');

  server.answer(MAKE_PICKUP_OFFER, { makeOffer: true });
  await user.press(send());
  await wait(100);
  expect(screen.getByText('Offer sent')).toBeOnTheScreen();
  await wait(3000);
  expect(isOpen()).toBe(false);
  expect(server.sent('MakePickupOffer').map(({ variables }) => variables)).toEqual([
    { offerPrice: 70, itemId: '1001' },
    { offerPrice: 70, itemId: '1001' },
  ]);
  const made = logEvent.mock.calls.filter(([name]) => name === 'buyer_offer_made');
  expect(made).toHaveLength(2);
  expect(made[0]?.[1]).toMatchObject({ buyer_id: '7', item_id: '"1001"', offer_price: '70', price: '$85' });
});

test('sellers who sign in on the way to their own item are led back to it', async () => {
  await open(105);
  await wait(1000);
  expect(isOpen()).toBe(false);
});

const offerIn = (transactionState: TransactionState) =>
  server.answer(ShippingTransactionDocument, {
    getShippingTransaction: { transactionState, buyerOfferPrice: '70' },
  });

test('who has offered already reads how much, and can change it', async () => {
  offerIn(TransactionState.BuyerMadeOffer);
  await open(7, { fulfillmentDetails: shipped });
  expect(screen.getByText('You offered $70')).toBeOnTheScreen();
  expect(field()).toHaveProp('value', '$70');
});

test('an offer that was turned down is over, and one that is too high for a parcel says so', async () => {
  offerIn(TransactionState.SellerRejectedOffer);
  server.answer(GetShippingPostingInfoDocument, {
    fetchShippingPostingInfo: { shippingSellerMinItemPrice: '5', shippingSellerMaxItemPrice: '500' },
  });
  await open(7, { fulfillmentDetails: shipped });
  expect(screen.queryByText('You offered $70')).not.toBeOnTheScreen();
  const shipToMe = async (price: string) => {
    await user.clear(field());
    await user.type(field(), price);
    await user.press(screen.getByRole('button', { name: 'Ship to me' }));
    await wait(500);
  };
  await shipToMe('501');
  expect(screen.getByText(/Offers for shipped items end at \$500/)).toBeOnTheScreen();
  expect(screen.queryByText(/^\/shipping-offer/)).not.toBeOnTheScreen();
  await shipToMe('500');
  expect(screen.getByText(/^\/shipping-offer .*"offerPrice":500/)).toBeOnTheScreen();
});
