import type { BackendModule } from '../../module';
import { worldState } from '../../world';
import { categoryTree } from '../categories/categoryTree';
import { chooseInterests, interestsOf } from '../interests/interests';
import { askToExplainPosting } from './firstTimePosters';

/** Affinities that everybody begins with, or there would be nothing to look at and to delete. */
const seeds = categoryTree.slice(1, 6).map(({ id, label }, index) => ({
  id: `affinity-${id}`,
  name: label,
  affinityOwner: index % 2 ? 'model' : 'user',
}));

const withoutAffinities = worldState(() => new Set<number>());

/** What the feed believes that people like, and how developers make it forget. */
export const affinitiesModule: BackendModule = {
  name: 'affinities',
  resolvers: {
    Query: {
      preferencesAndAffinities: (_, __, context) => {
        const { id } = context.requireUser();
        const interests = new Set(interestsOf(context));
        return {
          affinities: withoutAffinities(context.world).has(id) ? [] : seeds,
          userSelectedPreferences: categoryTree
            .filter((category) => interests.has(category.id))
            .map((category) => ({ id: `preference-${category.id}`, name: category.label })),
        };
      },
    },
    Mutation: {
      deleteUserAffinities: (_, __, context) => {
        withoutAffinities(context.world).add(context.requireUser().id);
        return true;
      },
      deleteUserPreferences: (_, __, context) => {
        chooseInterests(context, []);
        return true;
      },
      resetClassifiers: (_, { input }, context) => {
        if (input.firstTimePoster) askToExplainPosting(context.world, context.requireUser().id);
        return true;
      },
    },
  },
};
