import { GenerateMultifactorChallengeDocument } from '@/graphql/generated/account-details';
import {
  ADD_DEPOSIT_METHOD,
  ADD_PAYMENT_METHOD_MUTATION,
  ADD_VIRTUAL_WALLET,
  FETCH_PAYMENT_METHODS,
  PAYMENT_ACCOUNT_QUERY,
  PAYMENT_DETAIL,
  PAYMENT_HISTORY,
  REMOVE_PAYMENT_METHOD,
  SET_DEFAULT_PAYMENT_METHOD,
  UPDATE_KYC,
} from '@/graphql/generated/payments';
import { TestBackend } from '../../testing/testBackend';
import { payments } from './payments';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const ID = 'a3f1c2d4-0000-4000-8000-00000000000';
const cardToken = (lastFour: string, id = 1) => `tok_card_visa_${lastFour}_${ID}${id}`;

const methodsOf = async (as: string) =>
  (await backend.ask(FETCH_PAYMENT_METHODS, {}, { as })).data?.fetchPaymentMethods ?? [];
const accountOf = async (as: string) =>
  (await backend.ask(PAYMENT_ACCOUNT_QUERY, {}, { as })).data?.paymentAccount;
const codeOf = ({ errors }: { errors?: readonly { extensions?: Record<string, unknown> }[] }) =>
  errors?.[0]?.extensions?.code;

it('takes a card once, and makes the first one the default until another is chosen', async () => {
  const as = 'seller2';
  const add = (token: string) => backend.ask(ADD_PAYMENT_METHOD_MUTATION, { token }, { as });
  await add(cardToken('4242', 1));
  await add(cardToken('4242', 1));
  const second = await add(cardToken('1881', 2));
  await backend.ask(ADD_VIRTUAL_WALLET, { walletType: 'google_pay' }, { as });
  await backend.ask(ADD_VIRTUAL_WALLET, { walletType: 'google_pay' }, { as });
  expect(await methodsOf(as)).toMatchObject([
    { default: true, creditCard: { displayName: 'Visa', lastFour: '4242' } },
    { default: false, creditCard: { lastFour: '1881' } },
    { type: 'googlepaycard', default: false, creditCard: null },
  ]);

  const id = second.data?.addPaymentMethod?.uuid ?? '';
  expect(codeOf(await backend.ask(REMOVE_PAYMENT_METHOD, { id }, { as: 'buyer' }))).toBe(
    'UNKNOWN_PAYMENT_METHOD',
  );
  await backend.ask(SET_DEFAULT_PAYMENT_METHOD, { id }, { as });
  await backend.ask(REMOVE_PAYMENT_METHOD, { id }, { as });
  expect(await methodsOf(as)).toMatchObject([{ default: true, creditCard: { lastFour: '4242' } }, {}]);
});

it('takes no fee from a seller whose buyer has the money back', async () => {
  const { id } = backend.world.people.named('seller');
  const { jwtToken } = backend.sessions.start(id);
  const sold = payments(backend.world)
    .of(id)
    .find(({ sellerId }) => sellerId === id);
  const paymentId = sold?.uuid ?? '';
  payments(backend.world).refund(paymentId);
  const { data } = await backend.ask(PAYMENT_DETAIL, { paymentId }, { as: 'seller' });
  expect(data?.paymentDetail).toMatchObject({
    viewInfo: { statusTitle: 'Paid back to the buyer' },
    paymentInfo: { fees: '0', payoutAmount: '0' },
  });
  const history = await backend.ask(PAYMENT_HISTORY, {}, { as: 'seller' });
  const entry = history.data?.paymentHistory?.find((payment) => payment?.paymentUUID === paymentId);
  expect(entry).toMatchObject({ itemTitle: expect.stringMatching(/ \(paid back\)$/), payoutAmount: '0' });
  const headers = { cookie: `flavour=app; jwt_token=${jwtToken}` };
  const receipt = await backend.send('GET', `/payments/${paymentId}/receipt/`, undefined, { headers });
  const amounts = [...(await receipt.text()).matchAll(/: <strong>(-?)\$([\d.]+)</g)].map(
    ([, sign, dollars]) => Number(`${sign}${dollars}`),
  );
  expect(amounts).toEqual([sold?.price, 0, -(sold?.price ?? 0), 0]);
});

it('stops somebody who tries one card after another', async () => {
  const as = 'seller2';
  const codes: unknown[] = [];
  for (let id = 10; id < 22; id += 1) {
    const token = `tok_card_visa_4242_${ID}${id}`;
    codes.push(codeOf(await backend.ask(ADD_PAYMENT_METHOD_MUTATION, { token }, { as })));
  }
  expect(codes.slice(9)).toEqual([undefined, 'TOO_MANY_PAYMENT_METHODS', 'TOO_MANY_PAYMENT_METHODS']);
  backend.clock.advance({ minutes: 2 });
  const later = { token: cardToken('4242') };
  expect(codeOf(await backend.ask(ADD_PAYMENT_METHOD_MUTATION, later, { as }))).toBeUndefined();
});

it('keeps a card with which an open offer would be paid', async () => {
  const [offered] = await methodsOf('buyer');
  const removal = await backend.ask(REMOVE_PAYMENT_METHOD, { id: offered?.uuid ?? '' }, { as: 'buyer' });
  expect(codeOf(removal)).toBe('PAYMENT_METHOD_IN_USE');
  expect(await methodsOf('buyer')).toHaveLength(2);
});

it('keeps a token for the retry with a code', async () => {
  const as = 'code';
  const token = cardToken('4242');
  expect(codeOf(await backend.ask(ADD_PAYMENT_METHOD_MUTATION, { token }, { as }))).toBe('OTP_CHALLENGE');
  expect(codeOf(await backend.ask(ADD_DEPOSIT_METHOD, { token }, { as }))).toBe('OTP_CHALLENGE');
  const sent = await backend.ask(GenerateMultifactorChallengeDocument, {}, { as });
  const otp = backend.world.outbox.list()[0]?.code;
  const multifactorHeaderInfo = { ...sent.data?.generateMultifactorChallenge, otp };
  const add = () => backend.ask(ADD_PAYMENT_METHOD_MUTATION, { token, multifactorHeaderInfo }, { as });
  await add();
  // The answer got lost, and the code is used up.
  expect(codeOf(await add())).toBeUndefined();
  expect(await methodsOf(as)).toHaveLength(1);
});

it('pays sellers into what they have added last, and asks who they are until it knows', async () => {
  const as = 'seller';
  const added = await backend.ask(ADD_DEPOSIT_METHOD, { token: cardToken('5556') }, { as });
  expect(added.data?.addDepositMethod?.depositMethod).toMatchObject({ supportsInstantPayouts: true });
  expect(await accountOf(as)).toMatchObject({
    depositMethods: [
      { lastFour: '5556', default: true },
      { lastFour: '6789', default: false },
    ],
    infoNeeded: [{ actionPath: 'payments/identity/kyc1/' }, { actionPath: 'payments/identity/kyc2/' }],
  });
  const typed = await backend.ask(UPDATE_KYC, { token: '123-45-6789', kycType: 'kyc1' }, { as });
  expect(codeOf(typed)).toBe('INVALID_INPUT');
  const answer = await backend.ask(UPDATE_KYC, { token: `tok_identity_${ID}1`, kycType: 'kyc1' }, { as });
  expect(answer.data?.kyc).toMatchObject([{ actionPath: 'payments/identity/kyc2/' }]);
});

it('keeps the money of a seller until there is something to pay it to', async () => {
  const as = 'member';
  const sold = payments(backend.world).record({
    buyerId: backend.world.people.named('buyer').id,
    sellerId: backend.world.people.named(as).id,
    itemId: 1,
    price: 100,
    shipping: 5,
    isPending: true,
  });
  const look = async () => {
    const { data } = await backend.ask(PAYMENT_DETAIL, { paymentId: sold.uuid }, { as });
    return [data?.paymentDetail?.viewInfo?.statusTitle, (await accountOf(as))?.balance];
  };
  expect(await look()).toEqual(['Paid out once the buyer has the item', '87.10']);
  payments(backend.world).settle(sold.uuid);
  expect(await look()).toEqual(['Paid out once you add a deposit method', '87.10']);
  await backend.ask(ADD_DEPOSIT_METHOD, { token: cardToken('5556') }, { as });
  expect(await look()).toEqual(['Paid out', '0']);
});

it('shows a payment to its two people only, each their own side of it', async () => {
  const historyOf = async (as: string) =>
    (await backend.ask(PAYMENT_HISTORY, {}, { as })).data?.paymentHistory ?? [];
  const sale = (await historyOf('seller')).find(({ itemTitle }) => itemTitle === 'Milk glass table lamp');
  const paymentId = sale?.paymentUUID ?? '';
  expect(sale).toMatchObject({ purchaseAmount: null, payoutAmount: '29.61' });
  const purchase = (await historyOf('buyer')).find(({ paymentUUID }) => paymentUUID === paymentId);
  expect(purchase).toMatchObject({ payoutAmount: null, purchaseAmount: expect.stringMatching(/^\d/) });

  const detail = (as: string) => backend.ask(PAYMENT_DETAIL, { paymentId }, { as });
  expect((await detail('seller')).data?.paymentDetail).toMatchObject({
    paymentInfo: { itemPrice: '34', fees: '4.39', payoutAmount: '29.61' },
    shippingInfo: { buyerName: 'Maya Torres' },
  });
  expect(codeOf(await detail('buyer'))).toBe(404);

  const receipt = async (as: string) => {
    const { jwtToken } = backend.sessions.start(backend.world.people.named(as).id);
    const headers = { cookie: `flavour=app; jwt_token=${jwtToken}` };
    return backend.send('GET', `/payments/${paymentId}/receipt/`, undefined, { headers });
  };
  expect(await (await receipt('buyer')).text()).toContain('Sold by Olivia Reed');
  expect((await receipt('member')).status).toBe(404);
  expect((await backend.send('GET', `/payments/${paymentId}/receipt/`)).status).toBe(401);
});
