import { useState } from 'react';
import { type SearchParams, type SearchParamUpdates, withoutEmptyValues } from '@/domain/feed/searchParams';
import type { ListFilter } from './filter';

/** What is chosen in filters that narrow a list on the phone itself. Choices outlive a change of the options. */
export function useLocalFilterState(definitions: readonly ListFilter[]) {
  const [chosen, setChosen] = useState<SearchParams>({});

  const filters = definitions.map((filter) => {
    const values = chosen[filter.id]?.split(',') ?? [];
    return {
      ...filter,
      options: filter.options.map((option) => ({ ...option, selected: values.includes(option.value) })),
    };
  });

  return {
    filters,
    /** One entry for each filter in which something is chosen, its values joined by commas. */
    searchParams: Object.entries(chosen).map(([key, value]) => ({ key, value })),
    onApply: (updates: SearchParamUpdates) =>
      setChosen((current) => withoutEmptyValues({ ...current, ...updates })),
    onReset: () => setChosen({}),
  };
}
