import { CREATE_CLAIM } from '@/graphql/generated/claims';
import { CONFIRM_ORDER, CREATE_ORDER } from '@/graphql/generated/orders';
import { PAYMENT_DETAIL } from '@/graphql/generated/payments';
import {
  BUYER_CLOSE_REFUND,
  BUYER_REQUEST_REFUND,
  SELLER_ACCEPT_REFUND,
  SELLER_DECLINE_REFUND,
} from '@/graphql/generated/refunds';
import {
  CreateShippingTransactionDocument,
  UpdateShippingTransactionBuyerMakeOfferDocument,
} from '@/graphql/generated/shipping-transaction';
import { TestBackend } from '../../testing/testBackend';
import { memberOf } from '../chat/discussion';
import { discussions } from '../chat/discussions';
import { notifications } from '../inbox/notifications';
import { listings } from '../listings/listings';
import { payments } from '../payments/payments';
import { payouts } from '../payments/payouts';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const idOf = (account: string) => backend.world.people.named(account).id;
const listingIdOf = (title: string) =>
  listings(backend.world)
    .all()
    .find((one) => one.title === title)?.listingId ?? '';

const movePost = () => backend.send('POST', '/dev/api/act', { id: 'move-parcel' });

async function askForHelp(orderId: string) {
  const headers = {
    cookie: `jwt_token=${backend.sessions.start(idOf('buyer')).jwtToken}`,
    'content-type': 'application/x-www-form-urlencoded',
  };
  const path = `/support/contact-us/shipping?order_id=${orderId}`;
  await backend.send('POST', path, 'description=Please+help', { headers });
}

/** Takes a step, and gives back what each was notified of about this item. */
async function hear(accounts: readonly string[], title: string, takeStep: () => Promise<unknown>) {
  const newsOf = (account: string) =>
    notifications(backend.world)
      .of(idOf(account))
      .filter(({ listingId }) => listingId === listingIdOf(title));
  const before = accounts.map((account) => newsOf(account).length);
  await takeStep();
  // Whatever falls due does so with the next request, and only once.
  await backend.send('GET', '/up');
  await backend.send('GET', '/up');
  return accounts.map((account, index) => {
    const [news, ...others] = newsOf(account).slice(before[index]);
    expect(others).toEqual([]);
    return news?.text ?? '';
  });
}

const TEAPOT = 'Red enamel teapot';

const asBuyer = { as: 'buyer' };
const asSeller = { as: 'seller' };

/** What can happen to something that was bought from a neighbour. */
const saleSteps = {
  post: movePost,
  like: (returnId: string) => backend.ask(BUYER_CLOSE_REFUND, { returnId }, asBuyer),
  ask: (returnId: string) =>
    backend.ask(BUYER_REQUEST_REFUND, { returnId, reasonDescription: 'It leaks.' }, asBuyer),
  accept: (returnId: string) => backend.ask(SELLER_ACCEPT_REFUND, { returnId }, asSeller),
  decline: (returnId: string) =>
    backend.ask(SELLER_DECLINE_REFUND, { returnId, declineReturnReason: 'It was dry here.' }, asSeller),
  claim: askForHelp,
  threeDays: async () => backend.clock.advance({ days: 3.1 }),
  fiveDays: async () => backend.clock.advance({ days: 5.1 }),
};

type SaleStep = keyof typeof saleSteps;

async function buy() {
  const item = { buyerId: 1, listingId: listingIdOf(TEAPOT) };
  const { data } = await backend.ask(CreateShippingTransactionDocument, item, asBuyer);
  const transactionId = data?.createShippingTransaction?.transactionId ?? '';
  await backend.ask(UpdateShippingTransactionBuyerMakeOfferDocument, { transactionId }, asBuyer);
  return transactionId;
}

const NOBODY = /^$/;

it.each<[string, SaleStep[], toBuyer: RegExp, toSeller: RegExp]>([
  ['not sent', ['threeDays'], /your money back\.$/, /haven’t sent it in time, so Maya has the money back/],
  ['on its way', ['post'], /You get it in a few days/, NOBODY],
  ['there', ['post', 'post'], /two days to look at it/, NOBODY],
  ['liked', ['post', 'post', 'like'], NOBODY, /Maya likes it\. Your money is on its way/],
  ['kept', ['post', 'post', 'threeDays'], NOBODY, /can’t be returned any more/],
  [
    'to go back',
    ['post', 'post', 'ask'],
    NOBODY,
    /would like to return it: “It leaks\.” .* within three days/,
  ],
  [
    'not answered for',
    ['post', 'post', 'ask', 'threeDays'],
    /hasn’t answered .*You can ask Lindora for help within five days/,
    /haven’t answered/,
  ],
  [
    'not answered for, and nobody is asked',
    ['post', 'post', 'ask', 'threeDays', 'fiveDays'],
    /haven’t asked Lindora for help in time, and Olivia gets the money/,
    /Your money is on its way/,
  ],
  ['not taken back', ['post', 'post', 'ask', 'decline'], /“It was dry here\.” You can ask Lindora/, NOBODY],
  ['claimed', ['post', 'post', 'ask', 'decline', 'claim'], NOBODY, /Maya has asked Lindora for help/],
  ['taken back', ['post', 'post', 'ask', 'accept'], /Send it within five days/, NOBODY],
  [
    'taken back, but not sent',
    ['post', 'post', 'ask', 'accept', 'fiveDays'],
    /Olivia gets the money/,
    /hasn’t sent it back in time/,
  ],
  ['on its way back', ['post', 'post', 'ask', 'accept', 'post'], NOBODY, /On its way back/],
  [
    'back',
    ['post', 'post', 'ask', 'accept', 'post', 'post'],
    /you have your money back/,
    /is back with you, and Maya has the money back/,
  ],
])('tells whom it concerns that the thing sold is %s', async (_, steps, toBuyer, toSeller) => {
  const id = await buy();
  const last = steps.at(-1) ?? 'post';
  for (const step of steps.slice(0, -1)) {
    await saleSteps[step](id);
    await backend.send('GET', '/up');
  }
  const chat = discussions(backend.world).between(idOf('buyer'), idOf('seller'), listingIdOf(TEAPOT));
  const sides = ['buyer', 'seller'] as const;
  for (const side of sides) if (chat) chat[side].isUnread = false;
  const heard = await hear(sides, TEAPOT, () => saleSteps[last](id));
  expect(heard).toEqual([expect.stringMatching(toBuyer), expect.stringMatching(toSeller)]);
  // The conversation says it to both, and is new to whoever was notified.
  expect(chat?.messages.at(-1)?.notice?.titleText).toBe(heard.join('').split(': ')[0]);
  expect(sides.map((side) => chat && memberOf(chat, idOf(side))?.isUnread)).toEqual(
    heard.map((text) => text !== ''),
  );
});

it('asks a seller who can’t be paid yet for a deposit method', async () => {
  payouts(backend.world).change(idOf('seller'), { depositMethods: [] });
  const id = await buy();
  await movePost();
  await movePost();
  expect(await hear(['seller'], TEAPOT, () => saleSteps.like(id))).toEqual([
    expect.stringMatching(/likes it\. Add a deposit method, so that we can pay you\.$/),
  ]);
});

it('tells the seller that the money waits while the marketplace decides', async () => {
  const id = await buy();
  for (const step of ['post', 'post', 'ask', 'decline', 'claim'] as const) await saleSteps[step](id);
  backend.clock.advance({ days: 60 });
  const [payment] = payments(backend.world).of(idOf('buyer'));
  const variables = { paymentId: payment?.uuid ?? '' };
  const { data } = await backend.ask(PAYMENT_DETAIL, variables, asSeller);
  expect(data?.paymentDetail?.viewInfo?.statusTitle).toMatch(/^Held until Lindora has decided/);
});

const ALARM = 'Alarm clock with two bells';

const orderSteps = {
  post: movePost,
  ask: (orderId: string) => {
    const claim = { claimType: 'SELF_RESOLUTION', claimReasonKey: 'DAMAGED', description: 'It is silent.' };
    return backend.ask(CREATE_CLAIM, { ...claim, orderId, lineItemId: `${orderId}-1` }, asBuyer);
  },
  claim: askForHelp,
  threeDays: saleSteps.threeDays,
};

it.each<[string, (keyof typeof orderSteps)[], toBuyer: RegExp, toStore: RegExp]>([
  ['isn’t sent', ['threeDays'], /your money back\.$/, /haven’t sent .* the buyer has the money back/],
  ['has arrived', ['post', 'post'], /has arrived/, /Your money is on its way/],
  [
    'is to be paid back',
    ['post', 'post', 'ask'],
    NOBODY,
    /“It is silent\.” Please answer \S+@\S+ within three days/,
  ],
  ['is still not paid back', ['post', 'post', 'ask', 'threeDays'], /ask Lindora for help now/, NOBODY],
  ['is claimed', ['post', 'post', 'ask', 'threeDays', 'claim'], NOBODY, /has asked Lindora.*Please help/],
  [
    'is claimed in vain',
    ['post', 'post', 'ask', 'threeDays', 'claim', 'post'],
    /couldn’t agree to your claim/,
    /you keep the money/,
  ],
])('tells whom it concerns that an order %s', async (_, steps, toBuyer, toStore) => {
  const item = { buyerId: '1', listingId: listingIdOf(ALARM), shippingPriority: 'STANDARD' };
  const { data } = await backend.ask(CREATE_ORDER, item, asBuyer);
  const orderId = data?.createOrder?.orderId ?? '';
  await backend.ask(CONFIRM_ORDER, { orderId }, asBuyer);
  for (const step of steps.slice(0, -1)) {
    await orderSteps[step](orderId);
    await backend.send('GET', '/up');
  }
  const last = steps.at(-1) ?? 'post';
  const heard = await hear(['buyer', 'merchant'], ALARM, () => orderSteps[last](orderId));
  expect(heard).toEqual([expect.stringMatching(toBuyer), expect.stringMatching(toStore)]);
});
