import type { BackendModule } from '../../module';
import { isForSale } from '../listings/listing';
import { listings } from '../listings/listings';
import { describePerformance } from './itemPerformance';
import { countInsights, findInsight, lastRun, MINIMUM_IMAGES } from './sellerInsights';
import { daysOf, totalOf } from './sellerPerformance';

/** Tells sellers how their listings do, and how they could do better. */
export const insightsModule: BackendModule = {
  name: 'insights',
  resolvers: {
    Query: {
      itemPerformance: (_, { itemId }, context) => describePerformance(itemId, context),
      // Nobody is praised for what they can't do: without listings nothing, and without promotions these.
      sellerInsights: (_, __, context) => {
        const { id, kind } = context.requireUser();
        if (!listings(context.world).of(id).some(isForSale)) return {};
        return {
          addBrand: findInsight('addBrand', context),
          addImages: { ...findInsight('addImages', context), minimumImagesPerListing: MINIMUM_IMAGES },
          promote: kind === 'private' ? findInsight('promote', context) : null,
        };
      },
      sellerPerformanceDashboard: (_, { input }, context) => ({
        listingViews: daysOf('listingViews', input, context),
        listingsPosted: daysOf('listingsPosted', input, context),
        engagements: daysOf('engagements', input, context),
        listingsSold: daysOf('listingsSold', input, context),
      }),
      sellerPerformanceSummary: (_, { input }, context) => {
        const totalCount = countInsights(context);
        return {
          listingViews: totalOf('listingViews', input, context),
          listingsPosted: totalOf('listingsPosted', input, context),
          engagements: totalOf('engagements', input, context),
          listingsSold: totalOf('listingsSold', input, context),
          insights: {
            totalCount,
            // A time that the app doesn't know yet puts a dot on the tab, which promises something new.
            lastProcessingTimestamp: totalCount > 0 ? String(lastRun(context.world)) : null,
          },
        };
      },
    },
  },
};
