import type { BackendModule } from '../../module';
import { type Category, categoryTree } from './categoryTree';

export const categoriesModule: BackendModule = {
  name: 'categories',
  resolvers: {
    Query: {
      getTaxonomy: () => ({ children: categoryTree }),
    },
    CategoryTaxonomyNode: {
      currentLevelId: ({ id }: Category) => id.slice(id.lastIndexOf('.') + 1),
    },
  },
};
