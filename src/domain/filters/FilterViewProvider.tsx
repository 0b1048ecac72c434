import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import type { Filter } from './filter';

interface FilterView {
  /** Height of the filter sheet, in points. */
  viewHeight: number | 'fullHeight';
  setViewHeight: (height: FilterView['viewHeight']) => void;
  /** The filters that the sheet offers: those of the feed that has opened it. */
  filters?: readonly Filter[];
  setFilters: (filters: readonly Filter[]) => void;
}

export const FilterViewContext = createContext<FilterView>({
  viewHeight: 'fullHeight',
  setViewHeight: () => {},
  filters: [],
  setFilters: () => {},
});

/** What the filter sheet, which stands outside of every feed, shares with the feed that has opened it. */
export const useFilterView = () => useContext(FilterViewContext);

export function FilterViewProvider({ children }: PropsWithChildren) {
  const [viewHeight, setViewHeight] = useState<FilterView['viewHeight']>('fullHeight');
  const [filters, setFilters] = useState<readonly Filter[]>();
  return (
    <FilterViewContext value={{ viewHeight, setViewHeight, filters, setFilters }}>
      {children}
    </FilterViewContext>
  );
}
