import { useEffect, useEffectEvent } from 'react';
import { useSellerPerformanceDashboardAnalytics } from '@/analytics/selling/useSellerPerformanceDashboardAnalytics';
import { useCategoryTaxonomy } from '@/domain/categories/useCategoryTaxonomy';
import { CategoryPillFilter } from './CategoryPillFilter';
import { chartSeries, chartVariants, type SellerPerformance } from './ChartVariant';

interface CategoryPillSelectorProps {
  dashboard: SellerPerformance;
  testId?: string;
}

const categoriesIn = (dashboard: SellerPerformance) => [
  ...new Set(
    chartVariants.flatMap((variant) =>
      (dashboard[chartSeries[variant]]?.categories ?? []).flatMap(({ categoryId }) => categoryId ?? []),
    ),
  ),
];

/** Narrows the charts down to one kind of goods, for sellers who offer several. */
export function CategoryPillSelector({ dashboard, testId }: CategoryPillSelectorProps) {
  const categoryIds = categoriesIn(dashboard);
  return categoryIds.length > 1 ? <CategoryPills categoryIds={categoryIds} testId={testId} /> : null;
}

function CategoryPills({ categoryIds, testId }: { categoryIds: readonly string[]; testId?: string }) {
  const { loading, getCategory, sortCategoriesById } = useCategoryTaxonomy();
  const { trackCategoryFiltersShown, trackCategoryFilterChanged } = useSellerPerformanceDashboardAnalytics();
  const trackShown = useEffectEvent(trackCategoryFiltersShown);
  useEffect(() => trackShown(), []);

  const categories = [...categoryIds].sort(sortCategoriesById).flatMap((id) => {
    const [category] = getCategory(id);
    const label = category?.label;
    return label ? { id, label } : [];
  });
  return (
    <CategoryPillFilter
      categories={categories}
      loading={loading}
      onCategorySelected={(categoryId) => trackCategoryFilterChanged({ categoryId })}
      testId={testId}
    />
  );
}
