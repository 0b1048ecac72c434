import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FilterBar } from '@/domain/filters/bar/FilterBar';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** What the coupons of the surrounding feed can be narrowed by, with a pill for each. */
export function CouponsFeedFilterBar() {
  const styles = useStyles();
  const { filters, loading, updateSearchParams } = useProvideFeed();
  return (
    <FilterBar
      filterGroups={filters.map((filter) => [filter])}
      loading={loading && filters.length === 0}
      onApply={updateSearchParams}
      contentContainerCx={styles.pills}
      testId="CouponsFeedFilterBar"
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({ pills: { padding: spacing(0, 2, 2) } }));
