import { Box } from '@/kit/core/Box';
import { SkeletonContainer, SkeletonImage, SkeletonText } from '@/kit/core/Skeleton';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LOGO_HEIGHT, LOGO_WIDTHS } from '../offer/CompanyLogo';

const PLACES = [1, 2, 3, 4, 5];

/** Keeps the room of the first coupons while they load. */
export function CouponsFeedLoader() {
  const { spacing } = useTheme();
  return (
    <SkeletonContainer
      gap={spacing(4)}
      cx={{ paddingHorizontal: spacing(4), paddingVertical: spacing(2) }}
      testId="CouponsFeedLoader"
    >
      {PLACES.map((place) => (
        <Box key={place} cx={{ gap: spacing(1) }}>
          <Box cx={{ flexDirection: 'row', alignItems: 'center', gap: spacing(2) }}>
            <SkeletonImage width={LOGO_WIDTHS.small} height={LOGO_HEIGHT} />
            <SkeletonText variant="primaryBody1" width={140} />
          </Box>
          <SkeletonText variant="h6" width={240} />
          <SkeletonText variant="secondaryBody1" width={110} />
        </Box>
      ))}
    </SkeletonContainer>
  );
}
