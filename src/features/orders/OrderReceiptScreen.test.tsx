import { screen } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GET_ORDER_RECEIPT } from '@/graphql/generated/orders';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { OrderReceiptScreen } from './OrderReceiptScreen';

test.each([
  ['somebody else’s order can’t be found', 403, 'We can’t find this order', false],
  ['an order that fails to load can be tried again', 500, /Sorry/, true],
])('%s', async (_, code, text, canRetry) => {
  server.answer(GET_ORDER_RECEIPT, () => refusal(code));
  const params = { orderId: 'LD-1' };
  await openScreen(OrderReceiptScreen, { route: LDNavigableRoute.OrderReceipt, params, user: {} });
  expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Try again' }) !== null).toBe(canRetry);
});
