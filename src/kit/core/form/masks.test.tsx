import { fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { cardExpiryMask, dobMask, phoneMask, postCodeMask } from './masks';
import { OTPInput } from './OTPInput';

it.each([
  [phoneMask, '555', '(555'],
  [phoneMask, '+1 555 123 4567', '(555) 123-4567'],
  [postCodeMask, '98101-1234', '98101'],
  [dobMask, '0229', '02/29'],
])('writes typed digits in their form', (mask, typed, shown) => {
  expect(mask(typed)).toBe(shown);
  expect(mask(shown)).toBe(shown);
});

it.each(['1249', '12/49', '12/2049'])('takes the last month of a card as people type it: %s', (keys) => {
  expect([...keys].reduce((shown, key) => cardExpiryMask(shown + key), '')).toBe('12/49');
});

it('reports each part of a code, and takes a pasted one whole', () => {
  const onOTPChanged = jest.fn();
  render(
    <IntlProvider locale="en">
      <OTPInput onOTPChanged={onOTPChanged} />
    </IntlProvider>,
  );
  const input = screen.getByLabelText('Code with 6 digits');
  fireEvent.changeText(input, '12');
  fireEvent.changeText(input, 'Code: 123 456');
  expect(onOTPChanged.mock.calls).toEqual([['12'], ['123456']]);
});
