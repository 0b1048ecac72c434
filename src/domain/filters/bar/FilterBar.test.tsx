import { act, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import type { SearchParamUpdates } from '@/domain/feed/searchParams';
import { openScreen } from '@/domain/testing/openScreen';
import { FilterType, type ListFilter } from '../filter';
import { FilterBar } from './FilterBar';

const option = (value: string, flags: object = {}) => ({ value, label: value, ...flags });

const kind: ListFilter = {
  type: FilterType.FilterList,
  id: 'kind',
  title: 'Kind of event',
  shortcut: { label: 'Kind', rank: 1 },
  multiSelect: true,
  showSelectAll: true,
  options: [option('Concert', { selected: true, defaultSelected: true }), option('Market')],
};
const when: ListFilter = {
  type: FilterType.FilterList,
  id: 'when',
  title: 'Day of event',
  shortcut: { label: 'When', rank: 2 },
  options: [option('Any day', { selected: true, defaultSelected: true }), option('Today')],
};
const free: ListFilter = {
  type: FilterType.FilterList,
  id: 'free',
  title: 'Free',
  options: [option('true')],
};

const onApply = jest.fn<void, [SearchParamUpdates]>();
beforeEach(() => onApply.mockClear());

function Bar() {
  const [groups] = useState([[kind, when]]);
  const [switches] = useState([free]);
  return <FilterBar filterGroups={groups} booleanFilters={switches} onApply={onApply} onReset={() => {}} />;
}

const press = (name: string, role: 'button' | 'checkbox' | 'radio' = 'button') =>
  userEvent.setup().press(screen.getByRole(role, { name }));
const openSheet = async () => {
  await press('Kind / When');
  await act(async () => {});
};
const sent = () => JSON.parse(JSON.stringify(onApply.mock.calls.flat()));

test('a pill opens its filters, which reach the list once the sheet has closed', async () => {
  await openScreen(Bar);
  await openSheet();
  expect(screen.getByText('Kind of event / Day of event')).toBeOnTheScreen();
  await press('Market', 'checkbox');
  await press('Today', 'radio');
  expect(onApply).not.toHaveBeenCalled();
  await press('Apply');
  expect(sent()).toEqual([{ kind: 'Concert,Market', when: 'Today' }]);
  expect(screen.queryByRole('button', { name: 'Apply' })).toBeNull();
});

test('a closed sheet leaves no trace, and the switch before it isn’t told again', async () => {
  await openScreen(Bar);
  await press('Free');
  await openSheet();
  await press('Today', 'radio');
  await press('Close');
  expect(sent()).toEqual([{ free: 'true' }]);
  await openSheet();
  expect(screen.getByRole('radio', { name: 'Any day' })).toBeChecked();
});

test('a list that offers "All" needs a choice', async () => {
  await openScreen(Bar);
  await openSheet();
  await press('Concert', 'checkbox');
  await press('Apply');
  expect(screen.getByText('You must select at least one option')).toBeOnTheScreen();
  await press('Market', 'checkbox');
  expect(screen.queryByText('You must select at least one option')).toBeNull();
  expect(onApply).not.toHaveBeenCalled();
});
