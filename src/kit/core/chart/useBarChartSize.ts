import { useComponentSize } from '../screen/useComponentSize';

export type BarChartSize = 'small' | 'medium' | 'large';

const heights: Record<BarChartSize, number> = { small: 140, medium: 200, large: 280 };

/** A chart is as wide as its container, and keeps its height before that is known. */
export function useBarChartSize(size: BarChartSize) {
  const { size: container, onLayout } = useComponentSize();
  return { width: container.width, height: heights[size], containerProps: { onLayout } };
}
