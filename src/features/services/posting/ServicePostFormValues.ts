import type { ReviewsSource, ServiceReviewInput } from '@/graphql/generated/schema';
import { ServicePricing } from './ServicePostKeys';

/** A service as its poster fills it in; a field without a value is absent. */
export interface ServicePostFormValues {
  /** Id of the service that is changed or posted again. */
  id?: string;
  /** Photo on show: one of the phone, or the address of an earlier one. It isn't sent. */
  profilePhoto?: string;
  /** The upload of a photo picked since the form was opened. */
  servicePhotoId?: string;
  businessName: string;
  introduction: string;
  yearFounded?: string;
  categoryId: string;
  /** ZIP code of the service. */
  location: string;
  pricing: ServicePricing;
  /** Dollars as typed, like the other price; cents are only what is sent. */
  quoteMinCents?: string;
  quoteMaxCents?: string;
  quoteRate?: string;
  numReviews?: number;
  rating?: number;
  reviews?: ServiceReviewInput[];
  reviewsSource?: ReviewsSource;
}

export const emptyServicePost: ServicePostFormValues = {
  businessName: '',
  introduction: '',
  categoryId: '',
  location: '',
  pricing: ServicePricing.Fixed,
};
