import { Box } from '@/kit/core/Box';
import { SkeletonContainer, SkeletonImage, SkeletonText } from '@/kit/core/Skeleton';
import { useTheme } from '@/kit/core/theme/useTheme';
import { IMAGE_HEIGHT } from './LocalNewsFeedTile';

const PLACEHOLDERS = [1, 2, 3];

/** Placeholder for the first articles while they load. */
export function LocalNewsFeedListLoader() {
  const { spacing } = useTheme();
  return (
    <SkeletonContainer
      gap={spacing(2)}
      cx={{ paddingHorizontal: spacing(2) }}
      testId="LocalNewsFeedScreen.Loading"
    >
      {PLACEHOLDERS.map((place) => (
        <Box key={place} cx={{ gap: spacing(0.5) }}>
          <SkeletonImage height={IMAGE_HEIGHT} />
          <SkeletonText variant="h6" />
          <SkeletonText variant="tertiaryBody2" numberOfLines={2} />
          <SkeletonText variant="tertiaryBody1" width={100} />
        </Box>
      ))}
    </SkeletonContainer>
  );
}
