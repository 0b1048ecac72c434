import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { IntlProvider } from 'react-intl';
import type { DateRange } from './chooseDay';
import { DateRangePicker, type DateRangePickerProps } from './DateRangePicker';

const onChange = jest.fn();

function Picker(props: Partial<DateRangePickerProps>) {
  const [dates, setDates] = useState<DateRange>({});
  return (
    <IntlProvider locale="en">
      <DateRangePicker
        dates={dates}
        minDate={new Date(2026, 0, 10, 15)}
        {...props}
        onChange={(range) => {
          onChange(`${range.startDate.getDate()}–${range.endDate.getDate()}`);
          setDates(range);
        }}
      />
    </IntlProvider>
  );
}

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const nameOf = (day: number) => new Date(2026, 0, day).toLocaleDateString('en', { dateStyle: 'full' });

it('sets both ends with every press, and begins anew after a whole range or before its start', async () => {
  render(<Picker />);
  for (const day of [15, 18, 20, 12, 12, 14]) await press(nameOf(day));
  expect(onChange.mock.calls.flat()).toEqual(['15–15', '15–18', '20–20', '12–12', '12–12', '12–14']);
});

it('offers the first day whatever its time, nothing before it, and no month without a day to choose', async () => {
  render(<Picker />);
  expect(screen.getByRole('button', { name: nameOf(9) })).toBeDisabled();
  expect(screen.getByRole('button', { name: nameOf(10) })).toBeEnabled();
  expect(screen.getByRole('button', { name: 'Previous month' })).toBeDisabled();
  await press('Next month');
  expect(screen.getByRole('heading', { name: 'February 2026' })).toBeVisible();
  await press('Previous month');
  expect(screen.getByRole('heading', { name: 'January 2026' })).toBeVisible();
});
