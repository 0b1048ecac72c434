import { parseCategoryId } from '@/config/categories/parseCategoryId';

/** The first two levels of a category, as events name them. */
export const categoryParams = (categoryId: string | null | undefined) => {
  const [first, second] = parseCategoryId(categoryId);
  return { category_id_L1: first, category_id_L2: second };
};
