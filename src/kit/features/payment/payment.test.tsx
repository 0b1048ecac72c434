import { render, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ChangePaymentMethodDialog } from './ChangePaymentMethodDialog';
import { getAccountData } from './getAccountData';
import { StripeProvider, useStripe } from './StripeProvider';

const user = userEvent.setup();
const onAdd = jest.fn(async () => undefined);
const onUseCard = jest.fn();
const onError = jest.fn();

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const Surroundings = ({ children }: { children: ReactNode }) => (
  <IntlProvider locale="en">
    <SafeAreaProvider initialMetrics={metrics}>
      <StripeProvider apiKey="key" onError={onError}>
        {children}
      </StripeProvider>
    </SafeAreaProvider>
  </IntlProvider>
);

const cards = [
  { id: '1', brand: 'visa', lastFour: '4242', isDefault: true },
  { id: '2', brand: 'amex', lastFour: '0005', isSelected: true },
];
const press = (name: string) => user.press(screen.getByRole('button', { name }));

test('uses the chosen card, and adds another without learning its number', async () => {
  render(
    <ChangePaymentMethodDialog
      open
      onClose={jest.fn()}
      cards={cards}
      onUseCard={onUseCard}
      onAdd={onAdd}
      onLearnMore={jest.fn()}
    />,
    { wrapper: Surroundings },
  );
  await screen.findByText('Payment Methods');
  await press('Use card');
  expect(onUseCard).toHaveBeenLastCalledWith('2');
  await user.press(screen.getByRole('radio', { name: /visa/ }));
  await press('Use card');
  expect(onUseCard).toHaveBeenLastCalledWith('1');

  await press('Add credit / debit card');
  await press('Save');
  expect(await screen.findAllByText(/Required/)).toHaveLength(5);
  await user.type(screen.getByLabelText('Name on card'), 'Ann');
  await user.type(screen.getByLabelText('Card number'), '4242424242424241');
  expect(screen.getByText(/number is invalid/)).toBeOnTheScreen();
  await user.clear(screen.getByLabelText('Card number'));
  await user.type(screen.getByLabelText('Card number'), '4242424242424242');
  await user.type(screen.getByLabelText('Valid thru'), '1249');
  await user.type(screen.getByLabelText('CVV'), '123');
  await user.type(screen.getByLabelText('ZIP'), '62704');
  await press('Save');
  await waitFor(() =>
    expect(onAdd).toHaveBeenCalledWith({
      token: expect.stringMatching(/^tok_card_visa_4242_/),
      nameOnCard: 'Ann',
      zip: '62704',
    }),
  );
  expect(await screen.findByText('Payment Methods')).toBeOnTheScreen();
});

test('answers what went wrong instead of rejecting, and has to stand in its provider', async () => {
  const { result } = renderHook(useStripe, { wrapper: Surroundings });
  await waitFor(() => expect(result.current).not.toBeNull());
  expect(await result.current.createCreditCardToken({})).toEqual({
    error: { type: 'api_error', message: "Stripe element wasn't found" },
  });
  expect(result.current.resetStripeElements()).toBe(false);
  expect(await result.current.createPiiToken({})).toHaveProperty('token');
  jest.spyOn(console, 'error').mockReturnValue();
  expect(() => renderHook(useStripe)).toThrow('`useStripe` must be used within a `StripeProvider`');
});

test('describes companies and people to the card processor', () => {
  const address = { line1: '1 Main St', postalCode: '62704' };
  expect(getAccountData({ businessType: 'company', company: { name: 'Shop', taxId: '1', address } })).toEqual(
    {
      business_type: 'company',
      company: {
        name: 'Shop',
        tax_id: '1',
        address: { line1: '1 Main St', postal_code: '62704' },
      },
    },
  );
  expect(getAccountData({ individual: { firstName: 'Ann' } })).toMatchObject({
    individual: { first_name: 'Ann' },
  });
});
