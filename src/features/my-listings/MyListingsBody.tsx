import { usePerformanceView } from '@/analytics/performance/PerformanceView';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { useMyListingsData } from './data/MyListingsDataContext';
import { MyListingsList } from './list/MyListingsList';
import { MyListingsPostButton } from './MyListingsPostButton';

/** The listings, and the way to post another. */
export function MyListingsBody({ testId }: { testId: string }) {
  const { listings, isArchived, loading, refreshing, hasNextPage, error, onRefresh, onEndReached } =
    useMyListingsData();
  usePerformanceView({ interactive: !loading });
  return (
    <ScreenContent testId={`${testId}Content`}>
      <MyListingsList
        listings={listings}
        isArchived={isArchived}
        loading={loading}
        refreshing={refreshing}
        hasNextPage={hasNextPage}
        error={error}
        onRefresh={onRefresh}
        onEndReached={onEndReached}
      />
      <MyListingsPostButton testId={`${testId}.post`} />
    </ScreenContent>
  );
}
