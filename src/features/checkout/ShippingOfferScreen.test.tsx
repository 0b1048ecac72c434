import { useQuery } from '@apollo/client/react';
import { act, screen, userEvent } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import * as appsflyer from '@/analytics/appsflyer';
import * as analytics from '@/analytics/LdAnalyticsApp';
import { LDSellingAnalyticsController } from '@/analytics/selling/LDSellingAnalyticsController';
import { type Known, refusal } from '@/data/testing/fakeServer';
import { transformListingDetail } from '@/data/transforms/transformListingDetail';
import { EWalletType } from '@/domain/payments/eWalletType';
import { createListing, shipped } from '@/domain/testing/createListing';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetItemDetailDataByListingIdDocument } from '@/graphql/generated/item-detail';
import { GetListingDetailByListingIdDocument } from '@/graphql/generated/listing-detail';
import { BEST_SHIPPING_OPTION, CONFIRM_ORDER, CREATE_ORDER } from '@/graphql/generated/orders';
import { TransactionState } from '@/graphql/generated/schema';
import {
  UPDATE_SHIPPING_OFFER_PRICE,
  UPDATE_SHIPPING_TRANSACTION_BUYER_ADDRESS,
} from '@/graphql/generated/shipping-changes';
import {
  CreateShippingTransactionDocument,
  UpdateShippingTransactionBuyerMakeOfferDocument,
} from '@/graphql/generated/shipping-transaction';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { navigationRef } from '@/navigation/navigationRef';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { MessagesRoute } from '@/navigation/routes/messages';
import {
  type ShippingOfferParams,
  ShippingOfferType,
  type ShippingTransactionView,
} from '@/navigation/routes/shipping';
import * as os from '@/platform/device/os';
import { WalletClosedError } from '@/platform/services/WalletClosedError';
import { wallets } from '@/platform/services/wallets';
import { EditOfferPriceScreen } from './EditOfferPriceScreen';
import { ShippingAddressScreen } from './ShippingAddressScreen';
import { ShippingOfferScreen } from './ShippingOfferScreen';

jest.mock('@/platform/device/os', () => ({
  __esModule: true,
  ...jest.requireActual('@/platform/device/os'),
}));

const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => {
  jest.useRealTimers();
  jest.replaceProperty(os, 'OS', 'android');
});

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const button = (name: string | RegExp) => screen.getByRole('button', { name });

const messagesRead = () => presentError.mock.calls.map(([{ ldException }]) => Object(ldException).message);

const card = { uuid: 'card-1', type: 'card', creditCard: { displayName: 'Visa', lastFour: '4242' } };
const offered = {
  transactionId: 't-1',
  buyerOfferPrice: '60',
  buyerAddress: null,
  buyerPaymentMethod: card,
  offerSummary: { offerPrice: { name: 'Item', value: '60' }, totalAmount: { name: 'Total', value: '69' } },
};

async function open(params: Partial<ShippingOfferParams> = {}, Screen: ComponentType = ShippingOfferScreen) {
  const listing = transformListingDetail(createListing({ fulfillmentDetails: shipped }));
  if (!listing) throw new Error('No listing');
  await openScreen(Screen, {
    route: LDNavigableRoute.ShippingOffer,
    params: { listing, offerType: ShippingOfferType.Default, offerPrice: 60, ...params },
    user: { id: 7 },
    screens: {
      [LDNavigableRoute.ShippingAddress]: ShippingAddressScreen,
      [LDNavigableRoute.EditOfferPrice]: EditOfferPriceScreen,
    },
    leadsTo: [LDNavigableRoute.OrderConfirmation, MessagesRoute.Discussion],
  });
  await wait(500);
}

test('an offer needs an address, and stays as it is when the server refuses it', async () => {
  let transaction: Known<ShippingTransactionView> = offered;
  server.answer(CreateShippingTransactionDocument, () => ({ createShippingTransaction: transaction }));
  server.answer(UPDATE_SHIPPING_TRANSACTION_BUYER_ADDRESS, ({ transactionId: _, ...buyerAddress }) => {
    transaction = { ...offered, buyerAddress };
    return { updateShippingTransactionBuyerAddress: transaction };
  });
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

const ready = { ...offered, buyerAddress: { city: 'Peoria' } };

/** As the server has it at this price. */
const at = (price: string, changes = {}) => ({
  ...ready,
  buyerOfferPrice: price,
  offerSummary: { totalAmount: { name: 'Total', value: String(Number(price) + 9) } },
  ...changes,
});

function CheckoutOverItem() {
  const variables = { listingId: 'mantel-clock-1001', isLoggedIn: true };
  useQuery(GetItemDetailDataByListingIdDocument, { variables });
  const { data } = useQuery(GetListingDetailByListingIdDocument, { variables });
  return (
    <>
      <Text>{data?.listing?.isSold === false && 'For sale'}</Text>
      <ShippingOfferScreen />
    </>
  );
}

test('a changed offer shows what it comes to before it is sent, and leaves the item for sale', async () => {
  server.answer(CreateShippingTransactionDocument, ({ offerPrice }) => ({
    createShippingTransaction: at(offerPrice ?? ''),
  }));
  server.answer(UPDATE_SHIPPING_OFFER_PRICE, ({ offerPrice }) => ({
    updateShippingTransactionOfferPrice: at(String(offerPrice)),
  }));
  server.answer(UpdateShippingTransactionBuyerMakeOfferDocument, {
    updateShippingTransactionBuyerMakeOffer: at('50', { transactionState: TransactionState.BuyerMadeOffer }),
  });
  const trackSold = jest.spyOn(LDSellingAnalyticsController, 'trackMarkSoldEvent');
  server.answer(GetItemDetailDataByListingIdDocument, { listing: createListing() });
  server.answer(GetListingDetailByListingIdDocument, { listing: createListing() });
  await open({}, CheckoutOverItem);
  server.hold('GetItemDetailDataByListingId');
  await user.press(screen.getByText('Change your offer'));
  await wait(500);
  await user.clear(screen.getByLabelText('Your offer'));
  await user.type(screen.getByLabelText('Your offer'), '50');
  await user.press(button('Save'));
  await wait(1000);
  expect(screen.getByText('$59.00')).toBeOnTheScreen();
  await user.press(button('Send offer'));
  await wait(500);
  expect(screen.getByText('Offer sent')).toBeOnTheScreen();
  expect(screen.getByText('For sale')).toBeOnTheScreen();
  expect(server.sent('GetItemDetailDataByListingId')).toHaveLength(2);
  // A browser's own Back heeds no spinner, and would lead back to the offer as if it hadn't been sent.
  act(() => navigationRef.goBack());
  expect(button('Send offer')).toBeOnTheScreen();
  await wait(4000);
  expect(screen.queryByRole('button', { name: 'Send offer' })).not.toBeOnTheScreen();
  expect(trackSold).not.toHaveBeenCalled();
});

test.each([
  ['a price that its seller has changed', at('80'), 'Pay $89.00'],
  ['an address that was changed on another phone', at('60', { buyerAddress: { city: 'Joliet' } }), /Joliet/],
])('%s is shown instead of paid', async (_name, changed, shown) => {
  server.answer(CreateShippingTransactionDocument, { createShippingTransaction: at('60') });
  await open({ offerType: ShippingOfferType.BuyNow });
  server.answer(CreateShippingTransactionDocument, { createShippingTransaction: changed });
  await user.press(button('Pay $69.00'));
  await wait(500);
  expect(server.sent('UpdateShippingTransactionBuyerMakeOffer')).toHaveLength(0);
  expect(presentError).toHaveBeenCalledTimes(1);
  expect(button(shown)).toBeOnTheScreen();
});

test('a new price and a new text are read one after the other', async () => {
  server.answer(CreateShippingTransactionDocument, { createShippingTransaction: at('60') });
  await open({ offerType: ShippingOfferType.BuyNow });
  server.answer(CreateShippingTransactionDocument, { createShippingTransaction: at('80') });
  server.answer(GetListingDetailByListingIdDocument, { listing: createListing({ description: 'Broken.' }) });
  await user.press(button('Pay $69.00'));
  await wait(500);
  expect(messagesRead()).toEqual([expect.stringMatching(/look at the price/)]);
  await user.press(button('Pay $89.00'));
  await wait(500);
  expect(messagesRead()).toEqual([expect.anything(), expect.stringMatching(/look at the item again/)]);
  expect(server.sent('UpdateShippingTransactionBuyerMakeOffer')).toHaveLength(0);
});

test('who would offer more than the seller asks by now hears of it once', async () => {
  server.answer(CreateShippingTransactionDocument, { createShippingTransaction: at('60') });
  server.answer(UpdateShippingTransactionBuyerMakeOfferDocument, () => refusal(500));
  server.answer(GetListingDetailByListingIdDocument, { listing: createListing({ price: '50' }) });
  await open();
  await user.press(button('Send offer'));
  await wait(500);
  expect(messagesRead()).toEqual(['The seller asks only $50 now. You haven’t been charged.']);
  expect(server.sent('UpdateShippingTransactionBuyerMakeOffer')).toHaveLength(0);
  await user.press(button('Send offer'));
  await wait(500);
  expect(server.sent('UpdateShippingTransactionBuyerMakeOffer')).toHaveLength(1);
});

test('who comes too late reads so, and isn’t asked to try again', async () => {
  const error = { title: 'No longer for sale', description: 'You haven’t been charged.' };
  server.answer(CreateShippingTransactionDocument, () =>
    refusal('NOT_FOR_SALE', 'Refused', { originalError: { error } }),
  );
  await open({ offerType: ShippingOfferType.BuyNow });
  expect(screen.getByText('No longer for sale')).toBeOnTheScreen();
  expect(screen.getByText('You haven’t been charged.')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Try again' })).not.toBeOnTheScreen();
});

test('what can’t be bought any more is no longer sold on the page below, either', async () => {
  server.answer(GetItemDetailDataByListingIdDocument, { listing: createListing() });
  server.answer(CreateShippingTransactionDocument, { createShippingTransaction: at('60') });
  await open({ offerType: ShippingOfferType.BuyNow }, CheckoutOverItem);
  expect(server.sent('GetItemDetailDataByListingId')).toHaveLength(1);
  server.answer(CreateShippingTransactionDocument, () => refusal(500));
  await user.press(button('Pay $69.00'));
  await wait(500);
  expect(server.sent('GetItemDetailDataByListingId')).toHaveLength(2);
});

test('who has paid on another phone meanwhile isn’t asked to pay again', async () => {
  const buyerPaymentMethod = { uuid: 'wallet-1', type: EWalletType.GooglePay };
  const unpaid = at('60', { buyerPaymentMethod });
  server.answer(CreateShippingTransactionDocument, { createShippingTransaction: unpaid });
  const pay = jest.spyOn(wallets.googlePay, 'pay').mockResolvedValue('nonce');
  await open({ offerType: ShippingOfferType.BuyNow });
  server.answer(CreateShippingTransactionDocument, {
    createShippingTransaction: { ...unpaid, transactionState: TransactionState.SellerAcceptedOffer },
  });
  await user.press(button('Pay $69.00'));
  await wait(500);
  expect(screen.getByText('It’s yours')).toBeOnTheScreen();
  expect(pay).not.toHaveBeenCalled();
  expect(server.sent('UpdateShippingTransactionBuyerMakeOffer')).toHaveLength(0);
  await wait(4000);
});

test.each([
  ['before they send another one', true],
  ['while it is on its way', false],
])('whose earlier offer is taken %s reads what they pay', async (_name, isTakenBefore) => {
  const taken = at('66', { transactionState: TransactionState.SellerAcceptedOffer });
  const take = () => server.answer(CreateShippingTransactionDocument, { createShippingTransaction: taken });
  server.answer(CreateShippingTransactionDocument, { createShippingTransaction: at('60') });
  server.answer(UpdateShippingTransactionBuyerMakeOfferDocument, () => {
    take();
    return refusal('NOT_FOR_SALE');
  });
  await open();
  if (isTakenBefore) take();
  await user.press(button('Send offer'));
  await wait(1000);
  expect(screen.queryByText('It’s yours')).not.toBeOnTheScreen();
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  const title = 'The seller took your earlier offer';
  const message = 'It’s yours for $75.00 with shipping.';
  expect(presentError).toHaveBeenCalledWith({
    ldException: { title, message },
    onDismiss: expect.anything(),
  });
  act(() => presentError.mock.lastCall?.[0].onDismiss?.());
  expect(navigationRef.getCurrentRoute()?.name).toBe(MessagesRoute.Discussion);
});

test('an item that its seller has rewritten is offered for only by who has heard of it', async () => {
  server.answer(CreateShippingTransactionDocument, { createShippingTransaction: at('60') });
  server.answer(UpdateShippingTransactionBuyerMakeOfferDocument, {
    updateShippingTransactionBuyerMakeOffer: at('60', { transactionState: TransactionState.BuyerMadeOffer }),
  });
  server.answer(GetListingDetailByListingIdDocument, { listing: createListing({ description: 'Broken.' }) });
  await open();
  await user.press(button('Send offer'));
  await wait(500);
  expect(server.sent('UpdateShippingTransactionBuyerMakeOffer')).toHaveLength(0);
  expect(presentError).toHaveBeenCalledTimes(1);
  await user.press(button('Send offer'));
  await wait(500);
  expect(screen.getByText('Offer sent')).toBeOnTheScreen();
  await wait(4000);
});

test('who can’t hear whether they have paid isn’t told that it failed, and pays once', async () => {
  server.answer(CreateShippingTransactionDocument, { createShippingTransaction: at('60') });
  server.answer(UpdateShippingTransactionBuyerMakeOfferDocument, () => {
    server.forget();
    throw new TypeError('Network request failed');
  });
  await open({ offerType: ShippingOfferType.BuyNow });
  await user.press(button('Pay $69.00'));
  await wait(500);
  const explanation = expect.objectContaining({ title: 'Your payment isn’t confirmed yet' });
  expect(presentError).toHaveBeenCalledWith({ error: expect.objectContaining({ explanation }) });

  server.answer(CreateShippingTransactionDocument, {
    createShippingTransaction: at('60', { transactionState: TransactionState.SellerAcceptedOffer }),
  });
  await user.press(button('Pay $69.00'));
  await wait(500);
  expect(screen.getByText('It’s yours')).toBeOnTheScreen();
  expect(server.sent('UpdateShippingTransactionBuyerMakeOffer')).toHaveLength(0);
  await wait(4000);
});

test('who comes back to what they have bought already reads so, and is led out of the checkout', async () => {
  server.answer(CreateShippingTransactionDocument, {
    createShippingTransaction: at('60', { transactionState: TransactionState.SellerAcceptedOffer }),
  });
  await open({ offerType: ShippingOfferType.BuyNow });
  expect(screen.getByText('It’s yours')).toBeOnTheScreen();
  await wait(4000);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
});

test.each([
  ['who closes their wallet buys nothing, and hears nothing', new WalletClosedError(), 0],
  ['who can’t pay with their wallet buys nothing, and hears of it', new Error('No connection'), 1],
])('%s', async (_name, error, told) => {
  const buyerPaymentMethod = { uuid: 'wallet-1', type: EWalletType.GooglePay };
  server.answer(CreateShippingTransactionDocument, {
    createShippingTransaction: at('60', { buyerPaymentMethod }),
  });
  const pay = jest.spyOn(wallets.googlePay, 'pay').mockRejectedValueOnce(error);
  await open({ offerType: ShippingOfferType.BuyNow });
  await user.press(button('Pay $69.00'));
  await wait(500);
  expect(pay).toHaveBeenCalledTimes(1);
  expect(server.sent('UpdateShippingTransactionBuyerMakeOffer')).toHaveLength(0);
  expect(presentError).toHaveBeenCalledTimes(told);
  expect(button('Pay $69.00')).toBeEnabled();
});

test.each([
  ['success', () => ({ updateShippingTransactionBuyerMakeOffer: at('60') })],
  ['failure', () => refusal('PAYMENT_REFUSED')],
])('the sheet of Apple Pay ends in %s as the server has it', async (outcome, answer) => {
  jest.replaceProperty(os, 'OS', 'ios');
  const buyerPaymentMethod = { uuid: 'wallet-1', type: EWalletType.ApplePay };
  const purchase = at('60', { buyerPaymentMethod });
  server.answer(CreateShippingTransactionDocument, { createShippingTransaction: purchase });
  server.answer(UpdateShippingTransactionBuyerMakeOfferDocument, answer);
  jest.spyOn(wallets.applePay, 'pay').mockResolvedValue('nonce');
  const complete = jest.spyOn(wallets.applePay, 'complete').mockReturnValue();
  await open({ offerType: ShippingOfferType.BuyNow });
  await user.press(button('Pay $69.00'));
  await wait(500);
  expect(complete.mock.calls).toEqual([[outcome]]);
  await wait(4000);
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
