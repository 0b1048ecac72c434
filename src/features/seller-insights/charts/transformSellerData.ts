import { readDay } from '@/config/format/readDay';
import {
  type DayCounts,
  initEmptyDataByDateForRange,
  NUMBER_OF_LOOK_BACK_DAYS,
  transformDateForCharts,
} from '@/domain/selling/insights/lookBack';
import type { PerformanceDashboardFragment } from '@/graphql/generated/seller-insights';
import type { ChartPoint } from '@/kit/core/chart/chartPoint';

interface CategoryFilter {
  categoryId?: string;
}

/** Numbers of the last days, in one category or in all. */
export function transformSellerData(
  { categories }: Pick<PerformanceDashboardFragment, 'categories'>,
  { categoryId }: CategoryFilter = {},
) {
  const transformedData: DayCounts = initEmptyDataByDateForRange(NUMBER_OF_LOOK_BACK_DAYS);
  let total = 0;
  for (const category of categories ?? []) {
    if (categoryId && category.categoryId !== categoryId) continue;
    for (const metric of category.metrics ?? []) {
      const day = transformDateForCharts(metric.day);
      const known = transformedData[day];
      if (known === undefined) continue;
      transformedData[day] = known + (metric.total ?? 0);
      total += metric.total ?? 0;
    }
  }
  return { transformedData, hasNonZeroValues: total > 0, total };
}

/** Numbers of the last days as the points of a chart. */
export function transformSellerDataToBarChart(...args: Parameters<typeof transformSellerData>) {
  const { transformedData, hasNonZeroValues, total } = transformSellerData(...args);
  const formattedData = Object.entries(transformedData).map(
    ([day, count]): ChartPoint => ({ xCoordinate: readDay(day) ?? day, yCoordinates: [count] }),
  );
  return { formattedData, hasNonZeroValues, total };
}
