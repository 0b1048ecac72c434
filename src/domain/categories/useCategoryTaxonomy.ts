import { useGetCategoryTaxonomyQuery } from '@/graphql/generated/app';
import {
  type CategoryNode,
  extractCategoryIdByLevel,
  getCategory,
  getCategoryAncestorList,
  getCategoryLevel,
  isCategoryLeafNode,
  sortCategoriesById,
} from './categoryTree';

/** The tree of categories: asked for by the first who needs it, and then known to all. */
export function useCategoryTaxonomy() {
  const { data, loading, error, refetch } = useGetCategoryTaxonomyQuery({
    notifyOnNetworkStatusChange: true,
  });
  const tree = data?.getTaxonomy ?? undefined;

  return {
    categoryTaxonomy: tree,
    loading,
    error,
    /** Loads the categories again, say after a failure. Rejects when that fails too. */
    fetchCategoryTaxonomy: () => refetch(),
    getCategory: (id: string) => getCategory(tree, id),
    getChildCategories: (node: CategoryNode | undefined) => node?.children ?? undefined,
    isCategoryLeafNode: (id: string) => isCategoryLeafNode(tree, id),
    getCategoryAncestorList: (id: string) => getCategoryAncestorList(tree, id),
    getCategoryLevel,
    extractCategoryIdByLevel,
    sortCategoriesById,
  };
}
