import { FilterButton } from '@/domain/filters/buttons/FilterButton';
import { LocationPickerButton } from '@/domain/filters/buttons/LocationPickerButton';
import { SortButton } from '@/domain/filters/buttons/SortButton';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** Sticky header over a feed: where the feed looks, and what narrows and sorts it. */
export function FeedStickyHeader({ testId }: { testId?: string }) {
  const styles = useStyles();
  return (
    <Box cx={styles.root} testId={testId}>
      <LocationPickerButton cx={styles.place} testId={testId && `${testId}.Location`} />
      <SortButton testId={testId && `${testId}.Sort`} />
      <FilterButton testId={testId && `${testId}.Filter`} />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    backgroundColor: palette.background.default,
  },
  place: { marginRight: 'auto' },
}));
