import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { IntlProvider } from 'react-intl';
import type { FeedAnswerFragment } from '@/graphql/generated/feed-answer';
import { readDateRange, writeDateRange } from './dateRange';
import { FilterListSelection } from './FilterListSelection';
import { FilterProvider, useFilter, useRestoreSelection, useSelection } from './FilterProvider';
import { FilterSliderSelection } from './FilterSliderSelection';
import {
  type Filter,
  FilterType,
  type ListFilter,
  type NumericRangeFilter,
  type SliderFilter,
} from './filter';
import { transformModularFiltersToFilters } from './transformModularFiltersToFilters';

const option = (value: string, flags: object = {}) => ({ value, label: value.toUpperCase(), ...flags });

const sort: ListFilter = {
  type: FilterType.FilterList,
  id: 'sort',
  title: 'Sort by',
  options: [option('best', { selected: true, defaultSelected: true }), option('new')],
};

const distance: SliderFilter = {
  type: FilterType.FilterSlider,
  id: 'distance',
  title: 'Distance',
  options: [option('5'), option('10', { selected: true }), option('50', { defaultSelected: true })],
};

const price: NumericRangeFilter = {
  type: FilterType.FilterNumericRange,
  id: 'price',
  title: 'Price',
  units: '$',
  minimumOption: { id: 'min', label: 'Minimum' },
  maximumOption: { id: 'max', label: 'Maximum' },
};

function open(initial: Filter[] = [sort, distance, price]) {
  let filters = initial;
  const wrapper = ({ children }: PropsWithChildren) => (
    <IntlProvider locale="en">
      <FilterProvider filters={filters} treatFiltersAsDefaults={['distance']}>
        {children}
      </FilterProvider>
    </IntlProvider>
  );
  const { result, rerender } = renderHook(
    () => ({ ...useFilter(), write: useSelection()[1], ...useRestoreSelection() }),
    { wrapper },
  );
  return {
    state: () => result.current,
    chosen: () => Object.fromEntries(result.current.selectedFilters.map(({ id, values }) => [id, values])),
    hand: (next: Filter[]) => {
      filters = next;
      rerender({});
    },
  };
}

const newest = { id: 'sort', label: 'NEW', value: 'new' };
const upTo50 = { id: 'price', label: 'max', value: '5000' };

test('a choice starts with what the feed is narrowed by, and goes back to it or to the defaults', () => {
  const { state, chosen } = open();
  expect(chosen()).toEqual({ sort: ['best'], distance: ['10'] });
  act(() => {
    state().write.replaceSelected([newest]);
    state().write.selectValue(upTo50);
  });
  expect(chosen()).toEqual({ sort: ['new'], distance: ['10'], price: ['5000'] });
  act(() => state().resetToDefaults(price));
  expect(chosen()).toEqual({ sort: ['new'], distance: ['10'] });
  act(() => state().restoreSelection());
  expect(chosen()).toEqual({ sort: ['best'], distance: ['10'] });
  act(() => state().resetToDefaults());
  expect(chosen()).toEqual({ sort: ['best'], distance: ['50'] });
});

test('a reset can be read at once, before anything is drawn', () => {
  const { state } = open();
  act(() => {
    const { write, collectFinalSelectedValues, resetToDefaults } = state();
    write.replaceSelected([newest]);
    expect(collectFinalSelectedValues()).toContainEqual(newest);
    resetToDefaults();
    expect(collectFinalSelectedValues()).not.toContainEqual(newest);
  });
});

test('a filter that never counts as set does so only for those who ask', () => {
  const { state } = open();
  expect(state().isFilterDefault(distance)).toBe(false);
  expect(state().isFilterDefault(distance, { checkIfFilterIsTreatedAsDefault: true })).toBe(true);
  expect(state().nonDefaultFiltersAreApplied).toBe(false);
  act(() => state().write.selectValue(upTo50));
  expect(state().nonDefaultFiltersAreApplied).toBe(true);
});

test('the ends of a range replace themselves, and one can be missing', () => {
  const { state } = open();
  act(() => state().write.selectValue(upTo50));
  act(() => state().write.selectValue({ ...upTo50, value: '80' }));
  expect(state().getDataForNumericFilter(price)).toEqual({
    minSelectedValue: undefined,
    maxSelectedValue: { ...upTo50, value: '80' },
  });
});

test('new answers take over the choice only if the feed is narrowed otherwise', () => {
  const { state, chosen, hand } = open([sort]);
  act(() => state().write.replaceSelected([newest]));
  hand([{ ...sort, options: [...sort.options] }]);
  expect(chosen()).toEqual({ sort: ['new'] });
  hand([{ ...sort, options: [option('best'), option('near', { selected: true })] }]);
  expect(chosen()).toEqual({ sort: ['near'] });
});

test('an answer doesn’t take back what was chosen after it was asked for', () => {
  const { state, chosen, hand } = open([sort, price]);
  const answerWith = (value: string) =>
    hand([{ ...sort, options: [option('best'), option('new'), option(value, { selected: true })] }, price]);
  act(() => {
    const { write } = state();
    write.replaceSelected([newest]);
    write.markApplied();
    write.replaceSelected([{ id: 'sort', label: 'BEST', value: 'best' }]);
    write.selectValue(upTo50);
  });
  answerWith('new');
  expect(chosen()).toEqual({ sort: ['best'], price: ['5000'] });
  answerWith('near');
  expect(chosen()).toEqual({ sort: ['near'], price: ['5000'] });
});

test.each([
  [['10', ''], 'From $10'],
  [['', '5000'], 'Up to $5,000'],
  [['10', '5000'], '$10 to $5,000'],
  [['', ''], undefined],
])('a range of %j reads %s', ([min, max], text) => {
  const { state } = open([
    {
      ...price,
      minimumOption: { ...price.minimumOption, value: min },
      maximumOption: { ...price.maximumOption, value: max },
    },
  ]);
  expect(state().getSelectedValuesTextForFilter(price)).toBe(text);
});

test('a slider chooses among the options by their order', () => {
  const onChange = jest.fn();
  render(
    <IntlProvider locale="en">
      <FilterProvider filters={[distance]}>
        <FilterSliderSelection filter={distance} onChange={onChange} />
      </FilterProvider>
    </IntlProvider>,
  );
  const slider = screen.getByRole('adjustable', { name: 'Distance' });
  fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(onChange).toHaveBeenCalledWith({ id: 'distance', label: '50', value: '50' });
});

describe('a list', () => {
  const colours: ListFilter = {
    type: FilterType.FilterList,
    id: 'colour',
    title: 'Colour',
    options: [option('red'), option('green'), option('blue', { selected: true })],
  };
  const onChange = jest.fn();
  const show = (filter: ListFilter) =>
    render(
      <IntlProvider locale="en">
        <FilterProvider filters={[filter]}>
          <FilterListSelection filter={filter} onChange={onChange} />
        </FilterProvider>
      </IntlProvider>,
    );
  const press = (role: 'radio' | 'checkbox', name: string) =>
    fireEvent.press(screen.getByRole(role, { name }));
  const reports = () =>
    onChange.mock.calls.map(([values, isChosen]) => [
      values.map(({ value }: { value: string }) => value).join(),
      isChosen,
    ]);
  beforeEach(() => onChange.mockClear());

  test('takes one option, also the one that stands', () => {
    show(colours);
    press('radio', 'BLUE');
    press('radio', 'RED');
    expect(reports()).toEqual([
      ['blue', true],
      ['red', true],
    ]);
    expect(screen.getByRole('radio', { name: 'RED' })).toBeChecked();
  });

  test('takes several options, or all, and finds them', () => {
    show({ ...colours, multiSelect: true, showSelectAll: true, search: true });
    press('checkbox', 'RED');
    press('checkbox', 'BLUE');
    press('checkbox', 'All');
    press('checkbox', 'All');
    expect(reports()).toEqual([
      ['blue,red', true],
      ['red', false],
      ['red,green,blue', true],
      ['', false],
    ]);
    fireEvent.changeText(screen.getByLabelText('Search'), ' GRE');
    expect(screen.getByRole('checkbox', { name: 'GREEN' })).toBeOnTheScreen();
    expect(screen.queryByRole('checkbox', { name: 'RED' })).toBeNull();
  });
});

test('days of one’s own choice take the place of an option and read as days', () => {
  const when: Filter = {
    type: FilterType.FilterDate,
    id: 'when',
    title: 'When',
    options: [option('today', { selected: true })],
  };
  const { state, chosen } = open([when]);
  expect(state().getSelectedValuesTextForFilter(when)).toBe('TODAY');
  const days = { startDate: new Date(2025, 0, 5), endDate: new Date(2025, 0, 8) };
  act(() => state().write.replaceSelected([{ id: 'when', label: 'custom', value: writeDateRange(days) }]));
  expect(chosen()).toEqual({ when: ['2025-01-05,2025-01-08'] });
  expect(state().getDataForDateFilter(when).aggregatedDisplayValues).toBe('Jan 5 – Jan 8');
  expect(readDateRange(chosen().when?.[0])).toEqual(days);
});

test('the server’s filters become those of the app, and what can’t be used is left out', () => {
  const base = { subTitle: null, isExpandedHighlight: null, shortcutLabel: null, shortcutRank: null };
  const bound = (targetName: string, value: string | null = null) => ({
    targetName,
    label: targetName,
    limit: '100',
    placeholderText: null,
    value,
  });
  const filters: FeedAnswerFragment['filters'] = [
    {
      ...base,
      __typename: 'ModularFeedSelectionListFilter',
      type: 'MULTI_SELECTION_LIST',
      targetName: 'condition',
      title: 'Condition',
      shortcutLabel: 'Condition',
      shortcutRank: 3,
      selectedValue: 'new',
      showSelectAll: false,
      options: [{ label: 'New', subLabel: null, value: 'new', isDefault: false, isSelected: true }],
    },
    {
      ...base,
      __typename: 'ModularFeedNumericRangeFilter',
      type: 'NUMERIC_RANGE',
      targetName: 'price',
      title: 'Price',
      lowerBound: bound('price_min'),
      upperBound: bound('price_max', '50'),
    },
    {
      ...base,
      __typename: 'ModularFeedNumericRangeFilter',
      type: null,
      targetName: 'year',
      title: 'Year',
      lowerBound: null,
      upperBound: null,
    },
  ];
  expect(transformModularFiltersToFilters(filters)).toMatchObject([
    {
      id: 'condition',
      type: FilterType.FilterList,
      multiSelect: true,
      shortcut: { label: 'Condition', rank: 3 },
      options: [{ label: 'New', value: 'new', selected: true, defaultSelected: false }],
    },
    {
      id: 'price',
      units: '$',
      minimumOption: { id: 'price_min' },
      maximumOption: { id: 'price_max', value: '50' },
    },
  ]);
});
