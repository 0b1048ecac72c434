import type { ServiceFormValuesInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import type { BackendModule } from '../../module';
import { pictureAddress } from '../../pictures/pictureAddress';
import { findProblems } from './checkService';
import { describeOwn } from './describeService';
import { googleBusiness } from './googleBusiness';
import { describeReview, serviceCheck } from './purchaseReview';
import { createService, repostService, updateService } from './saveService';
import { QUOTE_RATES, SERVICE_CATEGORIES } from './serviceCategories';
import { answerServiceFeed, suggestServices } from './serviceFeed';
import { servicePages } from './servicePages';
import type { ServicePost } from './servicePost';
import { servicePosts } from './servicePosts';

/** Problems come back in the answer, not as a refusal. */
function save(values: ServiceFormValuesInput, context: RequestContext, run: () => ServicePost) {
  context.requireUser();
  const errors = findProblems(values);
  return errors.length > 0 ? { errors } : { service: describeOwn(run(), context), errors };
}

/** What local businesses offer: those who post here, and those of the partner. */
export const servicesModule: BackendModule = {
  name: 'services',
  routes: [...servicePages, ...googleBusiness],
  settings: [serviceCheck],
  resolvers: {
    Query: {
      serviceListings: (_, { input }, context) => answerServiceFeed(input, context),
      suggestedServiceSearchTerms: (_, __, { origin }) => ({
        suggestions: SERVICE_CATEGORIES.filter(({ isPopular }) => isPopular).map(
          ({ id, name, displayName, picture }) => ({
            id,
            name,
            displayName,
            imageUrl: pictureAddress(origin, picture, { width: 480, height: 300 }),
          }),
        ),
      }),
      servicesAutocompleteSuggestions: (_, { input }, context) => suggestServices(input.params, context),
      servicesFormData: () => ({ categories: SERVICE_CATEGORIES, quoteRates: QUOTE_RATES }),
      servicePostPurchaseReview: (_, __, context) => describeReview(context),
      myServices: (_, __, context) => {
        const { id } = context.requireUser();
        const own = [...servicePosts(context.world).values()].filter(({ ownerId }) => ownerId === id);
        return {
          services: own.sort((a, b) => b.updated - a.updated).map((post) => describeOwn(post, context)),
        };
      },
    },
    Mutation: {
      validateServiceListing: (_, { input }, { requireUser }) => {
        requireUser();
        return { errors: findProblems(input.formValues) };
      },
      createServiceListing: (_, { input: { formValues } }, context) =>
        save(formValues, context, () => createService(formValues, context)),
      updateServiceListing: (_, { input: { servicePostId, formValues } }, context) =>
        save(formValues, context, () => updateService(servicePostId, formValues, context)),
      repostServiceListing: (_, { input }, context) => ({
        service: describeOwn(repostService(input.servicePostId, context), context),
      }),
    },
  },
};
