import { Box } from '@/kit/core/Box';
import { SkeletonContainer, SkeletonImage, SkeletonText } from '@/kit/core/Skeleton';
import { useTheme } from '@/kit/core/theme/useTheme';
import { EVENT_CALENDAR_HEIGHT, EVENT_CALENDAR_WIDTH } from '../tile/LocalEventCalendar';
import { IMAGE_HEIGHT } from '../tile/LocalEventFeedTileV2';

const PLACES = [1, 2, 3, 4, 5, 6, 7, 8];
const PLACES_WITH_PICTURE = PLACES.slice(0, 3);

/** Placeholder for the first events with a picture. */
export function LocalEventsFeedListLoaderV2({ testId }: { testId?: string }) {
  const { spacing } = useTheme();
  return (
    <SkeletonContainer gap={spacing(2)} cx={{ paddingHorizontal: spacing(1) }} testId={testId}>
      {PLACES_WITH_PICTURE.map((place) => (
        <Box key={place} cx={{ gap: spacing(0.5) }}>
          <SkeletonImage height={IMAGE_HEIGHT} />
          <SkeletonText variant="tertiaryBody1" width={100} />
          <SkeletonText variant="h6" />
          <SkeletonText variant="secondaryBody2" width={150} />
          <SkeletonText variant="secondaryBody2" width={120} />
        </Box>
      ))}
    </SkeletonContainer>
  );
}

/** Placeholder for the first events without a picture. */
export function LocalEventFeedListLoader({ testId = 'LocalEventFeedListLoader' }: { testId?: string }) {
  const { spacing } = useTheme();
  return (
    <SkeletonContainer gap={spacing(2)} cx={{ paddingHorizontal: spacing(2) }} testId={testId}>
      {PLACES.map((place) => (
        <Box key={place} cx={{ flexDirection: 'row', alignItems: 'center', gap: spacing(2) }}>
          <SkeletonImage width={EVENT_CALENDAR_WIDTH} height={EVENT_CALENDAR_HEIGHT} />
          <Box cx={{ flexShrink: 1 }}>
            <SkeletonText variant="h6" width={260} />
            <SkeletonText variant="h6" width={90} />
          </Box>
        </Box>
      ))}
    </SkeletonContainer>
  );
}
