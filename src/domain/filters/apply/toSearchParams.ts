import { DEFAULT_DELIVERY_METHOD_OPTION, DELIVERY_FLAGS_FILTER_NAME } from '@/config/searchParameters';
import type { SearchParamUpdates } from '@/domain/feed/searchParams';
import { type Filter, FilterType } from '../filter';
import { choiceIn, defaultChoice, isSameChoice, rangeChoice, type Selection } from '../selection';

/** Search parameters for a selection. A filter at its default gives its parameter up. */
export const toSearchParams = (filters: readonly Filter[], selection: Selection): SearchParamUpdates =>
  Object.fromEntries(filters.flatMap((filter) => paramsOf(filter, selection)));

function paramsOf(filter: Filter, selection: Selection): [name: string, value: string | undefined][] {
  const choice = choiceIn(selection, filter);
  if (filter.type === FilterType.FilterNumericRange) {
    const { minSelectedValue, maxSelectedValue } = rangeChoice(filter, choice);
    return [
      [filter.minimumOption.id, minSelectedValue?.value],
      [filter.maximumOption.id, maxSelectedValue?.value],
    ];
  }
  const value = choice.map((chosen) => chosen.value).join(',');
  // Delivery is always told: a search can be opened with another way of delivery than the usual one.
  if (filter.id === DELIVERY_FLAGS_FILTER_NAME) return [[filter.id, value || DEFAULT_DELIVERY_METHOD_OPTION]];
  return [[filter.id, isSameChoice(choice, defaultChoice(filter)) ? undefined : value]];
}
