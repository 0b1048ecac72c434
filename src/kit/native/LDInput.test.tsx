import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { IntlProvider } from 'react-intl';
import { phoneMask } from '@/kit/core/form/masks';
import { LDInput, type LDInputProps } from './LDInput';
import { LDMaskedInput } from './LDMaskedInput';

const renderInput = (props: LDInputProps) =>
  render(
    <IntlProvider locale="en">
      <LDInput title="Name" {...props} />
    </IntlProvider>,
  );

function Phone({ report }: { report: (digits: string) => void }) {
  const [digits, setDigits] = useState('');
  const change = (next: string) => {
    setDigits(next);
    report(next);
  };
  return <LDMaskedInput title="Phone" mask={phoneMask} text={digits} textChangeHandler={change} />;
}

it.each([
  ['typed', '5551234567'],
  ['autofilled with the country’s 1', '+1 555 123 4567'],
  ['pasted with more than a number holds', '555-123-4567 ext. 9'],
])('reports the ten digits of a phone number that was %s', (_how, typed) => {
  const report = jest.fn();
  render(
    <IntlProvider locale="en">
      <Phone report={report} />
    </IntlProvider>,
  );
  fireEvent.changeText(screen.getByLabelText('Phone'), typed);
  expect(screen.getByDisplayValue('(555) 123-4567')).toBeOnTheScreen();
  expect(report).toHaveBeenLastCalledWith('5551234567');
});

it('offers to be emptied only while there is something to clear', () => {
  const onClear = jest.fn();
  const { rerender } = renderInput({ text: '', onClear });
  expect(screen.queryByRole('button', { name: 'Clear' })).toBeNull();
  rerender(
    <IntlProvider locale="en">
      <LDInput title="Name" text="Ann" onClear={onClear} />
    </IntlProvider>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  expect(onClear).toHaveBeenCalledTimes(1);
});

it('shows secret characters when asked to', () => {
  renderInput({ text: 'secret', secureTextEntry: true });
  const isHidden = () => screen.getByLabelText('Name').props.secureTextEntry === true;
  expect(isHidden()).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: 'Show' }));
  expect(isHidden()).toBe(false);
  fireEvent.press(screen.getByRole('button', { name: 'Hide' }));
  expect(isHidden()).toBe(true);
});
