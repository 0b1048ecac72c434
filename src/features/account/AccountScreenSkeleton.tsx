import { Box } from '@/kit/core/Box';
import { SkeletonAvatar, SkeletonText } from '@/kit/core/Skeleton';
import { makeStyles } from '@/kit/core/theme/makeStyles';

const rows = [1, 2, 3, 4, 5, 6];

export function AccountScreenSkeleton() {
  const styles = useStyles();
  return (
    <Box cx={styles.root} testId="account-screen.skeleton">
      <Box cx={styles.header}>
        <SkeletonAvatar size={96} />
        <Box cx={styles.texts}>
          <SkeletonText />
          <SkeletonText width={96} />
          <SkeletonText width={160} />
        </Box>
      </Box>
      {rows.map((row) => (
        <Box key={row} cx={styles.texts}>
          <SkeletonText width={96} />
          <SkeletonText width={264} />
        </Box>
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: 32, padding: spacing(2) },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  texts: { flexGrow: 1, flexShrink: 1, gap: spacing(1) },
}));
