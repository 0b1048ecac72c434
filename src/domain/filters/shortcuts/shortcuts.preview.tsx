import { useState } from 'react';
import { Button } from '@/kit/core/Button';
import { FilterProvider } from '../FilterProvider';
import { type Filter, FilterTargetNames, FilterType } from '../filter';
import { FilterModal } from '../inputs/FilterModal';
import { SearchableFilterShortcutsBar } from './SearchableFilterShortcutsBar';

const toOptions = (...labels: string[]) =>
  labels.map((label, index) => ({
    label,
    value: label,
    defaultSelected: index === 0,
    selected: index === 0,
  }));

const filters: Filter[] = [
  {
    id: FilterTargetNames.SORT,
    title: 'Sort by',
    type: FilterType.FilterList,
    options: toOptions('Best match', 'Newest', 'Cheapest'),
    shortcut: { label: 'Sort', rank: 1 },
  },
  {
    id: 'condition',
    title: 'Condition',
    type: FilterType.FilterList,
    multiSelect: true,
    options: toOptions('Any', 'New', 'Used'),
    shortcut: { label: 'Condition', rank: 2 },
  },
];

const allFilters = 'All filters';

function Bar() {
  const [query, setQuery] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  return (
    <FilterProvider filters={filters}>
      <SearchableFilterShortcutsBar
        id="preview"
        queryFilter={query}
        onQueryChange={setQuery}
        onQueryClear={() => setQuery('')}
        searchPlaceholder="Search"
        onFilterClick={() => setIsOpen(true)}
      />
      <Button onClick={() => setIsOpen(true)}>{allFilters}</Button>
      <FilterModal open={isOpen} onClose={() => setIsOpen(false)} />
    </FilterProvider>
  );
}

export const preview = { title: 'Filter shortcuts', Component: Bar };
