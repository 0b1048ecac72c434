import { Divider } from '@/kit/core/Divider';
import { SkeletonAvatar, SkeletonContainer, SkeletonImage, SkeletonText } from '@/kit/core/Skeleton';
import { makeStyles } from '@/kit/core/theme/makeStyles';

const many = (count: number) => Array.from({ length: count }, (_, index) => index);

interface InboxLoaderProps {
  /** How many lines of controls will stand above the rows. */
  controlLines?: number;
  testId?: string;
}

export function InboxLoader({ controlLines = 0, testId = 'InboxLoader' }: InboxLoaderProps) {
  const styles = useStyles();
  return (
    <SkeletonContainer testId={testId}>
      {many(controlLines).map((line) => (
        <SkeletonContainer key={line} cx={styles.controls}>
          <SkeletonText width="40%" />
        </SkeletonContainer>
      ))}
      {many(7).map((row) => (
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
  controls: { height: 48, justifyContent: 'center', paddingHorizontal: spacing(2) },
  row: { alignItems: 'center', padding: spacing(2) },
}));
