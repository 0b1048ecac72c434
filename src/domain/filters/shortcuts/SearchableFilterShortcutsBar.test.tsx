import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Dimensions } from 'react-native';
import { layOutAt } from '@/kit/testing/layOutAt';
import { FilterProvider } from '../FilterProvider';
import { type Filter, FilterType } from '../filter';
import { SearchableFilterShortcutsBar } from './SearchableFilterShortcutsBar';
import { truncateSearchTerm } from './truncateSearchTerm';

const option = (value: string, flags: object = {}) => ({ value, label: value, ...flags });
const list = (id: string, rank: number, flags: object = {}): Filter => ({
  type: FilterType.FilterList,
  id,
  title: id,
  shortcut: { label: id, rank },
  options: [option('Any', { defaultSelected: true, selected: true }), option(`New ${id}`)],
  ...flags,
});
const filters: Filter[] = [
  list('Colour', 2, { multiSelect: true }),
  list('Kind', 1),
  { ...list('Hidden', 0), shortcut: undefined },
];

const calls = {
  onQueryChange: jest.fn(),
  onQueryClear: jest.fn(),
  onFilterClick: jest.fn(),
  onApplyDropdownFilterSelection: jest.fn(),
  onResetFilters: jest.fn(),
};
const show = (width: number) => {
  const window = { width, height: 800, scale: 1, fontScale: 1 };
  act(() => Dimensions.set({ window, screen: window }));
  render(
    <IntlProvider locale="en">
      <FilterProvider filters={filters}>
        <SearchableFilterShortcutsBar id="bar" queryFilter="oak table" {...calls} />
      </FilterProvider>
    </IntlProvider>,
  );
};
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const typed = () => screen.getByRole('searchbox');

beforeEach(() => {
  jest.clearAllMocks();
  layOutAt(0, 0, 300, 48);
});

test('a narrow bar shows its filters or the search, which forgets what was given up', async () => {
  show(390);
  await press('Kind');
  expect(calls.onFilterClick).toHaveBeenCalledWith('Kind');
  expect(screen.queryByRole('menuitem')).toBeNull();

  await press('Expand search box');
  expect(screen.queryByRole('button', { name: 'Kind' })).toBeNull();
  fireEvent.changeText(typed(), 'chair');
  await userEvent.press(screen.getByText('Cancel'));
  await press('Expand search box');
  expect(typed()).toHaveDisplayValue('oak table');
  fireEvent.changeText(typed(), 'chair');
  await press('Submit search query');
  expect(calls.onQueryChange.mock.calls).toEqual([['chair']]);
  expect(screen.getByRole('button', { name: 'Kind' })).toBeOnTheScreen();
});

test('a wide bar has both, and its lists open below their pills', async () => {
  show(1280);
  expect(typed()).toHaveDisplayValue('oak table');
  await press('Kind');
  await userEvent.press(screen.getByRole('menuitem', { name: 'New Kind' }));
  expect(calls.onApplyDropdownFilterSelection).toHaveBeenCalledWith({ id: 'Kind', value: 'New Kind' });
  expect(screen.queryByRole('menuitem')).toBeNull();
  await press('Colour');
  await userEvent.press(screen.getByRole('menuitem', { name: 'New Colour' }));
  expect(screen.getByRole('menuitem', { name: 'Any (default)' })).toBeOnTheScreen();
});

test.each([
  ['upholstery', 'upholstery'],
  ['upholsterer', 'upholstere…'],
])('a pill has room for ten letters: %s', (term, shown) => {
  expect(truncateSearchTerm(term)).toBe(shown);
});
