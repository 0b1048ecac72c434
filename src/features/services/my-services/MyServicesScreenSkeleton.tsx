import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { SkeletonAvatar, SkeletonContainer, SkeletonText } from '@/kit/core/Skeleton';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { SERVICE_AVATAR_SIZE } from '../tile/useServiceTileStyles';

const ROWS = [1, 2, 3, 4, 5, 6];

/** Somebody's own services, while they load. */
export function MyServicesScreenSkeleton({ testId }: { testId: string }) {
  const styles = useStyles();
  return (
    <SkeletonContainer testId={testId}>
      {ROWS.map((row) => (
        <Box key={row}>
          <Box cx={styles.row}>
            <SkeletonAvatar size={SERVICE_AVATAR_SIZE} />
            <Box cx={styles.facts}>
              <Box cx={styles.state}>
                <SkeletonText variant="tertiaryBody2" width="20%" />
                <SkeletonText variant="tertiaryBody2" width="30%" />
              </Box>
              <SkeletonText variant="primaryBody1" />
              <SkeletonText variant="secondaryBody2" width="75%" />
              <SkeletonText variant="secondaryBody2" width="35%" />
            </Box>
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
  state: { flexDirection: 'row', gap: 48 },
}));
