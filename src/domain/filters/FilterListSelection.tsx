import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { FilterSelection } from '@/kit/core/filter/FilterSelection';
import { useFilter, useSelection } from './FilterProvider';
import type { ListFilter, SelectionValue } from './filter';

interface FilterListSelectionProps {
  filter: ListFilter;
  /** Hears all that is chosen now, and whether the pressed option belongs to it. */
  onChange?: (values: SelectionValue[], checked: boolean) => void;
  /** The id of the element that names the list. */
  titleId?: string;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** The options of a filter, of which one or several can be chosen. */
export function FilterListSelection({ filter, onChange, ...props }: FilterListSelectionProps) {
  const { getDataForListFilter } = useFilter();
  const [, { replaceSelected, clearAllValues }] = useSelection();
  const { id, multiSelect = false, showSelectAll, search } = filter;
  const options = filter.options.map(({ label, value, subLabel }) => ({ id: value, label, value, subLabel }));
  const { selectedValues } = getDataForListFilter(filter);

  return (
    <FilterSelection
      {...props}
      name={id}
      options={options}
      value={selectedValues.map(({ label, value }) => ({ id: value, label, value }))}
      multiple={multiSelect}
      showSelectAll={showSelectAll}
      search={search}
      onChange={(selected, checked) => {
        const values = selected.map(({ label, value }) => ({ id, label, value }));
        if (values.length > 0) replaceSelected(values);
        else clearAllValues({ id });
        // Single choices: an option that is pressed again is chosen again, not given up.
        onChange?.(values, checked || !multiSelect);
      }}
    />
  );
}
