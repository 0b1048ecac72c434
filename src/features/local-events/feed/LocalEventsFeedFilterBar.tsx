import { FilterBar } from '@/domain/filters/bar/FilterBar';
import { SkeletonBox, SkeletonContainer } from '@/kit/core/Skeleton';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { hasBooleanFiltersApplied, useLocalEventsFilters } from './useLocalEventsFilters';

/** Filters of the surrounding feed of events, with a pill for each. */
export function LocalEventsFeedFilterBar({
  testId = 'LocalEventsFeedFilterBar',
  cx,
}: {
  testId?: string;
  cx?: Cx;
}) {
  const styles = useStyles();
  const { filterGroups, booleanFilters, loading, handleApply, handleResetAllFilters } =
    useLocalEventsFilters();
  if (filterGroups.length === 0 && booleanFilters.length === 0) {
    return loading ? <LocalEventsFeedFilterBarLoader /> : null;
  }
  return (
    <FilterBar
      filterGroups={filterGroups}
      booleanFilters={booleanFilters}
      onApply={handleApply}
      onReset={handleResetAllFilters}
      forceEnableResetButton={hasBooleanFiltersApplied(booleanFilters)}
      cx={cx}
      contentContainerCx={styles.pills}
      testId={testId}
    />
  );
}

const PILL_WIDTHS = { first: 85, second: 135, third: 130, fourth: 130 };

function LocalEventsFeedFilterBarLoader() {
  const styles = useStyles();
  return (
    <SkeletonContainer
      direction="row"
      gap={8}
      cx={[styles.pills, { overflow: 'hidden' }]}
      testId="LocalEventsFeedFilterBarLoader"
    >
      {Object.entries(PILL_WIDTHS).map(([place, width]) => (
        <SkeletonBox key={place} width={width} height={30} borderRadius={16} />
      ))}
    </SkeletonContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ pills: { padding: spacing(1, 2) } }));
