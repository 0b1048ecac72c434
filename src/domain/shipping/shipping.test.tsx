import { render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { errorTextForLocalPickupOfferPrice, errorTextForShippingOfferPrice } from './offerPrice';
import { formatPlaceLine } from './postalAddress';
import { ShippingAddressRow } from './ShippingAddressRow';

test.each([
  [{ city: 'Peoria', state: 'IL', zip: '61602' }, 'Peoria, IL 61602'],
  [{ city: 'Peoria' }, 'Peoria'],
  [{ state: 'IL', zip: '61602' }, 'IL 61602'],
  [{ zip: '61602' }, '61602'],
  [{ city: null, state: '' }, ''],
])('writes the place of %j as "%s"', (address, line) => {
  expect(formatPlaceLine(address)).toBe(line);
});

const terms = { shippingSellerMinItemPrice: '5', shippingSellerMaxItemPrice: '500' };

test.each([
  [undefined, undefined, true, /start at \$$/],
  [0, terms, true, /start at \$5$/],
  [4.99, terms, true, /start at \$5$/],
  [5, terms, true, undefined],
  [500, terms, true, undefined],
  [500.01, terms, true, /end at \$500$/],
  [500.01, terms, false, undefined],
  [3, undefined, true, undefined],
])('%s dollars within %j, with the maximum checked: %s', (price, known, checkMaximum, error) => {
  const text = errorTextForShippingOfferPrice(price, known, checkMaximum);
  if (error) expect(text).toMatch(error);
  else expect(text).toBeUndefined();
});

test('what is picked up can be offered nothing for', () => {
  expect([undefined, -1, 0].map((price) => errorTextForLocalPickupOfferPrice(price) === undefined)).toEqual([
    false,
    false,
    true,
  ]);
});

test('a missing address is asked for once somebody goes on without it', () => {
  const row = (showError: boolean) => (
    <IntlProvider locale="en">
      <ShippingAddressRow address={null} showError={showError} screenName="Test" />
    </IntlProvider>
  );
  const { rerender } = render(row(false));
  expect(screen.getByText(/required/)).toBeOnTheScreen();
  expect(screen.queryByText(/Please add/)).not.toBeOnTheScreen();
  rerender(row(true));
  expect(screen.getByRole('button')).toHaveTextContent(/Please add an address\.\s*Add/);
});
