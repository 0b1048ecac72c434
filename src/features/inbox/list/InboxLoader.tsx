import { Divider } from '@/kit/core/Divider';
import { SkeletonAvatar, SkeletonContainer, SkeletonImage, SkeletonText } from '@/kit/core/Skeleton';
import { makeStyles } from '@/kit/core/theme/makeStyles';

const rows = Array.from({ length: 7 }, (_, row) => row);

export function InboxLoader({ testId = 'InboxLoader' }: { testId?: string }) {
  const styles = useStyles();
  return (
    <SkeletonContainer testId={testId}>
      {rows.map((row) => (
        <SkeletonContainer key={row}>
          <SkeletonContainer direction="row" gap={8} cx={styles.row}>
            <SkeletonAvatar size={56} />
            <SkeletonContainer grow={1}>
              <SkeletonText variant="h5" width="60%" />
              <SkeletonText variant="h5" />
            </SkeletonContainer>
            <SkeletonImage width={56} height={56} />
          </SkeletonContainer>
          <Divider />
        </SkeletonContainer>
      ))}
    </SkeletonContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { alignItems: 'center', padding: spacing(2) },
}));
