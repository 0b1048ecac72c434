import { type Filter, FilterType, type NumericRangeFilter, type SelectionValue } from './filter';

/** What is chosen in all filters of a screen. */
export type Selection = readonly SelectionValue[];

export const choiceIn = (selection: Selection, filter: Pick<Filter, 'id'>): SelectionValue[] =>
  selection.filter(({ id }) => id === filter.id);

/** What the feed is narrowed by, as its filters say. */
export const appliedSelection = (filters: readonly Filter[]): SelectionValue[] =>
  filters.flatMap(appliedChoice);

export function appliedChoice(filter: Filter): SelectionValue[] {
  if (filter.type !== FilterType.FilterNumericRange) return chosenOptions(filter, 'selected');
  return [filter.minimumOption, filter.maximumOption].flatMap(({ id, value }) =>
    value ? [{ id: filter.id, label: id, value }] : [],
  );
}

export const defaultChoice = (filter: Filter): SelectionValue[] =>
  filter.type === FilterType.FilterNumericRange ? [] : chosenOptions(filter, 'defaultSelected');

const chosenOptions = (
  { id, options }: Exclude<Filter, NumericRangeFilter>,
  flag: 'selected' | 'defaultSelected',
) => options.filter((option) => option[flag]).map(({ label, value }) => ({ id, label, value }));

/** Whether two choices are the same, in whatever order they were made. */
export function isSameChoice(a: readonly SelectionValue[], b: readonly SelectionValue[]) {
  const key = ({ label, value }: SelectionValue) => JSON.stringify([label, value]);
  const keys = new Set(a.map(key));
  return a.length === b.length && b.every((value) => keys.has(key(value)));
}

export const isDefaultChoice = (selection: Selection, filter: Filter) =>
  isSameChoice(choiceIn(selection, filter), defaultChoice(filter));

/** Range ends that are set, as the selection holds them. */
export const rangeChoice = (
  { minimumOption, maximumOption }: NumericRangeFilter,
  choice: readonly SelectionValue[],
) => ({
  minSelectedValue: choice.find(({ label }) => label === minimumOption.id),
  maxSelectedValue: choice.find(({ label }) => label === maximumOption.id),
});
