import { createContext, type PropsWithChildren, use, useState } from 'react';

interface Filters {
  /** The one category that the charts are about; without it they are about all. */
  categoryId?: string;
  setCategoryId: (id: string | undefined) => void;
}

const FilterContext = createContext<Filters>({ setCategoryId: () => undefined });

export const useSellerPerformanceDashboardFilters = () => use(FilterContext);

/** Joins the pills above the charts to the charts. */
export function SellerPerformanceDashboardFilterProvider({ children }: PropsWithChildren) {
  const [categoryId, setCategoryId] = useState<string>();
  return <FilterContext value={{ categoryId, setCategoryId }}>{children}</FilterContext>;
}
