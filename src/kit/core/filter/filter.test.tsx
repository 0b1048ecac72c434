import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { IntlProvider } from 'react-intl';
import { number, object } from 'yup';
import { FilterItemPane } from './FilterItemPane';
import { FilterRange } from './FilterRange';
import { FilterSelection, type FilterSelectionProps } from './FilterSelection';
import type { FilterSelectionOption } from './FilterSelectionInput';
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

const names = ['Acer', 'Asus', 'Dell', 'Apple'];
const option = (label: string): FilterSelectionOption => ({ id: label, label, value: label });

function List(props: Partial<FilterSelectionProps>) {
  const [value, setValue] = useState<FilterSelectionOption[]>([]);
  return (
    <IntlProvider locale="en">
      <FilterSelection
        name="brand"
        placeholder="Brand"
        options={names.map(option)}
        value={value}
        onChange={setValue}
        {...props}
      />
    </IntlProvider>
  );
}

describe('a list of options', () => {
  const press = (role: 'radio' | 'checkbox' | 'button', name: string) =>
    userEvent.setup().press(screen.getByRole(role, { name }));
  const rows = (role: 'radio' | 'checkbox') => screen.getAllByRole(role).length;

  it('takes one choice in place of another', async () => {
    render(<List />);
    await press('radio', 'Acer');
    await press('radio', 'Dell');
    expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
    expect(screen.getByRole('radio', { name: 'Dell' })).toBeChecked();
  });

  it('takes several, or all of them, and gives them up again', async () => {
    render(<List multiple showSelectAll />);
    await press('checkbox', 'Acer');
    await press('checkbox', 'All');
    expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(5);
    await press('checkbox', 'Dell');
    expect(screen.getByRole('checkbox', { name: 'All' })).not.toBeChecked();
    expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(3);
  });

  it('is folded when it is long, and says how much more there is', async () => {
    render(<List limit="3" />);
    expect(rows('radio')).toBe(3);
    await press('button', 'Show 1 more brand');
    expect(rows('radio')).toBe(4);
    await press('button', 'Show 1 less brand');
    expect(rows('radio')).toBe(3);
  });

  it('is searched by any part of a name, and never folded then', async () => {
    render(<List limit={3} search />);
    expect(rows('radio')).toBe(4);
    fireEvent.changeText(screen.getByLabelText('Brand'), ' A');
    expect(rows('radio')).toBe(3);
    await press('button', 'Clear search');
    expect(rows('radio')).toBe(4);
  });
});
