import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { SkeletonContainer, SkeletonImage, SkeletonText } from '@/kit/core/Skeleton';
import { makeStyles } from '@/kit/core/theme/makeStyles';

const ROWS = ['1', '2', '3', '4', '5', '6', '7'];

/** Seven rows that are on their way. */
export function MyListingsSkeleton() {
  const styles = useStyles();
  return (
    <SkeletonContainer>
      {ROWS.map((row) => (
        <Box key={row}>
          <SkeletonContainer direction="row" gap={16} cx={styles.row}>
            <SkeletonImage width={64} height={64} />
            <SkeletonContainer grow={1}>
              <SkeletonText variant="h5" />
              <SkeletonText variant="h5" width="35%" />
            </SkeletonContainer>
          </SkeletonContainer>
          <Divider />
        </Box>
      ))}
    </SkeletonContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ row: { padding: spacing(1.5, 2) } }));
