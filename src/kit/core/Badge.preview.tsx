import { Badge } from './Badge';
import { Box } from './Box';
import { IconButton } from './IconButton';
import { BellOutlined } from './icons/BellOutlined';
import { ProgressBar } from './ProgressBar';
import {
  SkeletonAvatar,
  SkeletonBox,
  SkeletonContainer,
  SkeletonImage,
  SkeletonText,
  SkeletonWrapper,
} from './Skeleton';
import { SPINNER_SIZE_LARGE, Spinner } from './Spinner';
import { Text } from './Text';

const counts = [undefined, 3, '99+'];
const spinnerSizes = [20, 24, SPINNER_SIZE_LARGE];
const shapes = ['rounded', 'rectangular', 'circle'] as const;
const row = { flexDirection: 'row', alignItems: 'center', gap: 24 } as const;

export const preview = {
  title: 'Badges, progress and skeletons',
  Component: () => (
    <>
      <Box cx={row}>
        {counts.map((count) => (
          <Badge
            key={count ?? 'dot'}
            variant={count ? 'count' : 'dot'}
            badgeContent={count}
            offsetX={count ? -2 : 10}
            offsetY={count ? 0 : 10}
          >
            <IconButton aria-label="Notifications">
              <BellOutlined />
            </IconButton>
          </Badge>
        ))}
      </Box>
      <Box cx={row}>
        {spinnerSizes.map((size) => (
          <Spinner key={size} size={size} />
        ))}
      </Box>
      {[0, 60, 100].map((value) => (
        <ProgressBar key={value} value={value} aria-label="Upload" />
      ))}
      <SkeletonContainer direction="row" gap={16}>
        <SkeletonAvatar size={56} />
        <SkeletonContainer grow={1}>
          <SkeletonText variant="primaryBody1" width={150} />
          <SkeletonText variant="secondaryBody2" numberOfLines={2} />
        </SkeletonContainer>
      </SkeletonContainer>
      <SkeletonContainer direction="row" gap={16}>
        {shapes.map((variant) => (
          <SkeletonImage key={variant} variant={variant} width={80} height={80} />
        ))}
      </SkeletonContainer>
      <SkeletonBox height={40} borderRadius={20} />
      <SkeletonWrapper isLoading>
        <Text>As large as the text that is on its way</Text>
      </SkeletonWrapper>
    </>
  ),
};
