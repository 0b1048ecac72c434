import type { BackendModule } from '../../module';
import { answerFeed } from './answerFeed';

export const feedModule: BackendModule = {
  name: 'feed',
  resolvers: {
    Query: {
      modularFeed: (_, { input }, context) => answerFeed(input, context),
    },
  },
};
