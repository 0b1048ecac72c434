import type { ModularFeedInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import type { BackendModule } from '../../module';
import { answerFeed } from './answerFeed';

export const feedModule: BackendModule = {
  name: 'feed',
  resolvers: {
    Query: {
      modularFeed: (_: unknown, { input }: { input: ModularFeedInput }, context: RequestContext) =>
        answerFeed(input, context),
    },
  },
};
