import type { BackendModule } from '../../module';
import { categoryTree } from './categoryTree';

export const categoriesModule: BackendModule = {
  name: 'categories',
  resolvers: {
    Query: {
      getTaxonomy: () => ({ children: categoryTree }),
    },
    CategoryTaxonomyNode: {
      /** Leaves have null for children: the app takes an empty list for a parent, which can't be picked. */
      children: ({ children }) => children ?? null,
      currentLevelId: ({ id }) => id.slice(id.lastIndexOf('.') + 1),
    },
  },
};
