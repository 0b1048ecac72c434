import type { Setting } from '../../dev/setting';
import type { BackendModule } from '../../module';
import { isFirstTimePoster } from '../affinities/firstTimePosters';
import { claimPages } from '../orders/claimPage';
import { isPremiumOffered } from '../promotions/premium';
import { cookieRoute } from './cookieRoute';
import { LEGAL_TEXTS } from './legalTexts';
import { takeovers } from './takeovers';
import { websitePages } from './websitePages';

const appUpdate: Setting = {
  id: 'app-update',
  label: 'A newer version of the app',
  options: ['None', 'Optional', 'Forced'],
};

/** What the app asks for when it starts. */
export const appModule: BackendModule = {
  name: 'app',
  // Claim pages come before the contact page, which takes all other questions.
  routes: [cookieRoute, ...claimPages, ...websitePages],
  settings: [appUpdate],
  actions: [
    {
      id: 'queue-takeover',
      label: 'Open a message at the next start of the app',
      run: (world) => {
        takeovers(world).queue('about');
        return 'Everybody who is signed in gets it once.';
      },
    },
    {
      id: 'invite-to-sell',
      label: 'Invite people to sell at the next start of the app',
      run: (world) => {
        takeovers(world).queue('start-selling');
        return 'Everybody who is signed in is invited once.';
      },
    },
  ],
  resolvers: {
    Query: {
      configs: () => ({
        analytics: { nrtVesskinSampleRate: '0', sampleRate: '10', shouldLogSampledEvents: true },
        experiments: [],
        featureFlags: [],
      }),
      featureFlags: () => ({ enableGoogleAdPrefetch: false }),
      // Prompts for what this backend doesn't sell yet are held back.
      ftueDictionary: (_, __, { world, caller }) => ({
        isFirstTimePoster: caller !== undefined && isFirstTimePoster(world, caller.id),
        isFirstTimeUser: false,
        jobsBannersOff: false,
        jobsTakeOversOff: true,
        premiumBannersOff: !isPremiumOffered(caller),
        premiumTakeOversOff: !isPremiumOffered(caller),
        promotedTakeOversOff: false,
      }),
      userContext: () => ({ userContext: [] }),
      systemMessages: (_, __, { world, caller }) => ({
        takeover: caller && takeovers(world).next(caller.id),
      }),
      updateApp: (_, __, { world, origin }) => {
        const updateType = world.setting(appUpdate);
        const store = `${origin}/app-store`;
        return {
          updateType: updateType === 'None' ? '' : updateType,
          appStoreUrl: store,
          playStoreUrl: store,
        };
      },
      termsOfService: () => ({
        activationDateGlobal: '2026-01-15',
        terms: LEGAL_TEXTS.terms.body.markup,
        privacyPolicy: LEGAL_TEXTS.privacy.body.markup,
      }),
    },
    Mutation: {
      acceptTermsOfService: (_, __, context) => {
        context.requireUser().termsAccepted = true;
        return true;
      },
      acknowledgeTakeover: (_, { uuid }, context) => {
        takeovers(context.world).acknowledge(uuid, context.requireUser().id);
        return true;
      },
    },
  },
};
