import type { BackendModule } from '../../module';
import { answerJobsFeed } from '../jobs/answerJobsFeed';
import { asksForJobs } from '../jobs/asksForJobs';
import { answerFeed } from './answerFeed';
import { answerFollowedSellers } from './answerFollowedSellers';
import { readFeedRequest } from './feedRequest';

export const feedModule: BackendModule = {
  name: 'feed',
  resolvers: {
    Query: {
      modularFeed: (_, { input }, context) => {
        const request = readFeedRequest(input, context);
        return asksForJobs(request.parameters)
          ? answerJobsFeed(request, context)
          : answerFeed(request, context);
      },
      followedSellerListings: (_, request, context) => answerFollowedSellers(request, context),
    },
  },
};
