import { DISTANCE_FILTER_NAME } from '@/config/searchParameters';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FilterBar } from '@/domain/filters/bar/FilterBar';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** Filters of the surrounding feed of homes, with a pill for each. */
export function RentalsFeedFilterBar({ excludeDistance = false }: { excludeDistance?: boolean }) {
  const styles = useStyles();
  const { filters, loading, updateSearchParams } = useProvideFeed();
  const shown = filters.filter(({ id }) => !excludeDistance || id !== DISTANCE_FILTER_NAME);
  return (
    <FilterBar
      filterGroups={shown.map((filter) => [filter])}
      loading={loading && filters.length === 0}
      onApply={updateSearchParams}
      contentContainerCx={styles.pills}
      testId="RentalsFeedFilterBar"
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({ pills: { padding: spacing(1, 2) } }));
