import { PostManagementFilterBar } from '@/domain/selling/post-management/PostManagementFilterBar';
import { useMyListingsData } from './data/MyListingsDataContext';

/** Search and filters above the seller's listings. They are known before any listing is, and stay while others load. */
export function MyListingsFilters({ testId }: { testId: string }) {
  const { filters, onApply, onReset, queryFilter, setQueryFilter } = useMyListingsData();
  return (
    <PostManagementFilterBar
      filterGroups={filters}
      onApply={onApply}
      onReset={onReset}
      queryFilter={queryFilter}
      setQueryFilter={setQueryFilter}
      testId={testId}
    />
  );
}
