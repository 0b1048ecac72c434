import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { connectBackend, loseAnswer } from '@/domain/testing/connectBackend';
import { openScreen } from '@/domain/testing/openScreen';
import { ShippingOfferScreen } from '@/features/checkout/ShippingOfferScreen';
import { InspectListingScreen } from '@/features/returns/buyer/InspectListingScreen';
import { RequestRefundScreen } from '@/features/returns/buyer/RequestRefundScreen';
import { CONFIRM_ORDER, CREATE_ORDER } from '@/graphql/generated/orders';
import { BUYER_CLOSE_REFUND, BUYER_REQUEST_REFUND, SELLER_ACCEPT_REFUND } from '@/graphql/generated/refunds';
import {
  SELLER_ACCEPT_SHIPPING_OFFER,
  UPDATE_SHIPPING_TRANSACTION_BUYER_ADDRESS,
  UPDATE_SHIPPING_TRANSACTION_PAYMENT_METHOD,
} from '@/graphql/generated/shipping-changes';
import {
  CreateShippingTransactionDocument,
  UpdateShippingTransactionBuyerMakeOfferDocument,
} from '@/graphql/generated/shipping-transaction';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ShippingOfferType } from '@/navigation/routes/shipping';
import { pressBack } from '@/platform/screen/back.web';
import { listings } from '../../backend/modules/listings/listings';
import { sales } from '../../backend/modules/orders/sales';
import { paymentMethods } from '../../backend/modules/payments/paymentMethods';
import { payments } from '../../backend/modules/payments/payments';
import { answerBackKey } from './navigation/answerBackKey.web';

answerBackKey();
const { backend, signIn, disturb, goOffline, goOnline } = connectBackend();

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

const BUYER = 101;
const TEAPOT = 'Red enamel teapot';
const CLOCK = 'Alarm clock with two bells';

function find(title: string) {
  const listing = listings(backend.world)
    .all()
    .find((one) => one.title === title);
  if (!listing) throw new Error(`Nobody sells "${title}"`);
  return listing;
}

const change = (title: string, next: Parameters<ReturnType<typeof listings>['change']>[1]) =>
  listings(backend.world).change(find(title), next);

const ofBuyer = (title: string) =>
  payments(backend.world)
    .of(BUYER)
    .filter(({ itemId }) => itemId === find(title).id);

const movePost = () => backend.send('POST', '/dev/api/act', { id: 'move-parcel' });

async function openCheckout(title: string, offerType: ShippingOfferType, offerPrice?: number) {
  const { id, listingId, sellerId, price } = find(title);
  signIn('buyer');
  await openScreen(ShippingOfferScreen, {
    route: LDNavigableRoute.ShippingOffer,
    params: {
      listing: { id, listingId, ownerId: sellerId, title, price: String(price) },
      offerType,
      offerPrice,
    },
    leadsTo: [LDNavigableRoute.OrderConfirmation, LDNavigableRoute.ErrorDialog],
  });
  await wait(1000);
}

/** The same from a phone that shows nothing here. */
async function buyElsewhere(offerPrice?: string) {
  const item = { buyerId: BUYER, listingId: find(TEAPOT).listingId, offerPrice };
  const { data } = await backend.ask(CreateShippingTransactionDocument, item, { as: 'buyer' });
  const transactionId = data?.createShippingTransaction?.transactionId ?? '';
  await backend.ask(UpdateShippingTransactionBuyerMakeOfferDocument, { transactionId }, { as: 'buyer' });
}

async function orderElsewhere() {
  const item = { buyerId: String(BUYER), listingId: find(CLOCK).listingId, shippingPriority: 'STANDARD' };
  const { data } = await backend.ask(CREATE_ORDER, item, { as: 'buyer' });
  await backend.ask(CONFIRM_ORDER, { orderId: data?.createOrder?.orderId ?? '' }, { as: 'buyer' });
}

async function acceptOffers() {
  for (const { id } of sales(backend.world).openOffers(find(TEAPOT).listingId)) {
    const answer = { transactionId: id, sellerPhoneNumber: '2175550105' };
    await backend.ask(SELLER_ACCEPT_SHIPPING_OFFER, answer, { as: 'seller' });
  }
}

const returnId = () => sales(backend.world).agreed(find(TEAPOT).listingId)?.id ?? '';

async function openReturn() {
  if (!returnId()) {
    await buyElsewhere();
    await movePost();
    await movePost();
  }
  signIn('buyer');
  await openScreen(InspectListingScreen, {
    route: LDNavigableRoute.InspectListing,
    params: { returnId: returnId() },
    screens: { [LDNavigableRoute.RequestRefund]: RequestRefundScreen },
    leadsTo: ['RootBottomTab', LDNavigableRoute.ErrorDialog],
  });
  await wait(500);
  const request = screen.queryByRole('button', { name: 'Request refund' });
  if (!request) return;
  await user.press(request);
  await wait(500);
  await user.type(screen.getByLabelText('What’s wrong with it?'), 'The spout is broken.');
}

async function takeBack() {
  await backend.ask(SELLER_ACCEPT_REFUND, { returnId: returnId() }, { as: 'seller' });
  await movePost();
  await movePost();
}

interface Deal {
  title: string;
  open: () => Promise<void>;
  /** The last button. */
  button: RegExp;
  /** What it sends. */
  operation: string;
  done: RegExp;
  elsewhere: () => Promise<void>;
  /** What follows by itself, so that the money can be counted. */
  end?: () => Promise<void>;
  /** Makes it impossible. */
  prevent: () => unknown;
  /** How often money has gone where it belongs. */
  count: () => number;
}

const MAKE_OFFER = 'UpdateShippingTransactionBuyerMakeOffer';

const atItsPrice: Deal = {
  title: TEAPOT,
  open: () => openCheckout(TEAPOT, ShippingOfferType.BuyNow),
  button: /^Pay \$/,
  operation: MAKE_OFFER,
  done: /It’s yours/,
  elsewhere: buyElsewhere,
  prevent: () => change(TEAPOT, { state: 'SOLD' }),
  count: () => ofBuyer(TEAPOT).length,
};

const deals: Record<string, Deal> = {
  'an item at its price': atItsPrice,
  'an offer that the seller accepts': {
    title: TEAPOT,
    open: () => openCheckout(TEAPOT, ShippingOfferType.Default, 15),
    button: /^Send offer/,
    operation: MAKE_OFFER,
    done: /Offer sent/,
    elsewhere: () => buyElsewhere('15'),
    end: acceptOffers,
    prevent: () => change(TEAPOT, { state: 'SOLD' }),
    count: () => ofBuyer(TEAPOT).length,
  },
  'a store’s order': {
    title: CLOCK,
    open: () => openCheckout(CLOCK, ShippingOfferType.Merchant),
    button: /^Place order/,
    operation: 'confirmOrder',
    done: /Order placed/,
    elsewhere: orderElsewhere,
    prevent: () => change(CLOCK, { state: 'SOLD' }),
    count: () => ofBuyer(CLOCK).length,
  },
  'a return': {
    title: TEAPOT,
    open: openReturn,
    button: /^Send request/,
    operation: 'BuyerRequestRefund',
    done: /Request sent|You’ve asked for a refund/,
    elsewhere: async () => {
      const request = { returnId: returnId(), reasonDescription: 'The spout is broken.' };
      await backend.ask(BUYER_REQUEST_REFUND, request, { as: 'buyer' });
    },
    end: takeBack,
    prevent: () => backend.ask(BUYER_CLOSE_REFUND, { returnId: returnId() }, { as: 'buyer' }),
    count: () => ofBuyer(TEAPOT).filter(({ isRefunded }) => isRefunded).length,
  },
};

const press = async ({ button }: Deal) => {
  await user.press(screen.getByRole('button', { name: button }));
  await wait(500);
};

const isShown = (text: RegExp) => screen.queryAllByText(text).length > 0;

const closeError = async () => {
  expect(isShown(/^\/error-dialog/)).toBe(true);
  act(() => void pressBack());
  await wait(500);
};

/** Each ends when the buyer reads that it is done. */
const disturbances: Record<string, (deal: Deal) => Promise<void>> = {
  'with two quick presses': async ({ button }) => {
    const last = screen.getByRole('button', { name: button });
    fireEvent.press(last);
    fireEvent.press(last);
    await wait(500);
  },
  'when the answer gets lost': async (deal) => {
    disturb(deal.operation, loseAnswer);
    await press(deal);
  },
  'when the connection is gone with the answer': async (deal) => {
    disturb(deal.operation, async (deliver) => {
      goOffline();
      return loseAnswer(deliver);
    });
    await press(deal);
    await closeError();
    goOnline();
    await press(deal);
  },
  'when the request arrives after a second try': async (deal) => {
    let arrive = async () => {};
    disturb(deal.operation, async (deliver) => {
      arrive = async () => void (await deliver());
      throw new TypeError('Network request failed');
    });
    await press(deal);
    await closeError();
    await press(deal);
    await arrive();
  },
  'when it is confirmed late, and the buyer presses Back meanwhile': async (deal) => {
    disturb(deal.operation, async (deliver) => {
      await new Promise((resolve) => setTimeout(resolve, 10_000));
      return deliver();
    });
    await press(deal);
    act(() => void pressBack());
    await wait(10_000);
  },
  'when the page is loaded anew before the answer': async (deal) => {
    disturb(deal.operation, async (deliver) => {
      await deliver();
      return new Promise(() => {});
    });
    await press(deal);
    await act(async () => screen.unmount());
    await deal.open();
  },
  'when another phone was faster': async (deal) => {
    await deal.elsewhere();
    await press(deal);
  },
};

/** Each ends when the buyer reads why not. */
const refusals: Record<string, (deal: Deal) => Promise<void>> = {
  'when it can’t be had any more': async (deal) => {
    await deal.prevent();
    await press(deal);
  },
  'when the server refuses': async (deal) => {
    disturb(deal.operation, async () => Response.json(refusal('PAYMENT_REFUSED')));
    await press(deal);
  },
};

describe.each(Object.entries(deals))('%s', (_, deal) => {
  it.each(Object.entries(disturbances))('is paid once %s', async (_name, disturbance) => {
    await deal.open();
    await disturbance(deal);
    expect(isShown(deal.done)).toBe(true);
    await wait(5000);
    await deal.end?.();
    expect(deal.count()).toBe(1);
  });

  it.each(Object.entries(refusals))('costs nothing %s', async (_name, refuse) => {
    await deal.open();
    await refuse(deal);
    await closeError();
    expect(isShown(deal.done)).toBe(false);
    await deal.end?.();
    expect(deal.count()).toBe(0);
  });
});

const findCheckout = () => sales(backend.world).draftsOf(BUYER, find(TEAPOT).listingId).at(-1)?.id ?? '';

function chooseOtherCard() {
  const [, other] = paymentMethods(backend.world).of(BUYER);
  const choice = { transactionId: findCheckout(), paymentMethodUUID: other?.uuid ?? '' };
  return backend.ask(UPDATE_SHIPPING_TRANSACTION_PAYMENT_METHOD, choice, { as: 'buyer' });
}

function changeAddress() {
  const address = { name: 'Maya', street1: '1 Elm St', city: 'Peoria', state: 'IL', zip: '61602' };
  const change = { transactionId: findCheckout(), ...address };
  return backend.ask(UPDATE_SHIPPING_TRANSACTION_BUYER_ADDRESS, change, { as: 'buyer' });
}

it.each<[string, () => unknown]>([
  ['its seller no longer sells it at once', () => change(TEAPOT, { parcel: undefined })],
  ['it costs more than the page says', () => change(TEAPOT, { price: 25 })],
  ['its shipping costs more than the page says', () => change(TEAPOT, { shippingPrice: 25 })],
  ['another card was chosen on another phone', chooseOtherCard],
  ['it goes elsewhere since another phone was used', changeAddress],
])('an item costs nothing when %s', async (_, changeTerms) => {
  await atItsPrice.open();
  await changeTerms();
  await press(atItsPrice);
  await closeError();
  expect(atItsPrice.count()).toBe(0);
});
