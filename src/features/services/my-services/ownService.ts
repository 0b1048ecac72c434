import type { GetMyServicesQuery } from '@/graphql/generated/services';
import type { ServicePostFormValues } from '../posting/ServicePostFormValues';
import { ServicePricing } from '../posting/ServicePostKeys';
import type { Service } from '../tile/Service';

/** A service as its poster manages it. */
export type OwnService = NonNullable<NonNullable<GetMyServicesQuery['myServices']>['services']>[number];

/** Own service as customers see it. */
export const transformToInHouseService = (listing: OwnService): Service => ({
  ...listing,
  __typename: 'ModularFeedInHouseService',
  ownerId: listing.userId,
  imageUrl: listing.imageUrl ?? '',
  backgroundImageUrl: '',
  projectImages: listing.projectImages ?? [],
  reviews: null,
  numberOfHires: null,
  numberOfEmployees: null,
  hasBackgroundCheck: null,
  licenseVerified: null,
  isTopPro: null,
  featuredReview: null,
  responseTimeHours: null,
});

const typed = (value: number | null | undefined) => (value ? String(value) : undefined);

/** Own service as the form takes it, to change it or to post it again. */
export function transformToEditableService(listing: OwnService): ServicePostFormValues {
  const { quote, rating, serviceReviews, reviewsSource } = listing;
  return {
    id: listing.id,
    profilePhoto: listing.imageUrl ?? undefined,
    businessName: listing.businessName ?? '',
    introduction: listing.description ?? '',
    categoryId: listing.categoryId ?? '',
    location: listing.location ?? '',
    pricing: quote?.endingCost ? ServicePricing.Range : ServicePricing.Fixed,
    yearFounded: typed(listing.yearFounded),
    quoteMinCents: typed(quote?.startingCost),
    quoteMaxCents: typed(quote?.endingCost),
    quoteRate: quote?.rate || undefined,
    numReviews: listing.numReviews ?? undefined,
    rating: rating?.value || undefined,
    reviews: (serviceReviews ?? []).map(({ __typename, ...review }) => review),
    reviewsSource: reviewsSource ?? undefined,
  };
}
