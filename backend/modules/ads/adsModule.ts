import type { BackendModule } from '../../module';
import { adFeedback, feedAds, pageAds } from './adChoices';
import { adFeedbackRoutes } from './adFeedbackRoutes';
import { adPages } from './adPages';
import { creativesRoute } from './creatives';
import { adPlacements, adsByQuantity, firstPageAds, laterPageAds } from './itemPageAds';

/** Plays the ad server, the ad network and the advertisers. All of them are invented. */
export const adsModule: BackendModule = {
  name: 'ads',
  resolvers: {
    Query: {
      getAdModules: (_, __, context) => firstPageAds(context),
      adsByQuantityv2: (_, { input }, context) => ({
        modules: laterPageAds(
          (input.modulePlacements ?? []).map(({ moduleType }) => moduleType),
          context,
        ),
      }),
      adPlacements: (_, __, context) => adPlacements(context),
      adsByQuantity: (_, { input }, context) => adsByQuantity(input.adSearchGroups, context),
      getOfferWallSettings: (_, __, { origin }) => ({ webviewUrl: `${origin}/ads/offer-wall` }),
    },
  },
  routes: [creativesRoute, ...adFeedbackRoutes, ...adPages],
  settings: [feedAds, pageAds, adFeedback],
};
