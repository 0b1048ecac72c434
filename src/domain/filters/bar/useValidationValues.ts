import { useFilter } from '../FilterProvider';
import { isFilterList } from '../filter';
import type { FilterGroup } from './filterGroup';

/** Validation: a list that offers "All" says nothing with nothing chosen. */
export function useValidationValues(group: FilterGroup) {
  const { getDataForListFilter } = useFilter();
  return {
    shouldDisplayErrorMessage: group.some(
      (filter) =>
        isFilterList(filter) &&
        filter.showSelectAll === true &&
        getDataForListFilter(filter).selectedValues.length === 0,
    ),
  };
}
