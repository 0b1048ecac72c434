import type { useCategoryTaxonomy } from '@/domain/categories/useCategoryTaxonomy';

/** "Furniture - Chairs"; empty for a category that the tree doesn't hold. */
export const categoryText = (
  getCategory: ReturnType<typeof useCategoryTaxonomy>['getCategory'],
  id: string,
) =>
  [...getCategory(id)]
    .reverse()
    .flatMap((node) => node?.label ?? [])
    .join(' - ');
