import { screen, userEvent } from '@testing-library/react-native';
import { openScreen } from '@/domain/testing/openScreen';
import { MotorsRoute } from '@/navigation/routes/itemDetail';
import { asyncStore } from '@/platform/storage/asyncStore';
import { calculateMonthlyEstimate } from './calculateMonthlyEstimate';
import { ListingEstimateCalculatorScreen } from './ListingEstimateCalculatorScreen';
import { readLoan, saveLoan } from './loanChoices';
import { MonthlyEstimateButton } from './MonthlyEstimateButton';

const route = MotorsRoute.EstimatePaymentCalculator;
const open = (listingId: string) =>
  openScreen(ListingEstimateCalculatorScreen, { route, params: { listingId, formattedPrice: '$20,000' } });

beforeEach(() => asyncStore.clear());

test.each([
  ['with interest', {}, '$396'],
  ['without', { intRate: '0' }, '$333'],
  ['with an empty rate', { intRate: '' }, '$333'],
  ['of a car paid at once', { downPayment: 20_000 }, '$0'],
  ['of a car paid more than it costs', { downPayment: 20_001 }, '$0'],
  ['without a price', { price: 0 }, '$0'],
])('knows the payment for a loan %s', (_, loan, payment) => {
  const usual = { price: 20_000, downPayment: 0, loanTerm: 60, intRate: '7' };
  expect(calculateMonthlyEstimate({ ...usual, ...loan })).toBe(payment);
});

test('follows what is typed and chosen, and keeps it: the price for this car only', async () => {
  await open('sedan');
  expect(await screen.findByText(/^\$396/)).toBeOnTheScreen();
  const user = userEvent.setup();

  const price = screen.getByLabelText('Vehicle price');
  await user.clear(price);
  await user.type(price, '10000');
  expect(price).toHaveDisplayValue('$10,000');
  await user.paste(price, '123456789');
  expect(price).toHaveDisplayValue('$10,000');

  const rate = screen.getByLabelText('Interest rate');
  await user.clear(rate);
  await user.paste(rate, '100');
  expect(rate).toHaveDisplayValue('');
  await user.press(screen.getByRole('radio', { name: '24 months' }));
  expect(screen.getByText(/^\$417/)).toBeOnTheScreen();

  expect(await readLoan('sedan', '$20,000')).toMatchObject({ price: 10_000, loanTerm: 24, intRate: '' });
  expect(await readLoan('pickup', '$30,000')).toMatchObject({ price: 30_000, loanTerm: 24, intRate: '' });
});

test('a car that costs less than the cash kept from another one shows no payment', async () => {
  saveLoan('pickup', { downPayment: 20_000 });
  await openScreen(() => (
    <>
      <MonthlyEstimateButton listingId="sedan" formattedPrice="$9,000" />
      <MonthlyEstimateButton listingId="van" formattedPrice="$40,000" />
    </>
  ));
  expect(await screen.findByText('Estimate monthly payment')).toBeOnTheScreen();
  expect(screen.getByText('Est. $396/mo')).toBeOnTheScreen();
});
