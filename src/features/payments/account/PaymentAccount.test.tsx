import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import {
  FETCH_PAYMENT_METHODS,
  PAYMENT_ACCOUNT_QUERY,
  PAYMENT_HISTORY,
  REMOVE_PAYMENT_METHOD,
  SET_DEFAULT_PAYMENT_METHOD,
} from '@/graphql/generated/payments';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { PaymentAccount } from './PaymentAccount';

const user = userEvent.setup();
const seller = 7;

const card = (uuid: string, lastFour: string) => ({
  uuid,
  type: 'card',
  creditCard: { cardType: 'visa', displayName: 'Visa', lastFour },
});

let methods = [card('a', '1111'), card('b', '2222'), { uuid: 'c', type: 'googlepaycard', creditCard: null }];
let defaultId = 'c';

const history = [
  {
    paymentUUID: 'sale',
    sellerId: seller,
    itemTitle: 'Lamp',
    payoutAmount: '17.42',
    isShippingTransaction: true,
    isPaymentPending: true,
    purchaseDate: '2026-12-20T12:00:00Z',
  },
  { paymentUUID: 'purchase', sellerId: 8, itemTitle: 'Drum kit', purchaseAmount: '350' },
  { orderId: 'order', sellerId: 9, itemTitle: 'Vase', purchaseAmount: '12.50' },
];

beforeEach(() => {
  const list = () => methods.map((method) => ({ ...method, default: method.uuid === defaultId }));
  server.answer(PAYMENT_ACCOUNT_QUERY, () => ({
    paymentAccount: {
      balance: '17.42',
      infoNeeded: [],
      depositMethods: [{ uuid: 'd', lastFour: '6789', default: true, supportsInstantPayouts: false }],
      paymentMethods: list(),
    },
  }));
  server.answer(FETCH_PAYMENT_METHODS, () => ({ fetchPaymentMethods: list() }));
  server.answer(PAYMENT_HISTORY, { paymentHistory: history });
  server.answer(SET_DEFAULT_PAYMENT_METHOD, ({ id }) => {
    defaultId = id;
    return { setDefaultPaymentMethod: true };
  });
  server.answer(REMOVE_PAYMENT_METHOD, ({ id }) => {
    methods = methods.filter(({ uuid }) => uuid !== id);
    return { removePaymentMethod: true };
  });
});

const open = (selectedTab?: 'transactions') =>
  openScreen(PaymentAccount, {
    route: LDNavigableRoute.PaymentAccount,
    params: { selectedTab },
    user: { id: seller },
    screens: { [LDNavigableRoute.AffirmRejectDialog]: AffirmRejectDialogScreen },
    leadsTo: [LDNavigableRoute.PaymentDetail, LDNavigableRoute.OrderReceipt],
  });

test('lets another card pay by default, and deletes one after a question', async () => {
  await open();
  expect(await screen.findByText('Balance: $17.42')).toBeOnTheScreen();
  // The wallet that pays by default offers nothing.
  expect(screen.getAllByText('Manage')).toHaveLength(2);
  expect(screen.getByText(/Account ···· 6789/)).toBeOnTheScreen();

  await user.press(screen.getByText('Visa ···· 2222'));
  await user.press(await screen.findByText('Make default'));
  await waitFor(() => expect(screen.getAllByText('Manage')).toHaveLength(3));

  await routerIsFree();
  await user.press(screen.getByText('Visa ···· 1111'));
  await user.press(await screen.findByText('Delete'));
  expect(await screen.findByText('Delete this card?')).toBeOnTheScreen();
  expect(server.sent('RemovePaymentMethod')).toEqual([]);
  await user.press(screen.getByRole('button', { name: 'Delete' }));
  await waitFor(() => expect(screen.queryByText('Visa ···· 1111')).not.toBeOnTheScreen());
  await waitFor(() => expect(screen.queryByText('Delete this card?')).not.toBeOnTheScreen());
  await routerIsFree();
});

test('asks a seller who can’t be paid yet for a deposit method', async () => {
  server.answer(PAYMENT_ACCOUNT_QUERY, { paymentAccount: { balance: '17.42', depositMethods: [] } });
  await open();
  expect(await screen.findByText('Add a deposit method, so that we can pay you')).toBeOnTheScreen();
});

test.each([
  [/In progress: Lamp/, '+ $17.42', /payment-detail.*"paymentId":"sale"/],
  [/You bought Vase/, '- $12.50', /order-receipt.*"orderId":"order"/],
])('leads from "%s" with %s to its own page', async (name, amount, page) => {
  await open('transactions');
  const layout = { width: 390, height: 700, x: 0, y: 0 };
  fireEvent(screen.getByTestId('ucl.pages'), 'layout', { nativeEvent: { layout } });
  expect(await screen.findByText(amount)).toBeOnTheScreen();
  await routerIsFree();
  await user.press(screen.getByText(name));
  expect(await screen.findByText(page)).toBeOnTheScreen();
});
