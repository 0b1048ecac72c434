import type { ReviewsSource, ServiceReviewInput } from '@/graphql/generated/schema';
import { ServicePricing } from './ServicePostKeys';

/** A service as its poster fills it in; a field without a value is absent. */
export interface ServicePostFormValues {
  /** Of the service that is changed or posted again. */
  id?: string;
  /** Shown only: a photo of the phone, or the address of an earlier one. */
  profilePhoto?: string;
  /** The upload of a photo picked since the form was opened. */
  servicePhotoId?: string;
  businessName: string;
  introduction: string;
  yearFounded?: string;
  categoryId: string;
  /** A ZIP code. */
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
