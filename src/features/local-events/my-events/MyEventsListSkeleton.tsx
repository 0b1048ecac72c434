import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { SkeletonBox, SkeletonContainer, SkeletonImage, SkeletonText } from '@/kit/core/Skeleton';
import { makeStyles } from '@/kit/core/theme/makeStyles';

const ROWS = [1, 2, 3, 4, 5, 6];

/** Somebody's own events, while they load. */
export function MyEventsListSkeleton({ testId = 'MyEventsListSkeleton' }: { testId?: string }) {
  const styles = useStyles();
  return (
    <SkeletonContainer testId={testId}>
      {ROWS.map((row) => (
        <Box key={row}>
          <Box cx={styles.row}>
            <Box cx={styles.facts}>
              <SkeletonText variant="h6" width="35%" />
              <SkeletonText variant="tertiaryBody2" numberOfLines={2} />
              <SkeletonBox width={160} height={32} borderRadius={16} />
            </Box>
            <SkeletonImage width={114} height={64} />
          </Box>
          <Divider />
        </Box>
      ))}
    </SkeletonContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing(2), padding: spacing(2) },
  facts: { flex: 1, gap: spacing(0.5) },
}));
