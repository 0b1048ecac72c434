import { Box } from '@/kit/core/Box';
import { SkeletonAvatar, SkeletonContainer, SkeletonText } from '@/kit/core/Skeleton';
import { useTheme } from '@/kit/core/theme/useTheme';

const PLACEHOLDERS = [1, 2, 3, 4];

/** Keeps the room of the first questions while they load. */
export function CommunityFeedLoader() {
  const { spacing } = useTheme();
  return (
    <SkeletonContainer gap={spacing(4)} cx={{ padding: spacing(2) }} testId="CommunityFeedLoader">
      {PLACEHOLDERS.map((place) => (
        <Box key={place} cx={{ gap: spacing(1.5) }}>
          <Box cx={{ flexDirection: 'row', alignItems: 'center', gap: spacing(1) }}>
            <SkeletonAvatar size={32} />
            <SkeletonText variant="tertiaryBody1" width={140} />
          </Box>
          <SkeletonText numberOfLines={2} />
        </Box>
      ))}
    </SkeletonContainer>
  );
}
