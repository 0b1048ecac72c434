import { LocationPickerButton } from '@/domain/filters/buttons/LocationPickerButton';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** The row that stays over a feed while it scrolls: what narrows it. */
export function FeedStickyHeader({ testId }: { testId?: string }) {
  const styles = useStyles();
  return (
    <Box cx={styles.root} testId={testId}>
      <LocationPickerButton testId={testId && `${testId}.Location`} />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing(2),
    backgroundColor: palette.background.default,
  },
}));
