import { PostManagementFilterBar } from '@/domain/selling/post-management/PostManagementFilterBar';
import { useMyListingsData } from './data/MyListingsDataContext';
import { useMyListingsAnalytics } from './useMyListingsAnalytics';

/** Search and filters above the seller's listings. They are known before any listing is, and stay while others load. */
export function MyListingsFilters({ testId }: { testId: string }) {
  const { filters, onApply, onReset, queryFilter, setQueryFilter } = useMyListingsData();
  const { logFilterOpened, logFiltersApplied, logSearchFocused, logSearchPerformed } =
    useMyListingsAnalytics();
  return (
    <PostManagementFilterBar
      filterGroups={filters}
      onApply={(selection) => {
        logFiltersApplied();
        onApply(selection);
      }}
      onOpen={logFilterOpened}
      onSearchFocus={logSearchFocused}
      onReset={onReset}
      queryFilter={queryFilter}
      setQueryFilter={(text) => {
        if (text) logSearchPerformed();
        setQueryFilter(text);
      }}
      testId={testId}
    />
  );
}
