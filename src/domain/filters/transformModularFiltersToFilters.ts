import { PRICE_FILTER_NAME } from '@/config/searchParameters';
import type { FeedAnswerFragment } from '@/graphql/generated/feed-answer';
import { type Filter, FilterType } from './filter';

export type ServerFilter = NonNullable<FeedAnswerFragment['filters']>[number];

/** The server's kinds of a selection list. */
const SLIDER = 'SLIDER';
const MULTI_SELECTION = 'MULTI_SELECTION_LIST';
const SEARCHABLE_OPTIONS = 12;

interface TransformOptions {
  /** Searchable filters: long lists get a search box. */
  allowSearchableFilters?: boolean;
}

/** Filters from the server, as the app's filter screens take them. */
export const transformModularFiltersToFilters = (
  filters: readonly ServerFilter[] | null | undefined,
  options: TransformOptions = {},
): Filter[] => (filters ?? []).flatMap((filter) => toFilter(filter, options) ?? []);

function toFilter(filter: ServerFilter, { allowSearchableFilters = false }: TransformOptions) {
  const base = {
    id: filter.targetName ?? '',
    title: filter.title ?? '',
    subTitle: filter.subTitle ?? undefined,
    shortcut: filter.shortcutLabel
      ? { label: filter.shortcutLabel, rank: filter.shortcutRank ?? 0 }
      : undefined,
  };
  if (!base.id) return undefined;
  if (filter.__typename === 'ModularFeedNumericRangeFilter') {
    const { lowerBound, upperBound } = filter;
    if (!lowerBound?.targetName || !upperBound?.targetName) return undefined;
    return {
      ...base,
      type: FilterType.FilterNumericRange as const,
      units: base.id === PRICE_FILTER_NAME ? '$' : undefined,
      minimumOption: toRangeEnd(lowerBound, lowerBound.targetName),
      maximumOption: toRangeEnd(upperBound, upperBound.targetName),
      lowerBound: Number(lowerBound.limit) || undefined,
      upperBound: Number(upperBound.limit) || undefined,
    };
  }
  if (filter.__typename !== 'ModularFeedSelectionListFilter') return undefined;
  const options = (filter.options ?? []).map((option) => ({
    label: option.label ?? '',
    value: option.value ?? '',
    subLabel: option.subLabel ?? undefined,
    selected: option.isSelected ?? false,
    defaultSelected: option.isDefault ?? false,
  }));
  if (filter.type === SLIDER) return { ...base, type: FilterType.FilterSlider as const, options };
  return {
    ...base,
    type: FilterType.FilterList as const,
    options,
    multiSelect: filter.type === MULTI_SELECTION,
    showSelectAll: filter.showSelectAll ?? false,
    search: allowSearchableFilters && options.length >= SEARCHABLE_OPTIONS,
  };
}

const toRangeEnd = (bound: { label: string | null; value: string | null }, id: string) => ({
  id,
  label: bound.label ?? '',
  value: bound.value ?? undefined,
});
