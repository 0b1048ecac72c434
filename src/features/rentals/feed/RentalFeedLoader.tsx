import { Box } from '@/kit/core/Box';
import { SkeletonContainer, SkeletonImage, SkeletonText } from '@/kit/core/Skeleton';
import { useTheme } from '@/kit/core/theme/useTheme';
import { IMAGE_HEIGHT } from './RentalFeedTile';

/** Placeholder for the first homes of a feed while they load. */
export function RentalFeedLoader({ testId = 'RentalFeedLoader' }: { testId?: string }) {
  const { spacing } = useTheme();
  return (
    <SkeletonContainer gap={spacing(2)} testId={testId}>
      <RentalFeedTileLoader />
      <RentalFeedTileLoader />
    </SkeletonContainer>
  );
}

function RentalFeedTileLoader() {
  const { spacing } = useTheme();
  return (
    <Box cx={{ gap: spacing(1) }}>
      <SkeletonImage variant="rectangular" height={IMAGE_HEIGHT} />
      <Box cx={{ paddingHorizontal: spacing(2) }}>
        <SkeletonText variant="primaryBody1" width={100} />
        <SkeletonText variant="secondaryBody2" width={95} />
        <SkeletonText variant="secondaryBody2" width={90} />
        <SkeletonText variant="secondaryBody2" width={220} />
      </Box>
    </Box>
  );
}
