import type { BackendModule } from '../../module';
import { type Category, categoryTree } from './categoryTree';

export const categoriesModule: BackendModule = {
  name: 'categories',
  resolvers: {
    Query: {
      getTaxonomy: () => ({ children: categoryTree }),
    },
    CategoryTaxonomyNode: {
      /** The app takes an empty list for a parent, whose leaf could never be picked. */
      children: ({ children }: Category) => children ?? null,
      currentLevelId: ({ id }: Category) => id.slice(id.lastIndexOf('.') + 1),
    },
  },
};
