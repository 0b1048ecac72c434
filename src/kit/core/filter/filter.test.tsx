import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { IntlProvider } from 'react-intl';
import { number, object } from 'yup';
import { FilterItemPane } from './FilterItemPane';
import { FilterRange } from './FilterRange';
import { formatRange, type Range } from './formatRange';

it.each([
  [undefined, { min: '007', max: 'abc' }, { min: '7', max: '' }],
  [undefined, { min: '1e3', max: ' ' }, { min: '1000', max: '0' }],
  ['money' as const, { min: '1500.5', max: 'free' }, { min: '$1,500.5', max: '' }],
])('formats a range of the type %s', (type, range, formatted) => {
  expect(formatRange(type, range)).toEqual(formatted);
});

const schema = object({ min: number().max(100, 'At most 100'), max: number() });

function Filter({ onChange }: { onChange: (range: Range) => void }) {
  const [value, setValue] = useState<Range>({ min: '5' });
  return (
    <IntlProvider locale="en">
      <FilterRange
        value={value}
        validationSchema={schema}
        onChange={(range) => {
          setValue(range);
          onChange(range);
        }}
      />
    </IntlProvider>
  );
}

it('keeps what is being typed, reports only valid ranges, and empties an end', async () => {
  const onChange = jest.fn();
  render(<Filter onChange={onChange} />);
  const minimum = screen.getByLabelText('Minimum');

  fireEvent.changeText(minimum, '2.');
  expect(minimum).toHaveDisplayValue('2.');
  fireEvent.changeText(minimum, '200');
  expect(screen.getByText('At most 100')).toBeOnTheScreen();
  expect(onChange.mock.calls).toEqual([[{ min: '2.', max: '' }]]);

  await userEvent.setup().press(screen.getByRole('button', { name: 'Clear Minimum Field' }));
  expect(onChange).toHaveBeenLastCalledWith({ min: '', max: '' });
});

it('shows what is chosen in a filter and opens it by its name', async () => {
  const onClick = jest.fn();
  const selected = ['New', 'Used'].map((label) => ({ id: label, label, value: label }));
  render(<FilterItemPane title="Condition" name="CONDITION" selected={selected} onClick={onClick} />);
  await userEvent.setup().press(screen.getByRole('button', { name: /New, Used/ }));
  expect(onClick).toHaveBeenCalledWith('CONDITION');
});
