import type { BackendModule } from '../../module';
import { describePerformance } from './itemPerformance';
import { countInsights, findInsight, lastRun, MINIMUM_IMAGES } from './sellerInsights';
import { daysOf, totalOf } from './sellerPerformance';

/** Tells sellers how their listings do, and how they could do better. */
export const insightsModule: BackendModule = {
  name: 'insights',
  resolvers: {
    Query: {
      itemPerformance: (_, { itemId }, context) => describePerformance(itemId, context),
      sellerInsights: (_, __, context) => ({
        addBrand: findInsight('addBrand', context),
        addImages: { ...findInsight('addImages', context), minimumImagesPerListing: MINIMUM_IMAGES },
        // Who can't promote isn't praised for having promoted everything either.
        promote: context.requireUser().kind === 'private' ? findInsight('promote', context) : null,
      }),
      sellerPerformanceDashboard: (_, { input }, context) => ({
        listingViews: daysOf('listingViews', input, context),
        listingsPosted: daysOf('listingsPosted', input, context),
        engagements: daysOf('engagements', input, context),
        listingsSold: daysOf('listingsSold', input, context),
      }),
      sellerPerformanceSummary: (_, { input }, context) => ({
        listingViews: totalOf('listingViews', input, context),
        listingsPosted: totalOf('listingsPosted', input, context),
        engagements: totalOf('engagements', input, context),
        listingsSold: totalOf('listingsSold', input, context),
        insights: {
          totalCount: countInsights(context),
          lastProcessingTimestamp: String(lastRun(context.world)),
        },
      }),
    },
  },
};
