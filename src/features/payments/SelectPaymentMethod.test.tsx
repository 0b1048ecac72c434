import { screen, userEvent } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { FETCH_PAYMENT_METHODS } from '@/graphql/generated/payments';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { SelectPaymentMethod } from './SelectPaymentMethod';

const user = userEvent.setup();
const add = () => screen.queryByText('Add credit or debit card');

test('cards that can’t be loaded aren’t taken for none', async () => {
  server.answer(FETCH_PAYMENT_METHODS, () => refusal(500));
  await openScreen(SelectPaymentMethod, { route: LDNavigableRoute.SelectPaymentMethod, user: {} });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(add()).not.toBeOnTheScreen();

  server.answer(FETCH_PAYMENT_METHODS, {
    fetchPaymentMethods: [
      { uuid: 'card-1', type: 'card', creditCard: { displayName: 'Visa', lastFour: '4242' } },
    ],
  });
  await user.press(retry);
  expect(await screen.findByText(/4242/)).toBeOnTheScreen();
  expect(add()).toBeOnTheScreen();
});
