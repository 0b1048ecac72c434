import { SkeletonBox, SkeletonContainer } from '@/kit/core/Skeleton';
import type { Cx } from '@/kit/core/theme/cx';
import { useTheme } from '@/kit/core/theme/useTheme';

const WIDTHS = [7, 13, 12, 20];

/** Placeholder of a filter bar while its filters are loaded. */
export function FilterBarSkeleton({ cx, testId }: { cx?: Cx; testId?: string }) {
  const { spacing } = useTheme();
  return (
    <SkeletonContainer direction="row" gap={spacing(1)} cx={cx} testId={testId}>
      {WIDTHS.map((width) => (
        <SkeletonBox key={width} width={spacing(width)} height={spacing(5)} borderRadius={spacing(2.5)} />
      ))}
    </SkeletonContainer>
  );
}
