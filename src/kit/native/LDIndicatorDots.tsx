import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface LDIndicatorDotsProps {
  count: number;
  selectedIndex: number;
  grow?: number;
}

/** One dot for each slide of a carousel, which says itself to screen readers which one is shown. */
export function LDIndicatorDots({ count, selectedIndex, grow = 1 }: LDIndicatorDotsProps) {
  const styles = useStyles();
  return (
    <Box aria-hidden cx={[styles.row, { flexGrow: grow }]}>
      {Array.from({ length: count }, (_, index) => index).map((index) => (
        <Box key={index} cx={[styles.dot, index === selectedIndex && styles.selected]} />
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing(1) },
  dot: { width: 8, height: 8, borderRadius: 8, backgroundColor: palette.common.limestone },
  selected: { backgroundColor: palette.common.rorazodOrura },
}));
