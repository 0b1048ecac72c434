import type { BackendModule } from '../../module';
import { categoryTree } from './categoryTree';

export const categoriesModule: BackendModule = {
  name: 'categories',
  resolvers: {
    Query: {
      getTaxonomy: () => ({ children: categoryTree }),
    },
    CategoryTaxonomyNode: {
      /** The app takes an empty list for a parent, whose leaf could never be picked. */
      children: ({ children }) => children ?? null,
      currentLevelId: ({ id }) => id.slice(id.lastIndexOf('.') + 1),
    },
  },
};
