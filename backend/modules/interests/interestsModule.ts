import type { BackendModule } from '../../module';
import { categoryTree } from '../categories/categoryTree';
import { chooseInterests, interestsOf } from './interests';

/** Categories that are offered as interests: all but the last, which is for what fits nowhere. */
const offered = categoryTree.slice(0, -1);

/** What people want to see first. */
export const interestsModule: BackendModule = {
  name: 'interests',
  resolvers: {
    Query: {
      possibleUserInterests: (_, __, context) => {
        const chosen = interestsOf(context);
        const interests = offered.map(({ id, label }) => ({
          id,
          name: label,
          isSelected: chosen.includes(id),
          order: chosen.includes(id) ? chosen.indexOf(id) + 1 : null,
          categoryIds: [id],
        }));
        return { interests };
      },
    },
    Mutation: {
      selectUserInterests: (_, { input }, context) => {
        const ids = new Set(input.selections.map(({ id }) => id));
        chooseInterests(
          context,
          [...ids].filter((id) => offered.some((category) => category.id === id)),
        );
        return true;
      },
    },
  },
};
