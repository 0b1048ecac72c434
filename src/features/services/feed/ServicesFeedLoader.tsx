import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { SkeletonAvatar, SkeletonContainer, SkeletonText } from '@/kit/core/Skeleton';
import { SERVICE_AVATAR_SIZE, useServiceTileStyles } from '../tile/useServiceTileStyles';

const ROWS = [1, 2, 3];
/** Widths; they serve as keys, so no two are alike. */
const LINES = [220, 120, 90, 91];

/** Providers that are still loading. */
export function ServicesFeedLoader({ testId }: { testId?: string }) {
  const styles = useServiceTileStyles();
  return (
    <SkeletonContainer testId={testId}>
      {ROWS.map((row) => (
        <Box key={row} cx={styles.root}>
          <Box cx={styles.container}>
            <SkeletonAvatar size={SERVICE_AVATAR_SIZE} />
            <Box cx={styles.fieldsContainer}>
              <SkeletonText variant="primaryBody1" width={100} />
              {LINES.map((width) => (
                <SkeletonText key={width} variant="secondaryBody2" width={width} />
              ))}
            </Box>
          </Box>
          <Divider />
        </Box>
      ))}
    </SkeletonContainer>
  );
}
