import { Box } from '@/kit/core/Box';
import { SkeletonBox, SkeletonText } from '@/kit/core/Skeleton';

export interface ListingTilePlaceholderProps {
  /** Stands for an ad, which is higher on phones. */
  ad?: boolean;
  isDesktop?: boolean;
  /** Leaves room for the texts below the photo. */
  showContent?: boolean;
}

/** The shape of an item in a grid that hasn't come into view. */
export function ListingTilePlaceholder({
  ad = false,
  isDesktop = false,
  showContent = false,
}: ListingTilePlaceholderProps) {
  const hasTexts = isDesktop || showContent;
  return (
    <Box>
      <SkeletonBox cx={{ aspectRatio: ad && !hasTexts ? 0.5 : 1 }} />
      {hasTexts && (
        <Box cx={{ paddingVertical: 12 }}>
          <SkeletonText variant="primaryBody1" />
          <SkeletonText width="50%" />
          <SkeletonText variant="secondaryBody2" width="70%" />
        </Box>
      )}
    </Box>
  );
}
