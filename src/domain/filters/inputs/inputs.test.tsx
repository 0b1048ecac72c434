import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { FilterProvider } from '../FilterProvider';
import { type Filter, FilterType } from '../filter';
import { FilterContainer } from './FilterContainer';
import { FilterModal } from './FilterModal';

const option = (value: string, flags: object = {}) => ({ value, label: value, ...flags });

const filters: Filter[] = [
  {
    type: FilterType.FilterDate,
    id: 'when',
    title: 'When',
    options: [option('Today'), option('Tomorrow', { selected: true })],
  },
  {
    type: FilterType.FilterList,
    id: 'price range',
    title: 'Price',
    doNotCollapse: true,
    options: [option('Free'), option('Paid')],
  },
];

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const show = (children: ReactNode) =>
  render(
    <IntlProvider locale="en">
      <SafeAreaProvider initialMetrics={metrics}>
        <FilterProvider filters={filters}>{children}</FilterProvider>
      </SafeAreaProvider>
    </IntlProvider>,
  );

const press = (name: string | RegExp, role: 'button' | 'radio' = 'button') =>
  userEvent.setup().press(screen.getByRole(role, { name }));

test('filters unfold in place, and those that stand open come first', async () => {
  show(<FilterContainer />);
  const titles = screen.getAllByText(/^(When|Price)$/).map(({ props }) => props.children);
  expect(titles).toEqual(['Price', 'When']);
  expect(screen.queryByRole('radio', { name: 'Today' })).toBeNull();
  await press(/^When/);
  await waitFor(() => expect(screen.getByRole('radio', { name: 'Tomorrow' })).toBeChecked());
  await press('Today', 'radio');
  expect(screen.getByRole('button', { name: 'Today' })).toBeOnTheScreen();
  await press('Custom date');
  expect(screen.queryByRole('radio', { name: 'Today' })).toBeNull();
  await press('Back');
  expect(screen.getByRole('radio', { name: 'Today' })).toBeChecked();
});

test('a dialog opens one filter after the other and hands over what is chosen', async () => {
  const close = jest.fn();
  const resetAll = jest.fn();
  show(<FilterModal open onClose={close} onAllFiltersReset={resetAll} />);
  await press('Free', 'radio');
  await press(/^When/);
  await act(async () => {});
  await press('Clear');
  expect(resetAll).not.toHaveBeenCalled();
  await press('Apply');
  await press('See listings');
  expect(close).toHaveBeenCalledWith([{ id: 'price range', label: 'Free', value: 'Free' }]);
});
