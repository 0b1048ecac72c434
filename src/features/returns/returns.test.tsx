import { act, screen, userEvent } from '@testing-library/react-native';
import { ABLY_SUBSCRIPTION_MSG_NEW_NOTIFICATION } from '@/data/realtime/messageNames';
import { realtimeStream } from '@/data/realtime/realtimeStream';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import {
  BUYER_CLOSE_REFUND,
  BUYER_REQUEST_REFUND,
  GET_BUYER_RETURN_VIEW,
  GET_SELLER_RETURN_VIEW,
  SELLER_ACCEPT_REFUND,
} from '@/graphql/generated/refunds';
import { ReturnViewState } from '@/graphql/generated/schema';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { FlowRoute, LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { InspectListingScreen } from './buyer/InspectListingScreen';
import { LDBuyerSelfResolutionNavigator } from './buyer/LDBuyerSelfResolutionNavigator';
import { priceString } from './priceString';
import { SellerRefundRequestScreen } from './seller/SellerRefundRequestScreen';

const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const button = (name: string) => screen.getByRole('button', { name });

const returnData = { returnId: 'r-1', itemTitle: 'Mantel clock', buyerName: 'Maya', buyerDebitAmount: 69 };

test.each([
  [undefined, '$0.00'],
  [0, '$0.00'],
  [Number.NaN, '$0.00'],
  [12.5, '$12.50'],
  [1234.567, '$1234.57'],
])('%s dollars are written as %s', (amount, text) => {
  expect(priceString(amount)).toBe(text);
});

test('a buyer describes what is wrong before the seller hears of it', async () => {
  const view = { returnView: ReturnViewState.BuyerViewWaitingForInspection, returnData };
  server.answer(GET_BUYER_RETURN_VIEW, { getReturnBuyerView: view });
  server.answer(BUYER_REQUEST_REFUND, () => refusal(500));
  await openScreen(LDBuyerSelfResolutionNavigator, {
    route: FlowRoute.BuyerReturn,
    params: { screen: LDNavigableRoute.InspectListing, params: { returnId: 'r-1' } },
    user: {},
    leadsTo: ['RootBottomTab'],
  });
  await wait(500);
  await user.press(button('Request refund'));
  await wait(500);
  await user.press(button('Send request'));
  await wait(100);
  expect(screen.getByText(/Please add a description/)).toBeOnTheScreen();
  expect(server.sent('BuyerRequestRefund')).toHaveLength(0);

  await user.type(screen.getByLabelText('What’s wrong with it?'), 'It runs backwards');
  await user.press(button('Back'));
  await wait(500);
  await user.press(button('Request refund'));
  await wait(500);
  // Other words have come from another phone: these ones aren't there.
  const requested = { returnView: ReturnViewState.BuyerViewBuyerRequestedReturn, returnData };
  server.answer(GET_BUYER_RETURN_VIEW, { getReturnBuyerView: requested });
  await user.press(button('Send request'));
  await wait(100);
  expect(presentError).toHaveBeenCalledTimes(1);
  expect(screen.getByDisplayValue('It runs backwards')).toBeOnTheScreen();

  server.answer(BUYER_REQUEST_REFUND, { returnBuyerRequest: true });
  await user.press(button('Send request'));
  await wait(3000);
  expect(screen.getByText('RootBottomTab {"screen":"Inbox"}')).toBeOnTheScreen();
});

test('a buyer who is content too late reads why, and stays on the page', async () => {
  const view = { returnView: ReturnViewState.BuyerViewWaitingForInspection, returnData };
  server.answer(GET_BUYER_RETURN_VIEW, { getReturnBuyerView: view });
  server.answer(BUYER_CLOSE_REFUND, () => refusal('RETURN_CLOSED', 'The time for it is over.'));
  const params = { returnId: 'r-1' };
  await openScreen(InspectListingScreen, { route: LDNavigableRoute.InspectListing, params, user: {} });
  await wait(500);
  await user.press(button('Looks good'));
  await wait(500);
  expect(presentError).toHaveBeenCalledTimes(1);
  expect(button('Looks good')).toBeEnabled();
});

const { SellerViewSellerAcceptedReturn, SellerViewSellerDeclinedReturn } = ReturnViewState;
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

test.each([
  ['it is taken back', SellerViewSellerAcceptedReturn, 4, /^Send it back by/, 'Got it'],
  ['it isn’t', SellerViewSellerDeclinedReturn, 4, /^You can ask Lindora for help until/, 'Get help'],
  [
    'it isn’t, and nobody was asked',
    SellerViewSellerDeclinedReturn,
    -1,
    /^The seller has been paid/,
    'Got it',
  ],
])('a buyer reads what follows when %s', async (_, returnView, days, text, next) => {
  const dates = {
    sellerAcceptReturnExpirationTime: inDays(days),
    buyerProtectionClaimExpirationTime: inDays(days),
  };
  const view = { returnView, returnData: { ...returnData, ...dates } };
  server.answer(GET_BUYER_RETURN_VIEW, { getReturnBuyerView: view });
  const params = { returnId: 'r-1' };
  await openScreen(InspectListingScreen, { route: LDNavigableRoute.InspectListing, params, user: {} });
  await wait(500);
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(button(next)).toBeOnTheScreen();
});

test('a return that didn’t load is asked for again', async () => {
  server.answer(GET_BUYER_RETURN_VIEW, () => refusal(500));
  const params = { returnId: 'r-1' };
  await openScreen(InspectListingScreen, { route: LDNavigableRoute.InspectListing, params, user: {} });
  await wait(30_000);
  const view = { returnView: ReturnViewState.BuyerViewWaitingForInspection, returnData };
  server.answer(GET_BUYER_RETURN_VIEW, { getReturnBuyerView: view });
  await user.press(button('Try again'));
  await wait(500);
  expect(button('Looks good')).toBeOnTheScreen();
});

test('a buyer who waits for the seller’s answer reads it once it is there', async () => {
  const view = { returnView: ReturnViewState.BuyerViewBuyerRequestedReturn, returnData };
  server.answer(GET_BUYER_RETURN_VIEW, { getReturnBuyerView: view });
  const params = { returnId: 'r-1' };
  await openScreen(InspectListingScreen, { route: LDNavigableRoute.InspectListing, params, user: {} });
  await wait(500);
  expect(screen.getByText('You’ve asked for a refund')).toBeOnTheScreen();
  const answered = { returnView: SellerViewSellerAcceptedReturn, returnData };
  server.answer(GET_BUYER_RETURN_VIEW, { getReturnBuyerView: answered });
  act(() => realtimeStream.publish({ name: ABLY_SUBSCRIPTION_MSG_NEW_NOTIFICATION }));
  await wait(500);
  expect(screen.getByText('The seller takes it back')).toBeOnTheScreen();
});

test('a seller gives one answer', async () => {
  const view = { returnView: ReturnViewState.SellerViewBuyerRequestedReturn, returnData };
  server.answer(GET_SELLER_RETURN_VIEW, { getReturnSellerView: view });
  let accept: () => void = () => undefined;
  server.answer(SELLER_ACCEPT_REFUND, async () => {
    await new Promise<void>((resolve) => {
      accept = resolve;
    });
    return { returnSellerAccept: { returnData: { sellerAcceptReturnExpirationTime: '2025-01-05' } } };
  });
  await openScreen(SellerRefundRequestScreen, {
    route: LDNavigableRoute.BuyerRequestedRefund,
    params: { returnId: 'r-1' },
    user: {},
    leadsTo: [LDNavigableRoute.SellerAcceptedRefund, LDNavigableRoute.SellerDeclinedRefund],
  });
  await wait(500);
  await user.press(button('Accept'));
  await wait(100);
  expect(button('Decline')).toBeDisabled();
  accept();
  await wait(500);
  expect(screen.getByText(/^\/seller-return\/accepted/)).toBeOnTheScreen();
});

test('a seller who wasn’t asked for a refund sees the item', async () => {
  const view = { returnView: ReturnViewState.BuyerViewInspectionClosed, returnData };
  server.answer(GET_SELLER_RETURN_VIEW, { getReturnSellerView: view });
  const params = { returnId: 'r-1' };
  await openScreen(SellerRefundRequestScreen, {
    route: LDNavigableRoute.BuyerRequestedRefund,
    params,
    user: {},
  });
  await wait(100);
  expect(screen.getByText('Mantel clock')).toBeOnTheScreen();
});

test.each([
  ['can still ask Lindora', 4, /^The buyer can ask Lindora for help until/],
  ['can’t any more', -1, /^The buyer could ask/],
  ['has asked', undefined, /^The buyer has asked Lindora for help\.$/],
])('a seller who has declined reads that the buyer %s', async (_, days, text) => {
  const buyerProtectionClaimExpirationTime = days === undefined ? null : inDays(days);
  const data = { ...returnData, buyerProtectionClaimExpirationTime };
  const view = { returnView: SellerViewSellerDeclinedReturn, returnData: data };
  server.answer(GET_SELLER_RETURN_VIEW, { getReturnSellerView: view });
  const params = { returnId: 'r-1' };
  await openScreen(SellerRefundRequestScreen, {
    route: LDNavigableRoute.BuyerRequestedRefund,
    params,
    user: {},
  });
  await wait(500);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
