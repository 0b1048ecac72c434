import { Divider } from '@/kit/core/Divider';
import { SkeletonContainer, SkeletonImage, SkeletonText } from '@/kit/core/Skeleton';
import { useTheme } from '@/kit/core/theme/useTheme';

const ROWS = Array.from({ length: 7 }, (_, row) => row);

export const jobsFeedLoaderTestId = 'jobs-feed-screen.loader';

/** Placeholder for the jobs of a feed while the first of them load. */
export function JobsFeedLoader({ testId = jobsFeedLoaderTestId }: { testId?: string }) {
  const { spacing } = useTheme();
  return (
    <SkeletonContainer gap={16} cx={{ padding: spacing(2) }} testId={testId}>
      {ROWS.map((row) => (
        <SkeletonContainer key={row} gap={16}>
          <SkeletonContainer direction="row" gap={16}>
            <SkeletonImage width={64} height={64} />
            <SkeletonContainer grow={1} gap={8}>
              <SkeletonText variant="h5" />
              <SkeletonText variant="h5" width={100} />
            </SkeletonContainer>
          </SkeletonContainer>
          <Divider />
        </SkeletonContainer>
      ))}
    </SkeletonContainer>
  );
}
