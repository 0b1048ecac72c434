import { act, screen, userEvent } from '@testing-library/react-native';
import * as appsflyer from '@/analytics/appsflyer';
import * as analytics from '@/analytics/LdAnalyticsApp';
import { refusal } from '@/data/testing/fakeServer';
import { transformListingDetail } from '@/data/transforms/transformListingDetail';
import { createListing, shipped } from '@/domain/testing/createListing';
import { openScreen, server } from '@/domain/testing/openScreen';
import { BEST_SHIPPING_OPTION, CONFIRM_ORDER, CREATE_ORDER } from '@/graphql/generated/orders';
import { UPDATE_SHIPPING_TRANSACTION_BUYER_ADDRESS } from '@/graphql/generated/shipping-changes';
import {
  CreateShippingTransactionDocument,
  UpdateShippingTransactionBuyerMakeOfferDocument,
} from '@/graphql/generated/shipping-transaction';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { type ShippingOfferParams, ShippingOfferType } from '@/navigation/routes/shipping';
import { ShippingAddressScreen } from './ShippingAddressScreen';
import { ShippingOfferScreen } from './ShippingOfferScreen';

const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const button = (name: string | RegExp) => screen.getByRole('button', { name });

const card = { uuid: 'card-1', type: 'card', creditCard: { displayName: 'Visa', lastFour: '4242' } };
const offered = {
  transactionId: 't-1',
  buyerOfferPrice: '60',
  buyerAddress: null,
  buyerPaymentMethod: card,
  offerSummary: { offerPrice: { name: 'Item', value: '60' }, totalAmount: { name: 'Total', value: '69' } },
};

async function open(params: Partial<ShippingOfferParams> = {}) {
  const listing = transformListingDetail(createListing({ fulfillmentDetails: shipped }));
  if (!listing) throw new Error('No listing');
  await openScreen(ShippingOfferScreen, {
    route: LDNavigableRoute.ShippingOffer,
    params: { listing, offerType: ShippingOfferType.Default, offerPrice: 60, ...params },
    user: { id: 7 },
    screens: { [LDNavigableRoute.ShippingAddress]: ShippingAddressScreen },
    leadsTo: [LDNavigableRoute.OrderConfirmation],
  });
  await wait(500);
}

test('an offer needs an address, and stays as it is when the server refuses it', async () => {
  server.answer(CreateShippingTransactionDocument, { createShippingTransaction: offered });
  server.answer(UPDATE_SHIPPING_TRANSACTION_BUYER_ADDRESS, ({ transactionId: _, ...buyerAddress }) => ({
    updateShippingTransactionBuyerAddress: { ...offered, buyerAddress },
  }));
  server.answer(UpdateShippingTransactionBuyerMakeOfferDocument, () => refusal(500));
  const onOfferMade = jest.fn();
  await open({ onOfferMade });

  await user.press(button('Send offer'));
  await wait(100);
  expect(screen.getByText('Please add an address.')).toBeOnTheScreen();

  await user.press(button(/Please add an address/));
  await wait(500);
  await user.type(screen.getByLabelText('Full name'), 'Maya');
  await user.press(button('Save address'));
  await wait(100);
  expect(screen.getAllByText(/Required/).length).toBeGreaterThan(0);
  expect(server.sent('UpdateShippingTransactionBuyerAddress')).toHaveLength(0);
  await user.type(screen.getByLabelText('Address'), '1 Elm St');
  await user.type(screen.getByLabelText('City'), 'Peoria');
  await user.type(screen.getByLabelText('State'), 'IL');
  await user.type(screen.getByLabelText('ZIP code'), '61602');
  await user.press(button('Save address'));
  await wait(1000);
  expect(screen.getByText(/Peoria, IL 61602/)).toBeOnTheScreen();

  await user.press(button('Send offer'));
  await wait(100);
  expect(presentError).toHaveBeenCalledTimes(1);
  server.answer(UpdateShippingTransactionBuyerMakeOfferDocument, {
    updateShippingTransactionBuyerMakeOffer: offered,
  });
  await user.press(button('Send offer'));
  await wait(4000);
  expect(onOfferMade).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('button', { name: 'Send offer' })).not.toBeOnTheScreen();
});

test('the wallet of another phone is no way to pay', async () => {
  const buyerPaymentMethod = { uuid: 'wallet-1', type: 'applepaycard' };
  const buyerAddress = { city: 'Peoria' };
  server.answer(CreateShippingTransactionDocument, {
    createShippingTransaction: { ...offered, buyerAddress, buyerPaymentMethod },
  });
  await open({ offerType: ShippingOfferType.BuyNow });
  // What it costs is the server's business.
  expect(server.sent('CreateShippingTransaction')[0]?.variables).not.toHaveProperty('offerPrice');
  await user.press(button('Pay $69.00'));
  await wait(100);
  expect(screen.getByText('Please choose how to pay.')).toBeOnTheScreen();
});

test('an order in a store waits for no marketing service, and can be tried again', async () => {
  jest.spyOn(analytics, 'getAnalyticsInstanceId').mockReturnValue(new Promise(() => {}));
  jest.spyOn(appsflyer, 'getAppsFlyerUID').mockRejectedValue(new Error('Blocked'));
  server.answer(BEST_SHIPPING_OPTION, { bestShippingOption: { priority: 'STANDARD' } });
  server.answer(CREATE_ORDER, () => refusal(500));
  server.answer(CONFIRM_ORDER, { confirmOrder: true });
  await open({ offerType: ShippingOfferType.Merchant });
  await wait(3000);
  expect(server.sent('createOrder')[0]?.variables).toMatchObject({ shippingPriority: 'STANDARD' });

  server.answer(CREATE_ORDER, {
    createOrder: {
      orderId: 'o-1',
      buyerDetails: { address: { city: 'Peoria' } },
      paymentDetail: { paymentMethod: card },
    },
  });
  await user.press(button('Try again'));
  await wait(3000);
  await user.press(button('Place order'));
  await wait(4000);
  expect(server.sent('confirmOrder')).toHaveLength(1);
  expect(screen.getByText(/^\/order-confirmation .*"orderId":"o-1"/)).toBeOnTheScreen();
});
